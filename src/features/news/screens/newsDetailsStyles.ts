import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

const BAR_HEIGHT = 56;

export const { stylize } = styleModule('NewsDetailsPage', theme => {
  const { secondaryBackground } = baseStyles();
  const { height } = windowSize.get();

  return {
    page: { flex: 1, backgroundColor: theme('BG_COLOR_PAGE_CONTAINER') },
    // The texts on the picture are light, also when there is none.
    picture: {
      ...secondaryBackground,
      minHeight: theme.size(['HEIGHT_COEF_NEWS_IMAGE'], share => height * share),
    },
    pictureContent: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: theme('PADDING_X_NEWS_IMAGE'),
      paddingVertical: BAR_HEIGHT,
      backgroundColor: 'rgba(0, 0, 0, 0.6)',
    },
    title: {
      ...theme.text('NEWS_DETAILS_IMAGE_TITLE'),
      marginBottom: theme('MARGIN_B_NEWS_DETAILS_IMAGE_TITLE'),
      textAlign: 'center',
    },
    description: { ...theme.text('NEWS_DETAILS_IMAGE_DESCRIPTION'), textAlign: 'center' },
    date: { ...theme.text('NEWS_DETAILS_IMAGE_DATE'), margin: 20, textAlign: 'center' },
    fullText: {
      ...theme.text('NEWS_DETAILS_FULL_TEXT'),
      margin: theme('PADDING_NEWS_DETAILS_FULL_TEXT'),
    },
    bar: { position: 'absolute', top: 0, right: 0, left: 0 },
  };
});
