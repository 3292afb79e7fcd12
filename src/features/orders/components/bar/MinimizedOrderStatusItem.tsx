import { View, type ViewProps } from 'react-native';
import { Text } from '@/ui/Text';
import { stylize } from './orderBarStyles';

type MinimizedOrderStatusItemProps = Pick<ViewProps, 'onLayout'> & {
  statusItem: number;
  statusName: string;
  active: boolean;
};

/** One phase: its number in a circle, and its name with a word on each line. */
export function MinimizedOrderStatusItem({
  statusItem,
  statusName,
  active,
  onLayout,
}: MinimizedOrderStatusItemProps) {
  return (
    <View style={[stylize('minStatusItem'), !active && stylize('dimmed')]} onLayout={onLayout}>
      <View style={stylize('minStatusItemStep')}>
        <Text style={stylize('minStatusItemNumber')}>{statusItem}</Text>
      </View>
      <Text style={stylize('minStatusStepText')}>{statusName.replaceAll(' ', '\n')}</Text>
    </View>
  );
}
