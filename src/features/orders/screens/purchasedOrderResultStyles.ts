import { styleModule } from '@/theme/styleModule';

export const { stylize } = styleModule('OrderPage', theme => {
  const marginBottom = theme.size(['MARGIN_BOTTOM_PURCHASED_RESULT_PAGE_TITLE'], margin => margin);
  return {
    pageContainer: { flex: 1, backgroundColor: theme('BG_COLOR_PAGE_CONTAINER') },
    content: { padding: theme('MARGIN_LEFT_LIST_TITLE') },
    pageTitle: { ...theme.text('PURCHASED_RESULT_PAGE_TITLE'), marginBottom },
    pageDescription: { ...theme.text('PURCHASED_RESULT_PAGE_DESCRIPTION'), marginBottom },
  };
});
