/*
 * Builds the look of a page's top bar from the brand's `MAIN` settings. Square buttons sit at the
 * sides of a fixed row, and the title takes the width they leave.
 */
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';
import { styles } from '@/theme/styles';

/**
 * The row's height and both sides of a button, so that a button fills the row from top to bottom.
 */
const HEIGHT = 56;

export const { stylize, stylizeConst } = styleModule('MAIN', theme => ({
  // Its height is that of the row in it, below the phone's status bar.
  bar: { ...styles().toolbar, height: undefined, backgroundColor: theme('BACKGROUND_COLOR_NAV_BAR') },
  transparentBar: { backgroundColor: 'transparent' },
  row: { flexDirection: 'row', alignItems: 'center', height: HEIGHT },
  button: { width: HEIGHT, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  title: {
    ...baseStyles().text,
    flex: 1,
    marginHorizontal: 12,
    color: theme('COLOR_PRIMARY'),
    fontSize: theme('FONT_SIZE_PAGE_TITLE'),
  },
  titleAfterIcon: { marginLeft: 4 },
}));
