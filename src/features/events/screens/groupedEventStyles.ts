/*
 * Builds the styles of a page that lists performances, with one icon height shared by the icon and
 * the loader that goes in a list item.
 */
import { styleModule } from '@/theme/styleModule';

/** The performances of one event. */
export const { stylize, stylizeConst } = styleModule('GroupedEventPage', theme => {
  // The loader takes the same height as the icon, so a row needn't jump when one replaces the
  // other.
  const iconHeight = theme.size(['HEIGHT_LIST_ITEM_ICON'], height => height);
  return {
    page: { flex: 1, backgroundColor: theme('BG_COLOR_PAGE_CONTAINER') },
    pageTitle: { ...theme.text('PAGE_TITLE'), margin: theme('MARGIN_PAGE_TITLE') },
    pageDescription: {
      ...theme.text('PAGE_DESCRIPTION'),
      marginHorizontal: theme('MARGIN_PAGE_DESCRIPTION'),
    },
    list: { marginVertical: theme('MARGIN_X_GROUPED_LIST') },
    listItem: {
      padding: theme('PADDING_LIST_ITEM'),
      borderBottomWidth: theme('BORDER_WIDTH_LIST_ITEM'),
      borderBottomColor: theme('BORDER_COLOR_LIST_ITEM'),
    },
    listItemIcon: { height: iconHeight, lineHeight: iconHeight },
    listItemLoader: { flex: 0, height: iconHeight },
  };
});
