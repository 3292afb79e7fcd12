import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';
import { styles } from '@/theme/styles';

const HEIGHT = 56;

export const { stylize, stylizeConst } = styleModule('MAIN', theme => ({
  // Its height is that of the row in it, below the phone's status bar.
  bar: { ...styles().toolbar, height: undefined, backgroundColor: theme('BACKGROUND_COLOR_NAV_BAR') },
  transparentBar: { backgroundColor: 'transparent' },
  row: { flexDirection: 'row', alignItems: 'center', height: HEIGHT },
  button: { width: HEIGHT, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  // The page scrolls below a transparent bar: on a dark disc the icon stays visible also there.
  buttonOnPage: {
    width: HEIGHT - 16,
    height: HEIGHT - 16,
    margin: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: HEIGHT / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.85)',
  },
  title: {
    ...baseStyles().text,
    flex: 1,
    marginHorizontal: 12,
    color: theme('COLOR_PRIMARY'),
    fontSize: theme('FONT_SIZE_PAGE_TITLE'),
  },
  titleAfterIcon: { marginLeft: 4 },
}));
