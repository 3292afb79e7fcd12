/*
 * Builds the styles of the information layer: a half-transparent backdrop with blocks at the top,
 * in the middle and at the bottom. Two small factories derive a text style or a box style from the
 * name of a theme element, and the entries add their own spacing to these. The top and middle
 * blocks lie in the normal flow, while the bottom one is placed absolutely.
 */
import { responsive } from '@/theme/responsive';
import { styleModule, type Style } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('OrderPage', theme => {
  // The spread must come first: the responsive font size and the centring then replace those of
  // the theme's text style, which still supplies the rest.
  const message = (name: string): Style => ({
    ...theme.text(name),
    fontSize: responsive._responsiveFontSize(200),
    textAlign: 'center',
  });
  // Composes four keys from one name: MIDDLE_INFO_BLOCK reads PADDING_MIDDLE_INFO_BLOCK and
  // likewise BG_COLOR_, RADIUS_ and ELEVATION_. A search for such a full key doesn't lead here.
  const box = (name: string): Style => ({
    padding: theme(`PADDING_${name}`),
    backgroundColor: theme(`BG_COLOR_${name}`),
    borderRadius: theme(`RADIUS_${name}`),
    elevation: theme(`ELEVATION_${name}`),
  });

  // React Native lets the more specific property win, so paddingHorizontal in middleInfoBlock
  // leaves the box's padding to top and bottom, and marginTop replaces margin on that one side.
  // bottomInfoBlock sets both left and right, which stretches it across the width less
  // MARGIN_INFOLAYER on each side, the margin the top block has too.
  return {
    modalBackground: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
    orderErrorPageContainer: { alignItems: 'center', justifyContent: 'center' },
    column: { alignSelf: 'stretch' },

    topInfoBlock: {
      marginTop: theme('MARGIN_T_TOP_INFO_BLOCK'),
      marginHorizontal: theme('MARGIN_INFOLAYER'),
      alignItems: 'flex-start',
    },
    topInfoBlockIcon: { height: theme('ICON_TOP_INFO_BLOCK_HEIGHT') },
    topInfoBlockContainer: box('TOP_INFO_BLOCK_CONTAINER'),
    topInfoBlockText: message('TOP_INFO_BLOCK_TEXT'),

    middleInfoBlock: {
      ...box('MIDDLE_INFO_BLOCK'),
      margin: theme('MARGIN_MIDDLE_INFO_BLOCK'),
      marginTop: theme('MARGIN_T_MIDDLE_INFO_BLOCK'),
      paddingHorizontal: theme('PADDING_X_MIDDLE_INFO_BLOCK'),
      alignItems: 'center',
    },
    middleInfoBlockWords: { alignItems: 'center' },
    middleInfoBlockTitle: {
      ...theme.text('MIDDLE_INFO_BLOCK_TITLE'),
      marginTop: theme('MARGIN_T_MIDDLE_INFO_BLOCK_TITLE'),
      textAlign: 'center',
    },
    middleInfoBlockText: {
      ...message('MIDDLE_INFO_BLOCK_TEXT'),
      marginTop: theme('MARGIN_T_MIDDLE_INFO_BLOCK_TEXT'),
      marginHorizontal: theme('MARGIN_X_MIDDLE_INFO_BLOCK_TEXT'),
    },
    middleInfoBlockButton: {
      ...box('MIDDLE_INFO_BLOCK_BUTTON'),
      paddingVertical: theme('PADDING_Y_MIDDLE_INFO_BLOCK_BUTTON'),
      paddingHorizontal: theme('PADDING_X_MIDDLE_INFO_BLOCK_BUTTON'),
      margin: theme('MARGIN_MIDDLE_INFO_BLOCK_BUTTON'),
    },
    middleInfoBlockButtonText: theme.text('MIDDLE_INFO_BLOCK_BUTTON_TEXT'),

    bottomInfoBlock: {
      position: 'absolute',
      bottom: theme('BOTTOM_BOTTOM_BLOCK_INFO'),
      right: theme('MARGIN_INFOLAYER'),
      left: theme('MARGIN_INFOLAYER'),
      alignItems: 'flex-end',
    },
    bottomBlockInfoIcon: {
      position: 'absolute',
      bottom: theme('ICON_BOTTOM_BOTTOM_BLOCK_INFO'),
      right: theme('ICON_RIGHT_BOTTOM_BLOCK_INFO'),
    },
    bottomInfoBlockContainer: box('BOTTOM_INFO_BLOCK_CONTAINER'),
  };
});
