import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { stylize, stylizeConst } from '../eventsPageStyles';

/** Only staff see records that aren't published yet. */
export function NotPublishedIcon({ grouped }: { grouped: boolean }) {
  return (
    <Icon
      {...iconsOf(stylizeConst)('NOT_PUBLISHED')}
      style={stylize(grouped ? 'notPublished' : 'notPublishedBesideStar')}
    />
  );
}
