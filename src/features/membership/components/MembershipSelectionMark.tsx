import { Animated, Platform } from 'react-native';
import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { useSwell } from '@/ui/select/useSwell';
import { stylize, stylizeConst } from './membershipBuyingStyles';

export function MembershipSelectionMark({ isSelected }: { isSelected: boolean }) {
  const scale = useSwell(isSelected);
  const { size, ...icon } = iconsOf(stylizeConst)('SELECTION');
  return (
    <Animated.View
      style={[stylize('mark'), isSelected && stylize('selectedMark'), { transform: [{ scale }] }]}
    >
      {isSelected && <Icon {...icon} size={size && Platform.OS === 'ios' ? size - 10 : size} />}
    </Animated.View>
  );
}
