/*
 * Builds the styles of a badge in two settings, a row of the venue list and a venue's page, and of
 * the opening hours there. Both settings spread the same `badge` and `text` and add their own
 * margins and font size.
 */
import { Platform } from 'react-native';
import { styleModule, type Style } from '@/theme/styleModule';

const onIos = Platform.OS === 'ios';

export const { stylize, stylizeConst } = styleModule('OpenCloseIndicator', theme => {
  // Spread first, so that a setting's own entries win over it.
  const badge: Style = {
    height: theme('HEIGHT_INDICATOR'),
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
  };
  // The text's top margin is set on iOS alone; elsewhere it stays undefined and has no effect.
  const text: Style = { ...theme.text('TEXT'), paddingHorizontal: 6 };
  return {
    venueListItem: { ...badge, marginLeft: 6, alignSelf: 'center' },
    venueListItemText: {
      ...text,
      fontSize: theme('FONT_SIZE_INDICATOR_VENUE'),
      marginTop: onIos ? theme('MARGIN_TEXT_INDICATOR_IN_LIST_IOS') : undefined,
    },
    venueSingleView: { ...badge, alignSelf: 'flex-start', marginBottom: theme('MARGIN_CONTAINER') },
    venueSingleViewText: {
      ...text,
      fontSize: theme('FONT_SIZE_INDICATOR_VENUE_SINGLE'),
      fontWeight: '800',
      marginTop: onIos ? theme('MARGIN_TEXT_INDICATOR_IN_PAGE_IOS') : undefined,
    },
    // The opening hours on a venue's page.
    indicatorTitle: { ...theme.text('LONG_DESCR_TITLE'), marginVertical: theme('MARGIN_CONTAINER') },
    workingTimeText: theme.text('ADDRESS_TEXT'),
    exceptionListContainer: { marginVertical: theme('MARGIN_CONTAINER') },
  };
});
