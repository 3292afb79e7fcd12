/*
 * Builds the themed styles of 'UnlockAppPage': a full-size page, a centred error box and an input
 * two thirds as wide as the window, 240 for 360.
 */
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('UnlockAppPage', theme => ({
  pageContainer: { ...baseStyles().fullSize, backgroundColor: theme('BACKGROUND_COLOR_PAGE') },
  errorStyle: { ...baseStyles().fullSize, alignItems: 'center', justifyContent: 'center' },
  inputContainer: { width: windowSize.get().width / 1.5, justifyContent: 'center' },
}));
