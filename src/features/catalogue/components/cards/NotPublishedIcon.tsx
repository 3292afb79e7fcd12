import { Icon } from '@/ui/Icon';
import { stylize, stylizeConst } from '../eventsPageStyles';

/** Only staff see records that aren't published yet. */
export function NotPublishedIcon({ grouped }: { grouped: boolean }) {
  return (
    <Icon
      lib={stylizeConst('ICON_NOT_PUBLISHED_LIB')}
      name={stylizeConst('ICON_NOT_PUBLISHED_NAME')}
      size={stylizeConst('ICON_NOT_PUBLISHED_SIZE')}
      color={stylizeConst('ICON_NOT_PUBLISHED_COLOR')}
      style={stylize(grouped ? 'notPublished' : 'notPublishedBesideStar')}
    />
  );
}
