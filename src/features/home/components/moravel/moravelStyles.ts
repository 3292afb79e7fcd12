import { windowSize } from '@/platform/windowSize/windowSize';
import { styleModule } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('MoravelStartPage', theme => {
  const indent = theme<number>('PADDING_MAIN_PAGE_TAB_CONTAINER');
  const aroundLabel = theme<number>('MARGIN_VERTICAL_MAIN_PAGE_LABELS');
  return {
    page: { flex: 1, backgroundColor: theme('COLOR_PAGE_BACKGROUND') },

    tabBar: { flexDirection: 'row', backgroundColor: theme('COLOR_PAGE_TABS_BACKGROUND') },
    menuButton: { justifyContent: 'center', paddingHorizontal: theme('_MARGIN_X_TABS_MENU_ICON') },
    tabs: { flex: 1, flexDirection: 'row' },
    tab: {
      flex: 1,
      alignItems: 'center',
      borderBottomWidth: theme('WIDTH_TAB_BUTTON_BOTTOM_BORDER'),
      borderBottomColor: 'transparent',
    },
    selectedTab: { borderBottomColor: theme('COLOR_TAB_BUTTON_BOTTOM_BORDER') },
    tabText: { ...theme.text('TAB_BUTTON_LABEL'), marginVertical: 15 },

    frontPage: { paddingBottom: indent },
    label: {
      ...theme.text('MAIN_PAGE_LIST_LABEL'),
      marginHorizontal: indent,
      marginVertical: aroundLabel,
    },
    showAll: { alignSelf: 'flex-end', paddingHorizontal: indent, paddingVertical: aroundLabel },
    showAllText: theme.text('MAIN_PAGE_LIST_MORE_LABEL'),
    list: { paddingHorizontal: indent, gap: indent },

    itemContent: {
      flex: 1,
      justifyContent: 'flex-end',
      width: windowSize.get().width * (theme<number>('WIDTH_HORIZONTAL_LIST_ITEM') ?? 1),
      paddingHorizontal: theme('PADDING_X_HORIZONTAL_LIST_ITEM_CONTENT'),
      paddingVertical: theme('PADDING_Y_HORIZONTAL_LIST_ITEM_CONTENT'),
    },
    itemCount: { ...theme.text('HORIZONTAL_LIST_ITEM_EXPIRY'), marginBottom: 'auto' },
    itemTitle: theme.text('HORIZONTAL_LIST_ITEM_TITLE'),
    itemDescription: theme.text('HORIZONTAL_LIST_ITEM_DESCRIPTION'),
  };
});
