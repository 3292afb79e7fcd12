/*
 * Styles the page that stands in for missing data, from the brand's `EmptyPage` settings. Its
 * content is centred in a box sized from the window rather than from its parent.
 */
import { Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

/**
 * On iOS the brand's `IOS_HEIGHT_SPECIFIC` is taken off the window's height: 800 with bars of 60
 * leaves 740. Elsewhere the full height is used.
 */
export const { stylize, stylizeConst } = styleModule('EmptyPage', theme => {
  const { height } = windowSize.get();
  return {
    containerStyle: {
      ...baseStyles().fullSize,
      backgroundColor: theme('PAGE_BACKGROUND_COLOR'),
      height: Platform.OS === 'ios' ? theme.size(['IOS_HEIGHT_SPECIFIC'], bars => height - bars) : height,
    },
    initialAnimated: { ...baseStyles().fullSize, alignItems: 'center', justifyContent: 'center' },
    loaderStyle: { flex: 0 },
    emptyErrorText: {
      ...baseStyles().textPageError,
      color: theme('TEXT_COLOR_ERROR'),
      fontSize: theme('TEXT_FONT_SIZE__ERROR'),
      fontWeight: theme('TEXT_FONT_WEIGHT_ERROR'),
      textAlign: 'center',
      margin: theme('TEXT_MARGIN_ERROR'),
    },
  };
});
