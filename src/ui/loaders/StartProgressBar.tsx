import { View, type ActivityIndicatorProps, type StyleProp, type ViewStyle } from 'react-native';
import { styles } from '@/theme/styles';
import { Spinner } from './Spinner';

export type StartProgressBarProps = Pick<ActivityIndicatorProps, 'size' | 'color'> & {
  style?: StyleProp<ViewStyle>;
};

/** A spinner in the middle of all the room that there is. */
export function StartProgressBar({ size = 'large', color = 'gray', style }: StartProgressBarProps) {
  return (
    <View style={[styles().androidStartProgressBar, style]}>
      <Spinner size={size} color={color} />
    </View>
  );
}
