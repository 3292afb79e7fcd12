import { Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

/** Browsers would scroll sideways to what a band holds outside the window. */
const clipped = { overflowX: 'clip' } as Style;

/** Bands that are tilted, and so wider than the window; what stands on them is turned back to level. */
export const { stylize, stylizeConst } = styleModule('DiagonalComponents', theme => {
  const { width, height } = windowSize.get();
  const tilt = theme<number>('Z_ROTATION_ITEM') ?? 0;
  // The tilt turns the corners of a high band away from the window's edge: on tall phones it needs more.
  const besideWindow = theme.size(['WIDTH_LIST_ITEM_ADDITION'], addition =>
    Math.max(addition / 2, height / 30),
  );
  const container = { ...baseStyles().fullSize, backgroundColor: 'transparent' };
  return {
    diagonalListContainer: { ...container, ...(Platform.OS === 'web' && clipped) },
    diagonalListItem: {
      position: 'absolute',
      width: besideWindow && width + 2 * besideWindow,
      left: besideWindow && -besideWindow,
      transform: [{ rotate: `${-tilt}deg` }],
      overflow: 'hidden',
    },
    // Never lower than its bands: in a browser's scroll view two such lists would share their heights evenly.
    listContainer: { flexGrow: 1 },
    diagonalImageContent: {
      ...baseStyles().fullSize,
      transform: [{ rotate: `${tilt}deg` }],
      // As wide as the window, in the middle of a wider band.
      alignSelf: 'center',
      marginVertical: theme('MARGIN_Y_IMAGE_CONTENT'),
      width,
    },
    imageContent: baseStyles().fullSize,
  };
});
