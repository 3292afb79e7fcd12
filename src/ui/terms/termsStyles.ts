import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

/** Brands keep these values with those of the sign-in page. */
export const { stylize } = styleModule('SignUpPage', theme => ({
  termsBlock: { paddingHorizontal: theme('PADDING_PAGE'), marginTop: theme('MARGIN_TOP_TERMS_BLOCK') },
  termsLink: {
    ...baseStyles().accentTextGround,
    alignSelf: 'flex-start',
    marginTop: theme('MARGIN_TOP_TERMS_LINK'),
  },
  acceptTermsCheckboxRow: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  checkbox: { width: 32 },
  termsLinkLabel: {
    ...baseStyles().fullSize,
    ...theme.text('TERMS_LABEL'),
  },
}));
