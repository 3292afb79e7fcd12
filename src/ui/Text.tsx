import { Text as NativeText, type TextProps } from 'react-native';

/** The app's text: its size is the brand's, whatever font size the phone is set to. */
export function Text(props: TextProps) {
  return <NativeText allowFontScaling={false} {...props} />;
}
