import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, stylizeConst } from './frontPageStyles';

/** Leads to another tab of the start page. */
export function ShowAllButton({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Touchable
      feedback="highlight"
      pressColor={stylizeConst('RIPPLE_COLOR_FAVORITE_RESTAURANT_BUTTON')}
      style={stylize('showAllButton')}
      onPress={onPress}
    >
      <Text style={stylize('showAllText')}>{text}</Text>
      <Icon {...iconsOf(stylizeConst)('ALL_RESTAURANTS_BUTTON')} />
    </Touchable>
  );
}
