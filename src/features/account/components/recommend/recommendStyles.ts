import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

export const { stylize } = styleModule('RecommendPage', theme => {
  const base = baseStyles();
  const margin = theme<number>('MARGIN');
  return {
    page: { ...base.fullSize, backgroundColor: theme('BACKGROUND_COLOR_PAGE') },
    title: { ...base.textPageTitle, margin },
    description: { ...base.textPageDescription, marginHorizontal: margin, marginBottom: margin },
    subTitle: { ...base.textPageTitle, marginHorizontal: margin },
    code: { ...theme.textOver(base.textPageDescription, 'CODE'), textAlign: 'center', margin },
    link: {
      marginTop: 0,
      marginHorizontal: margin,
      marginBottom: theme.size(['MARGIN'], single => 2 * single),
    },
    linkDescription: base.textPageDescription,
    shareButton: { height: theme('HEIGHT_SUBMIT_BUTTON'), borderRadius: 0 },
  };
});
