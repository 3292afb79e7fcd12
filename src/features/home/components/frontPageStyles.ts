import { styleModule, type Style } from '@/theme/styleModule';

/** Two thirds of the page: the member's data, and the card that reaches past the right edge. */
const WIDE = '66.67%';

export const { stylize, stylizeConst } = styleModule('FrontPage', theme => {
  const side = theme<number>('PADDING_L_USER_INFO_CONTAINER');
  const link: Style = { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' };

  return {
    page: { flex: 1 },
    header: { overflow: 'hidden', backgroundColor: theme('BG_COLOR_NEWS_LIST_CONTAINER') },

    verifyLink: { ...link, paddingHorizontal: side, paddingVertical: theme('PADDING_T_USER_INFO_CONTENT') },
    verifyLinkText: { ...theme.text('VERIFY_LINK_TEXT'), flexShrink: 1 },
    verifyLinkIcon: { marginLeft: theme('ICON_VERIFY_LINK_MARGIN_L') },

    member: { flexDirection: 'row', alignItems: 'center' },
    memberData: { width: WIDE, paddingLeft: side, paddingTop: theme('PADDING_T_USER_INFO_CONTENT') },
    userName: { ...theme.text('USER_NAME_TEXT'), marginBottom: theme('MARGIN_BOTTOM_USER_NAME_TEXT') },
    memberLevel: theme.text('MEMBER_LEVEL_TEXT'),
    memberStatus: theme.text('MEMBER_EXP_DATE_TEXT'),
    memberCardLink: { ...link, marginTop: theme('MARGIN_T_MEMBER_CARD_LINK') },
    memberCardLinkText: theme.text('MEMBER_CARD_LINK_TEXT'),
    memberCardLinkIcon: { marginLeft: theme('ICON_MEMBER_CARD_LINK_MARGIN_L') },
    memberCard: {
      width: WIDE,
      marginRight: theme('MARGIN_R_MEMBER_CARD_IMAGE'),
      transform: [{ rotate: `${theme('ROTATE_MEMBER_CARD_IMAGE') ?? 0}deg` }],
    },
    memberCardImage: {
      width: '100%',
      height: theme('HEIGHT_MEMBER_CARD_IMAGE'),
      borderRadius: theme('RADIUS_MEMBER_CARD_IMAGE'),
    },

    favorites: { padding: side },
    favoritesTitle: theme.text('FAVORITES_TITLE'),
    // The row of names scrolls from edge to edge.
    favoritesLine: {
      marginHorizontal: -(side ?? 0),
      marginVertical: theme('MARGIN_Y_FAVORITE_RESTAURANTS_LINE'),
    },
    favoritesLineContent: { paddingHorizontal: side },
    favorite: {
      marginRight: theme('MARGIN_R_FAVORITE_RESTAURANT_ITEM'),
      paddingHorizontal: theme('PADDING_X_FAVORITE_RESTAURANT_ITEM'),
      paddingVertical: theme('PADDING_Y_FAVORITE_RESTAURANT_ITEM'),
      backgroundColor: theme('BG_COLOR_FAVORITE_RESTAURANT_ITEM'),
    },
    favoriteName: theme.text('FAVORITE_RESTAURANT_NAME'),

    showAllButton: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: theme('PADDING_COLOR_ALL_RESTAURANTS_BUTTON'),
      borderWidth: theme('BORDER_WIDTH_ALL_RESTAURANTS_BUTTON'),
      borderColor: theme('BORDER_COLOR_ALL_RESTAURANTS_BUTTON'),
      // One of them stands on the header's picture.
      backgroundColor: theme('BG_COLOR_NEWS_LIST_CONTAINER'),
    },
    showAllText: theme.text('ALL_RESTAURANTS_TEXT'),
    showAllButtons: {
      gap: theme('MARGIN_B_SHOW_ALL_BUTTON'),
      padding: theme('PADDING_SHOW_ALL_BUTTONS_CONTAINER'),
      backgroundColor: theme('BG_COLOR_NEWS_LIST_CONTAINER'),
    },

    highlights: { backgroundColor: theme('BG_COLOR_NEWS_LIST_CONTAINER') },
    highlightsTitle: {
      ...theme.text('NEWS_LIST_TITLE'),
      marginTop: theme('MARGIN_B_NEWS_LIST_TITLE'),
      marginBottom: theme('MARGIN_B_NEWS_LIST_TITLE'),
      paddingHorizontal: theme('PADDING_NEWS_ITEM'),
    },
    highlight: { height: theme('HEIGHT_NEWS_ITEM'), overflow: 'hidden' },
    highlightContent: {
      flex: 1,
      justifyContent: 'center',
      paddingHorizontal: theme('PADDING_NEWS_ITEM'),
      // Texts stay legible on a light picture.
      backgroundColor: 'rgba(0, 0, 0, 0.65)',
    },
    highlightTitle: theme.text('VENUE_ITEM_TITLE'),
    highlightDescription: theme.text('VENUE_ITEM_DESCRIPTION'),
    highlightText: { ...theme.text('VENUE_ITEM_TEXT'), flexShrink: 1 },
    highlightPlace: { flexDirection: 'row', alignItems: 'center' },
    distanceIcon: { marginRight: theme('ICON_NEWS_DISTANCE_MARGIN') },
  };
});
