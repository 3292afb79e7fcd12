import { Icon } from '@/ui/Icon';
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
      <Icon
        lib={stylizeConst('ICON_ALL_RESTAURANTS_BUTTON_LIB')}
        name={stylizeConst('ICON_ALL_RESTAURANTS_BUTTON_NAME')}
        size={stylizeConst('ICON_ALL_RESTAURANTS_BUTTON_SIZE')}
        color={stylizeConst('ICON_ALL_RESTAURANTS_BUTTON_COLOR')}
      />
    </Touchable>
  );
}
