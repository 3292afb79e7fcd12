/*
 * Builds the styles of the choice window from the theme's ModalWindow values. The title, text and
 * close icon of the other windows take theirs from here too, so a change shows in all of them.
 * `stylize` gives a whole style by its name, `stylizeConst` a single value of the theme.
 */
import { Platform } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

/**
 * Browsers take the ANDROID sizes as well: everything but iOS does. The value becomes the end of
 * the theme keys for the icon's width and height.
 */
const platform = Platform.OS === 'ios' ? 'IOS' : 'ANDROID';

export const { stylize, stylizeConst } = styleModule('ModalWindow', theme => ({
  modalBgArea: {
    ...baseStyles().fullSize,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme('BG_COLOR_MODAL_BACKGROUND'),
  },
  // Holds both, so that they move together: browsers report a window's new size, but not its new place.
  windowWithCloseIcon: { flexShrink: 1, padding: 20 },
  modalInnerContainer: { backgroundColor: theme('BG_COLOR_MODAL_CONTAINER') },
  modalTitleWrapper: {
    backgroundColor: theme('BG_COLOR_MODAL_TITLE_CONTAINER'),
    alignItems: 'center',
    padding: theme('PADDING_MODAL_TITLE_CONTAINER'),
  },
  modalTitle: {
    ...theme.text('MODAL_TITLE'),
    marginTop: theme('MARGIN_T_MODAL_TITLE'),
  },
  modalDescription: {
    ...theme.text('MODAL_TEXT'),
    marginVertical: theme('MARGIN_Y_MODAL_TEXT'),
    marginHorizontal: theme('MARGIN_X_MODAL_TEXT'),
  },
  closeModalIcon: {
    backgroundColor: theme('BG_COLOR_MODAL_CLOSE_ICON'),
    alignItems: 'center',
    justifyContent: 'center',
    position: 'absolute',
    width: theme(`WIDTH_MODAL_CLOSE_ICON_${platform}`),
    height: theme(`HEIGHT_MODAL_CLOSE_ICON_${platform}`),
    borderRadius: theme('RADIUS_MODAL_CLOSE_ICON'),
  },
}));
