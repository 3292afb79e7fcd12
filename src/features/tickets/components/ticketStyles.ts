/*
 * Turns theme values into the named styles that the ticket pages, rows, cards, buttons and form
 * look up. `styleModule` gets a function of the theme and gives back `stylize` for whole styles
 * and `stylizeConst`, from which the icon and refresh colour helpers at the end are built.
 * Components therefore name a style or a theme key and hold no colours or sizes themselves. Where
 * a style is spread into another, the order counts: the later key wins.
 */
import { Platform } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { iconsOf } from '@/theme/iconsOf';
import { refreshColorsOf } from '@/theme/refreshColorsOf';
import { styleModule, type Style } from '@/theme/styleModule';

/**
 * Centres children on both axes, so it serves rows and columns alike.
 */
const centred: Style = { alignItems: 'center', justifyContent: 'center' };

export const { stylize, stylizeConst } = styleModule('TicketsPage', theme => {
  const base = baseStyles();
  // Shared look of the card's texts: the first argument names a text style, the second is the
  // theme key of the side margins. It centres the text after spreading the theme's style, so an
  // alignment from there is lost; `ticketViewName` sets `textAlign` again after the spread to get
  // the themed one back.
  const cardText = (name: string, margin: string): Style => ({
    ...theme.text(name),
    textAlign: 'center',
    marginHorizontal: theme(margin),
  });
  // Read once for two entries: `verifyText` uses it as it is, and `consumedText` replaces nothing
  // but its font size.
  const verifyText = theme.text('TICKET_VERIFY_BUTTON_TEXT');
  // Widens the box around a row's action icon: the callback turns a width of 10 into 22 on iOS and
  // leaves it at 10 elsewhere.
  const isIos = Platform.OS === 'ios';

  // The keys of this object are the names that `stylize` is called with, so renaming one means
  // changing its callers as well. Both tabs have `flex: 1` and so share the bar equally, whatever
  // the length of their titles.
  return {
    pageContainer: { flex: 1, backgroundColor: theme('BACKGROUND_COLOR_TABBED_TICKETS_PAGE') },
    cardList: { flex: 1, overflow: 'hidden', backgroundColor: theme('BACKGROUND_COLOR_TICKETS_PAGE') },

    tabs: base.tabsContainer,
    tab: { ...base.tabLinkButton, flex: 1, alignItems: 'center' },
    selectedTabWrapper: base.tabSelectedLinkButton,
    tabText: base.tabLinkText,
    faceIcon: { marginHorizontal: theme('ICON_TICKET_LIST_MARGIN') },
    actionIconBox: {
      ...centred,
      width: theme.size(['ICON_TICKET_LIST_ACTION_WIDTH'], width => width * (isIos ? 2.2 : 1)),
      marginHorizontal: theme('ICON_TICKET_LIST_ACTION_MARGIN'),
    },
    // The glyph's square is wider than its box.
    actionIcon: {
      width: theme('ICON_TICKET_LIST_ACTION_SIZE'),
      textAlign: theme('ICON_TICKET_LIST_ACTION_ALIGN'),
    },
    listRow: { overflow: 'hidden' },

    emptyContent: { flex: 1, ...centred },
    emptyIcon: { ...centred, width: theme('WIDTH_EMPTY_LIST_ICON'), height: theme('HEIGHT_EMPTY_LIST_ICON') },
    emptyText: {
      ...theme.text('EMPTY_LIST_TEXT'),
      margin: theme('MARGIN_EMPTY_LIST_TEXT'),
      textAlign: theme('TEXT_ALIGN_X_EMPTY_LIST_TEXT'),
    },

    ticketCardImage: {
      flex: 1,
      justifyContent: 'center',
      padding: 20,
      borderRadius: theme('BORDER_RADIUS_TICKET_CARD_IMAGE'),
      overflow: 'hidden',
    },
    ticketViewName: {
      ...cardText('TICKET_VIEW_NAME', 'MARGIN_X_TICKET_CARD_NAME'),
      textAlign: theme('TEXT_ALIGN_TICKET_VIEW_NAME'),
      marginBottom: theme('MARGIN_BOTTOM_TICKET_VIEW_NAME'),
    },
    ticketShortDescription: {
      ...cardText('TICKET_SHORT_DESCRIPTION', 'MARGIN_X_TICKET_QR_VALUE'),
      marginBottom: theme('MARGIN_BOTTOM_TICKET_SHORT_DESCRIPTION'),
    },
    ticketQrContainer: {
      padding: theme('PADDING_TICKET_CARD_QR_CODE'),
      backgroundColor: theme('BG_COLOR_TICKET_CARD_QR_CODE'),
    },
    ticketVerificationNumber: {
      ...cardText('TICKET_VERIFICATION_NUMBER', 'MARGIN_X_TICKET_QR_VALUE'),
      marginTop: theme('MARGIN_TOP_TICKET_VERIFICATION_NUMBER'),
    },
    ticketCardBakSideText: cardText('TICKET_BACK_SIDE_TEXT', 'MARGIN_X_TICKET_BACK_SIDE_TEXT'),

    buttons: { flexDirection: 'row' },
    // What is left over is shared: a used ticket has more to say than "edit".
    button: { flexGrow: 1 },
    verifyButton: {
      flexDirection: 'row',
      height: theme('HEIGHT_VERIFY_BUTTON'),
      backgroundColor: theme('BG_COLOR_VERIFY_BUTTON'),
    },
    consumedColumn: { flexGrow: 1, paddingHorizontal: 8, ...centred },
    verifyColumn: { flexGrow: 1, flexDirection: 'row', paddingHorizontal: 8, ...centred },
    consumedText: { ...verifyText, fontSize: theme('FONT_SIZE_TICKET_VERIFY_BUTTON_CONSUMED_TEXT') },
    verifyText,
    verifyIcon: { marginLeft: theme('MARGIN_LEFT_VERIFY_BUTTON_ICON') },

    form: { padding: theme('PADDING_TICKET_FORM'), marginBottom: theme('MARGIN_BOTTOM_INPUTS_BLOCK') },
    formTitle: theme.text('TICKET_FORM_TITLE'),
    // Android draws this line itself.
    inputBorder:
      Platform.OS === 'android'
        ? {}
        : {
            borderBottomWidth: theme('INPUT_BOTTOM_BORDER_WIDTH'),
            borderBottomColor: theme('INPUT_BOTTOM_BORDER_COLOR'),
          },
    nameInput: {
      ...theme.text('TEXT_INPUT'),
      height: theme('HEIGHT_INPUT'),
      marginTop: theme('MARGIN_TOP_TICKET_NAME'),
      paddingVertical: 5,
    },
    switchRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: theme('MARGIN_TOP_TICKET_TYPE_SWITCH'),
    },
    switchLabel: theme.text('SWITCH_TICKET_TYPE_LABEL'),
  };
});

/**
 * The result for a name such as 'TICKET_LIST' is spread into the props of `Icon`; a `style`
 * written after the spread takes the place of one that came with it.
 */
export const ticketIcon = iconsOf(stylizeConst);

/** The colours of a list's refresh control. */
export const refreshColors = (tint: string) => refreshColorsOf(stylizeConst, 'COLOR_LIST_REFRESH', tint);
