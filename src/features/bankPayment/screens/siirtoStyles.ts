import { styleModule } from '@/theme/styleModule';

export const { stylize } = styleModule('SiirtoPurchasing', theme => ({
  pageContainer: { flex: 1, backgroundColor: theme('BG_COLOR_PAGE_CONTAINER') },
  content: { alignItems: 'center', padding: theme('PADDING_PAGE') },
  description: {
    ...theme.text('SIIRTO_PAGE_DESCRIPTION'),
    textAlign: 'center',
    marginTop: theme('PADDING_PAGE'),
    marginBottom: theme('MARGIN_BOTTOM_SIIRTO_PAGE_DESCRIPTION'),
  },
  phone: { ...theme.text('SIIRTO_PAGE_PHONE'), marginTop: 20 },
  total: { ...theme.text('SIIRTO_PAGE_TOTAL'), marginTop: 50 },
  buttons: { flexDirection: 'row' },
  half: { flex: 1 },
  cancelButton: { backgroundColor: theme('BG_COLOR_CANCEL_SIIRTO_BUTTON') },
}));
