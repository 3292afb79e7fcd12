import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('PlayersLineUp', theme => {
  const base = baseStyles();
  return {
    page: { flex: 1, backgroundColor: theme('BG_COLOR_PAGE_CONTAINER') },
    errorPage: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: theme('PADDING_PLAYERS_LINEUP_CONTAINER'),
    },
    reloadButton: {
      paddingHorizontal: theme('PADDING_RELOAD_BUTTON'),
      margin: theme('MARGIN_RELOAD_BUTTON'),
    },
    errorText: { ...theme.text('NO_LINEUPS_TEXT'), textAlign: 'center' },
    tabs: base.tabsContainer,
    tab: { ...base.tabLinkButton, flex: 1, alignItems: 'center' },
    selectedTab: base.tabSelectedLinkButton,
    tabText: base.tabLinkText,
    team: { flexGrow: 1, padding: theme('PADDING_PLAYERS_LINEUP_CONTAINER') },
    blockName: { ...theme.text('LINEUP_NAME'), textAlign: 'center' },
    row: {
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      marginVertical: theme('MARGIN_PLAYER_LINEUP_CARD'),
    },
    card: { width: '33%', alignItems: 'center' },
    onShirt: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: 0,
      right: 0,
      alignItems: 'center',
      justifyContent: 'center',
    },
    number: theme.text('PLAYER_LINEUP_ICON_TEXT'),
    // As wide as the card, so that a long surname breaks.
    name: {
      ...theme.text('PLAYER_LINEUP_CARD_NAME'),
      alignSelf: 'stretch',
      textAlign: 'center',
      marginHorizontal: 6,
    },
  };
});
