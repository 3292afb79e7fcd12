/*
 * Builds the styles of the code input page from theme values under the name `CodesInputPage`.
 */
import { styleModule } from '@/theme/styleModule';

/**
 * `flexGrow` on both the scroll content and the wrapper gives the input a height to be centred in;
 * without it the input would sit right under the description. The content can still grow beyond
 * the screen and scroll.
 */
export const { stylize } = styleModule('CodesInputPage', theme => ({
  pageContainer: { flex: 1, backgroundColor: theme('BG_COLOR_CODES_PAGE_CONTAINER') },
  pageContent: { flexGrow: 1, padding: theme('PADDING_CODES_PAGE_CONTAINER') },
  pageTitle: theme.text('CODES_PAGE_TITLE'),
  pageDescription: {
    ...theme.text('CODES_PAGE_DESCRIPTION'),
    marginTop: theme('MARGIN_TOP_CODES_PAGE_DESCRIPTION'),
  },
  codesInputWrapper: { flexGrow: 1, justifyContent: 'center' },
  codesInputBorder: {
    borderWidth: theme('WIDTH_CODES_INPUT_BORDER'),
    borderColor: theme('COLOR_CODES_INPUT_BORDER'),
    marginBottom: theme.size(['MARGIN_Y_CODES_INPUT_BORDER'], margin => margin / 2),
    marginHorizontal: theme('MARGIN_X_CODES_INPUT_BORDER'),
  },
  codesInput: {
    ...theme.text('CODES_INPUT'),
    height: theme('HEIGHT_CODES_INPUT'),
    paddingHorizontal: 10,
  },
}));
