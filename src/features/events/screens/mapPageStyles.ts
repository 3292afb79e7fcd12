import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';
import { themeOf } from '@/theme/theme';

export const { stylize, stylizeConst } = styleModule('GoogleMapPage', theme => ({
  page: { flex: 1, backgroundColor: themeOf('MAIN')('COLOR_SEPARATION') },
  callOutTitle: baseStyles().textPageDescription,
  callOutDescription: { ...baseStyles().textPageDescription, marginTop: theme('MARGIN_LINK') },
  callOutLinkContainer: { marginTop: theme('MARGIN_LINK') },
  callOutLink: theme.text('MAP_LINK'),
}));
