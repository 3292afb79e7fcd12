import type { ViewStyle } from 'react-native';
import { floating } from '@/platform/systemLook';

/** A marker's bubble, where no native map draws it. */
export const bubbleStyle: ViewStyle = {
  ...floating,
  paddingHorizontal: 16,
  paddingVertical: 12,
  maxWidth: 280,
};
