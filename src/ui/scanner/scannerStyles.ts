/*
 * Dresses the scanner's page: a full-size preview that centres a square finder over a camera
 * filling the same box.
 */
import { StyleSheet } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

export const { stylize } = styleModule('TicketsPage', theme => {
  const { fullSize, secondaryBackground } = baseStyles();
  // The centred finder leaves 16 at either side: a window 390 wide gives 358, border included.
  const side = windowSize.get().width - 32;
  return {
    pageContainer: { ...fullSize, backgroundColor: theme('BACKGROUND_COLOR_TABBED_TICKETS_PAGE') },
    preview: {
      ...fullSize,
      ...secondaryBackground,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
    },
    camera: { ...StyleSheet.absoluteFill },
    viewFinder: { width: side, height: side, borderWidth: 12, borderColor: 'rgba(255, 255, 255, 0.7)' },
  };
});
