/*
 * Styles a map page and its callouts: the description is the title's text style with a margin on
 * top, and the link's container takes that same margin.
 */
import { baseStyles } from '@/theme/baseStyles';
import { mainValue } from '@/theme/mainValue';
import { styleModule } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('GoogleMapPage', theme => ({
  page: { flex: 1, backgroundColor: mainValue('COLOR_SEPARATION') },
  callOutTitle: baseStyles().textPageDescription,
  callOutDescription: { ...baseStyles().textPageDescription, marginTop: theme('MARGIN_LINK') },
  callOutLinkContainer: { marginTop: theme('MARGIN_LINK') },
  callOutLink: theme.text('MAP_LINK'),
}));
