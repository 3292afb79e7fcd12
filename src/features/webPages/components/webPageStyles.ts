/*
 * Styles for the web page and its cover, which share one background colour. The cover is stretched
 * to all four edges.
 */
import { styleModule } from '@/theme/styleModule';
import { styles } from '@/theme/styles';

export const { stylize } = styleModule('EventsPage', theme => ({
  page: { flex: 1, backgroundColor: theme('BG_COLOR_INFO_LOADING_VIEW') },
  eventInfoLoader: {
    ...styles().androidStartProgressBar,
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: theme('BG_COLOR_INFO_LOADING_VIEW'),
  },
}));
