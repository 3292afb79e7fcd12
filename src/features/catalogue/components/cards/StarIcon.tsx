/*
 * Draws a star that acts as a checkbox and keeps no state of its own: a press only calls
 * `onPress`, and the star changes once the caller passes another `starred`.
 */
import { Platform } from 'react-native';
import { joined } from '@/core/helpers/joined';
import { texts } from '@/core/texts/texts';
import { IconButton } from '@/ui/buttons/IconButton';
import { IconLibs } from '@/ui/icons/IconLibs';
import { stylize, stylizeConst } from '../eventsPageStyles';

/**
 * Chosen once, as the module loads. Whatever isn't iOS, browsers included, takes the `ANDROID`
 * key.
 */
const size = `SIZE_EVENT_STAR_ICON_${Platform.OS === 'ios' ? 'IOS' : 'ANDROID'}`;

/** Marks an event or a venue as a favourite, or no longer. */
export function StarIcon({
  name,
  starred,
  onPress,
}: {
  name?: string;
  starred: boolean;
  onPress: () => void;
}) {
  return (
    <IconButton
      role="checkbox"
      aria-checked={starred}
      aria-label={joined(': ', texts.starButton, name)}
      lib={IconLibs.IonIcon}
      name={stylizeConst(starred ? 'ICON_EVENT_STAR_NAME' : 'ICON_EVENT_NO_STAR_NAME')}
      size={stylizeConst(size)}
      color={stylizeConst('COLOR_EVENT_STAR_ICON')}
      hitSlop={10}
      style={stylize('star')}
      onPress={onPress}
    />
  );
}
