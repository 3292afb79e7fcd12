import { constants } from '@/core/helpers/constants';

/** The buttons at the right end of the app bar, with their icons. The shell says what each one does. */
const icons = {
  'Show drawer': constants.appBarMenuBlackBtn,
  Cart: constants.appBarShoppingCart,
  'Clear cart': constants.appBarClearShoppingCart,
  'Scan seat': constants.cameraIcon,
  'Open settings': 'ic_settings',
  'Remove ticket': constants.appBarClearShoppingCart,
  'Refresh tickets': constants.appRefreshOrder,
  'Scan card': constants.cameraIcon,
  'Remove card': constants.appBarClearShoppingCart,
  'Refresh profile': constants.appRefreshOrder,
  'Refresh membership': constants.appRefreshOrder,
  'Refresh stampcard': constants.appRefreshOrder,
  'Refresh Siirto': constants.appRefreshOrder,
  'Refresh order': constants.appRefreshOrder,
};

export type BarActionTitle = keyof typeof icons;
export type BarAction = { title: BarActionTitle; icon: { uri: string }; show: 'always' };

export const barAction = (title: BarActionTitle): BarAction => ({
  title,
  icon: { uri: icons[title] },
  show: 'always',
});
