import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

/** Bands that are tilted, and so wider than the window; what stands on them is turned back to level. */
export const { stylize, stylizeConst } = styleModule('DiagonalComponents', theme => {
  const { width } = windowSize.get();
  const tilt = theme<number>('Z_ROTATION_ITEM') ?? 0;
  const besideWindow = theme.size(['WIDTH_LIST_ITEM_ADDITION'], addition => addition / 2);
  const container = { ...baseStyles().fullSize, backgroundColor: 'transparent' };
  return {
    diagonalListContainer: container,
    diagonalListItem: {
      position: 'absolute',
      width: theme.size(['WIDTH_LIST_ITEM_ADDITION'], addition => width + addition),
      left: besideWindow && -besideWindow,
      transform: [{ rotate: `${-tilt}deg` }],
      overflow: 'hidden',
    },
    listContainer: container,
    diagonalImageContent: {
      ...baseStyles().fullSize,
      transform: [{ rotate: `${tilt}deg` }],
      marginLeft: besideWindow,
      marginVertical: theme('MARGIN_Y_IMAGE_CONTENT'),
      width,
    },
    imageContent: baseStyles().fullSize,
  };
});
