import { Platform } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { mainValue } from '@/theme/mainValue';
import { styleModule } from '@/theme/styleModule';
import { TAB_MARGIN } from '../startPageStyles';

export const { stylize, stylizeConst } = styleModule('TAV_StartPage', theme => {
  const base = baseStyles();
  return {
    page: { flex: 1, backgroundColor: mainValue('COLOR_APP_BACKGROUND') },
    tabBar: { ...base.tabsContainer, marginTop: Platform.OS === 'ios' ? theme('MARGIN_TABS_IOS') : 0 },
    menuButton: { marginLeft: -5, padding: 5 },
    tabs: { flexDirection: 'row' },
    tab: { ...base.tabLinkButton, marginHorizontal: TAB_MARGIN },
    selectedTab: { ...base.tabSelectedLinkButton, marginHorizontal: TAB_MARGIN },
    tabText: base.tabLinkText,
  };
});
