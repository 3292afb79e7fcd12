import { constants } from '@/core/helpers/constants';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

const centred: Style = { alignItems: 'center', justifyContent: 'center' };

/** The ice of the picture is as light as the texts on it. */
export const boardShade = 'linear-gradient(rgba(0, 0, 0, 0.45), rgba(0, 0, 0, 0.8))';

export const { stylize, stylizeConst } = styleModule('OpeningGoal', theme => {
  const base = baseStyles();
  const gap = theme<number>('MARGIN_LEFT_SELECTION_BLOCK_TITLE');
  return {
    fill: base.fullSize,
    page: { flex: 1, backgroundColor: theme('BG_COLOR_OPENING_GOAL_PAGE') },
    errorPage: {
      flex: 1,
      ...centred,
      backgroundColor: theme('BG_ERROR_PAGE_CONTAINER'),
      padding: theme('PADDING_ERROR_PAGE_CONTAINER'),
    },
    reloadButton: {},
    errorText: { ...theme.text('LOADING_ERROR_TEXT'), textAlign: 'center' },

    previewPage: { flex: 1, backgroundColor: theme('BG_PREVIEW_PAGE_CONTAINER') },
    board: {
      flex: 1,
      alignSelf: 'stretch',
      ...centred,
      paddingHorizontal: gap,
    },
    boardTitle: { ...theme.text('THANK_YOU_TEXT'), textAlign: 'center' },
    boardLabel: { ...theme.text('SELECTED_VALUES'), marginTop: theme('MARGIN_TOP_SELECTED_VALUES') },
    boardValue: { ...theme.text('BOARD_PLAYER_NAME'), textAlign: 'center' },

    title: { ...base.textPageTitle, textAlign: 'center' },
    description: {
      ...base.textPageDescription,
      marginTop: theme('MARGIN_Y_PAGE_DESCRIPTION'),
      textAlign: 'center',
    },
    sectionTitle: {
      ...base.text,
      marginLeft: gap,
      marginTop: theme('MARGIN_TOP_SELECTION_BLOCK_TITLE'),
    },
    time: { flexDirection: 'row', ...centred, paddingVertical: theme('PADDING_Y_PICKERS_BLOCK') },
    timeValue: { ...theme.text('SELECTED_TIME_TEXT'), margin: theme('MARGIN_SELECTED_TIME_ITEM') },
    changingTimeValue: { transform: [{ scale: 1.5 }] },
    timeColon: { ...theme.text('SELECTED_TIME_TEXT'), marginTop: theme('MARGIN_SELECTED_TIME_DOT') },
    submit: { width: '100%', borderRadius: 0, margin: 0, height: theme('HEIGHT_OPENING_GOAL_SUBMIT_BUTTON') },
    row: { flexDirection: 'row', alignItems: 'center' },
    numberIcon: {
      ...centred,
      width: theme('ICON_WIDTH_PLAYER'),
      height: theme('ICON_HEIGHT_PLAYER'),
      borderRadius: theme('ICON_RADIUS_PLAYER'),
      margin: theme('ICON_MARGIN_PLAYER'),
      backgroundColor: theme('ICON_BG_PLAYER_NUMBER'),
    },
    number: theme.text('PLAYER_NUMBER'),
    name: theme.text('PLAYER_NAME_TEXT'),
    facts: theme.text('PLAYER_PARAMS_TEXT'),
    checkbox: {
      ...centred,
      width: theme('SELECT_ICON_WIDTH'),
      height: theme('SELECT_ICON_HEIGHT'),
      borderRadius: theme('SELECT_ICON_RADIUS'),
      margin: theme('SELECT_ICON_MARGIN'),
      borderWidth: theme('SELECT_ICON_BORDER_WIDTH_SELECTED'),
      borderColor: theme('SELECT_ICON_BORDER_COLOR_SELECTED'),
    },

    slider: {
      flex: 1,
      paddingVertical: theme('MARGIN_Y_SLIDER_CONTAINER'),
      backgroundColor: theme('BG_COLOR_PLAYERS_SLIDER'),
    },
    card: {
      flex: 1,
      overflow: 'hidden',
      borderRadius: theme('BORDER_RADIUS_PLAYER_CARD'),
      backgroundColor: theme('BG_COLOR_PLAYER_IMAGE'),
    },
    portrait: centred,
    info: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      padding: theme('PADDING_PLAYER_INFO_BLOCK'),
      backgroundColor: theme('BG_COLOR_PLAYER_DETAILS_CONTAINER'),
    },
    infoHead: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: theme('HEIGHT_PLAYER_DETAIL_IMAGE_CIRCLE'),
      gap: theme('MARGIN_RIGHT_PLAYER_INFO_NUMBER'),
      marginBottom: theme('MARGIN_BOTTOM_PLAYER_PARAM_ROW'),
    },
    cardNumber: theme.text('PLAYER_DETAIL_IMAGE_NAME'),
    cardName: { ...theme.text('PLAYER_DETAIL_IMAGE_NAME'), flex: 1 },
    badge: {
      ...centred,
      width: theme('WIDTH_PLAYER_DETAIL_IMAGE_CIRCLE'),
      height: theme('HEIGHT_PLAYER_DETAIL_IMAGE_CIRCLE'),
      borderRadius: theme('BORDER_RADIUS_PLAYER_DETAIL_IMAGE_CIRCLE'),
      backgroundColor: theme('BG_COLOR_PLAYER_DETAIL_STATUS_IMAGE_CIRCLE'),
    },
    badgeText: theme.text('PLAYER_DETAIL_IMAGE_STATUS'),
    detail: {
      flexDirection: 'row',
      gap: theme('MARGIN_RIGHT_PLAYER_INFO_LABELS_COLUMN'),
      marginBottom: theme('MARGIN_BOTTOM_DETAIL_PARAM'),
    },
    detailLabel: { ...theme.text('PLAYER_DETAILS_PARAM_LABEL'), minWidth: '45%' },
    detailValue: { ...theme.text('PLAYER_DETAILS_PARAM'), flex: 1 },
  };
});

export const wheelStyles = styleModule('TimePicker', theme => ({
  picker: { flexDirection: 'row', justifyContent: 'center', marginVertical: theme('VERTICAL_PICKER_MARGIN') },
  wheel: { width: '25%' },
  row: centred,
  label: { ...baseStyles().textListItemTitle, fontWeight: 'normal', color: constants.defaultBackground },
  indicator: {
    position: 'absolute',
    left: 0,
    right: 0,
    pointerEvents: 'none',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme('ANDROID_SEPARATOR_COLOR'),
  },
}));
