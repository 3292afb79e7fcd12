import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';
import * as form from '@/ui/form/formStyles';

export const { stylize, stylizeConst } = styleModule('UnlockAppPage', theme => ({
  pageContainer: { ...baseStyles().fullSize, backgroundColor: theme('BACKGROUND_COLOR_PAGE') },
  errorStyle: { ...baseStyles().fullSize, alignItems: 'center', justifyContent: 'center' },
  inputContainer: { width: windowSize.get().width / 1.5, justifyContent: 'center' },
  // The field is that of the profile, which is dark; this page is light.
  keyField: {
    ...form.stylize('textField'),
    color: theme('COLOR_UNDERLINE_TEXT_INPUT'),
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // The placeholder has the colour of a key: Android's own would be pale in its dark mode, and the page stays light.
  emptyField: { opacity: 0.6 },
}));
