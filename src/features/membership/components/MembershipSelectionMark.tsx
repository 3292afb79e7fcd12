import { Animated, Platform } from 'react-native';
import { Icon } from '@/ui/Icon';
import { useSwell } from '@/ui/select/useSwell';
import { stylize, stylizeConst } from './membershipBuyingStyles';

export function MembershipSelectionMark({ isSelected }: { isSelected: boolean }) {
  const scale = useSwell(isSelected);
  const size = stylizeConst<number>('ICON_SELECTION_SIZE');
  return (
    <Animated.View
      style={[stylize('mark'), isSelected && stylize('selectedMark'), { transform: [{ scale }] }]}
    >
      {isSelected && (
        <Icon
          lib={stylizeConst('ICON_SELECTION_LIB')}
          name={stylizeConst('ICON_SELECTION_NAME')}
          color={stylizeConst('ICON_SELECTION_COLOR')}
          size={size && Platform.OS === 'ios' ? size - 10 : size}
        />
      )}
    </Animated.View>
  );
}
