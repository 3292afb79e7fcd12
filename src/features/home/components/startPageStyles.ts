import { Platform } from 'react-native';
import { mainValue } from '@/theme/mainValue';
import { styleModule } from '@/theme/styleModule';

/** On both sides of a tab. */
export const TAB_MARGIN = 10;

export const { stylize, stylizeConst } = styleModule('StartPage', theme => ({
  page: { flex: 1, backgroundColor: mainValue('COLOR_APP_BACKGROUND') },
  tabBar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: Platform.OS === 'ios' ? 12 : 0,
    paddingHorizontal: theme('PADDING_X_TABS_CONTAINER'),
    borderBottomWidth: theme('BORDER_B_WIDTH_TABS_CONTAINER'),
    borderBottomColor: theme('BORDER_B_COLOR_TABS_CONTAINER'),
  },
  menuButton: { marginLeft: -5, paddingVertical: 5 },
  // Up to the window's edge: so the four tabs fit on a narrow phone.
  tabStrip: { marginRight: theme.size(['PADDING_X_TABS_CONTAINER'], side => -side) },
  tab: {
    marginHorizontal: TAB_MARGIN,
    paddingTop: theme('PADDING_TOP_TAB_ITEM'),
    paddingBottom: theme('PADDING_BOTTOM_TAB_ITEM'),
    borderBottomWidth: theme('BORDER_B_WIDTH_TAB_ITEM'),
    borderBottomColor: 'transparent',
  },
  selectedTab: { borderBottomColor: theme('BORDER_B_COLOR_SELECTED_TAB') },
  tabText: theme.text('TAB_LINK_TEXT'),
}));
