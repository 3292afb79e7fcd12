/*
 * Builds the styles of the seat page from the theme, the window size and the platform. The main
 * split is between wheels side by side on iOS and rows with a name and a picker elsewhere;
 * `SeatLevelPicker` makes the matching choice when it applies `pickerText`.
 */
import { Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('SeatsPage', theme => {
  const { fullSize, separatorBackground } = baseStyles();
  // Rounding down keeps three wheels within the width: 400 gives 133 each, 399 together, and a
  // fourth level wraps to the next line. Elsewhere a row takes a twelfth of the height, so 840
  // gives 70.
  const { width, height } = windowSize.get();
  // An iPhone has wheels side by side, all others one row a level.
  const wheels = Platform.OS === 'ios';

  // Order matters where entries are spread: later values replace earlier ones, so the web block in
  // `pickerText` has to stay last to win over `fullSize`. On other platforms that block is
  // `false`, and spreading it adds nothing.
  return {
    pageContainer: { ...fullSize, backgroundColor: theme('BACKGROUND_COLOR_PAGE') },
    pageContent: { flexGrow: 1 },
    pageTitleContainer: {
      alignItems: 'center',
      margin: theme('MARGIN_PAGE_TITLE_CONTAINER'),
      marginBottom: theme('MARGIN_BOTTOM_PAGE_TITLE_CONTAINER'),
    },
    seatSelectTitle: {
      ...theme.text('SEATS_PAGE_TITLE'),
      marginBottom: theme('MARGIN_BOTTOM_SEATS_PAGE_TITLE'),
    },
    pageDescription: { ...theme.text('SEATS_PAGE_DESCRIPTION'), textAlign: 'center' },

    noSeatsErrorWrapper: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
    noSeatsIcon: { height: theme('ICON_SEATS_PAGE_ERROR_SIZE'), justifyContent: 'center' },
    noSeatsErrorText: {
      ...theme.text('SEATS_PAGE_ERROR'),
      textAlign: theme('TEXT_ALIGN_SEATS_PAGE_ERROR'),
      marginVertical: theme('MARGIN_Y_SEATS_PAGE_ERROR'),
      marginHorizontal: theme('MARGIN_X_SEATS_PAGE_ERROR'),
    },

    seatLevels: wheels ? { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' } : {},
    seatSelectItem: wheels
      ? { width: Math.floor(width / 3) }
      : {
          flexDirection: 'row',
          alignItems: 'center',
          height: height / 12,
          marginHorizontal: theme('MARGIN_X_SEAT_PICKERS'),
        },
    seatSelectLevelNameItem: {
      ...theme.text('SEATS_PICKER'),
      ...(wheels ? { textAlign: 'center' } : { flex: 0.8, marginRight: 10 }),
    },
    pickerStyle: { color: theme('COLOR_PICKER_TEXT') },
    pickerText: {
      ...fullSize,
      color: theme('COLOR_PICKER_TEXT'),
      // A browser's own list is small and framed.
      ...(Platform.OS === 'web' && {
        ...separatorBackground,
        fontFamily: theme.text('SEATS_PICKER').fontFamily,
        fontSize: 16,
        height: 44,
        minWidth: 0,
        paddingHorizontal: 8,
        borderWidth: 0,
        borderRadius: 4,
      }),
    },
    pickerDisabled: { opacity: 0.4 },

    buttons: { flexDirection: 'row' },
    scanButton: { ...fullSize, backgroundColor: theme('BG_COLOR_SCAN_BUTTON') },
    scanButtonText: theme.text('SEATS_SCAN_TEXT'),
    submitSeatmapButton: fullSize,
    submitSeatmapButtonText: { fontFamily: theme.text('SEATS_SCAN_TEXT').fontFamily },
  };
});
