import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('NewTermsAcceptance', theme => ({
  pageContainer: { ...baseStyles().fullSize, backgroundColor: theme('BACKGROUND_PAGE_CONTAINER') },
  pageContent: baseStyles().fullSize,
  pagePadding: { paddingHorizontal: theme('PADDING_PAGE'), paddingTop: theme('PADDING_PAGE') },
  pageTitle: { ...theme.text('PAGE_TITLE'), marginBottom: theme('MARGIN_BOTTOM_PAGE_TITLE') },
  pageDescription: theme.text('PAGE_DESCRIPTION'),

  saveButton: { backgroundColor: theme('BG_COLOR_SUBMIT_BUTTON'), height: theme('HEIGHT_SAVE_BUTTON') },
  saveButtonText: theme.text('SAVE_BUTTON'),
  notActiveSaveButtonText: { ...theme.text('SAVE_BUTTON'), color: theme('COLOR_DISABLED_SAVE_BUTTON') },
  disabledSaveButton: { backgroundColor: theme('BG_COLOR_DISABLED_BUTTON') },

  termsBlockStyle: { padding: theme('PADDING_TERMS_BLOCK') },
  termsLinkStyle: { ...theme.text('TERMS_LINK'), textDecorationLine: 'underline' },
  // Outside the link, so that a finger that just misses the box doesn't open the terms.
  belowLink: { marginTop: 10 },
  termsCheckboxLabelStyle: { ...theme.text('TERMS_CHECKBOX_LABEL'), flex: 1, marginLeft: 5 },
}));
