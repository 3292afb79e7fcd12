import type { ViewStyle } from 'react-native';

/** The look of what the phone would draw itself (dialogs, toasts, the refresh disc), alike for all brands. */
export const systemLook = {
  surface: '#ffffff',
  text: '#1d1b20',
  quietText: '#49454f',
  danger: '#b3261e',
  line: '#79747e',
  pressed: 'rgba(0, 0, 0, 0.08)',
  shade: 'rgba(0, 0, 0, 0.45)',
  toast: '#000000',
  toastText: '#ffffff',
  shadow: '0 4px 16px rgba(0, 0, 0, 0.25)',
  radius: 16,
  titleSize: 18,
  textSize: 15,
  smallTextSize: 13,
} as const;

export const floating: ViewStyle = {
  backgroundColor: systemLook.surface,
  borderRadius: systemLook.radius,
  boxShadow: systemLook.shadow,
};
