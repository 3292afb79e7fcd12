import { Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { styleModule } from '@/theme/styleModule';

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
const platform = Platform.OS === 'ios' ? 'IOS' : 'ANDROID';

export const { stylize, stylizeConst } = styleModule('LoadingPage', theme => {
  const { width, height } = windowSize.get();
  return {
    page: { flex: 1, backgroundColor: theme<string>(`COLOR_PAGE_BACKGROUND_${platform}`) },
    pictures: {
      ...fill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme<string>('COLOR_PAGE_BACKGROUND_ANDROID'),
    },
    background: { ...fill, width: '100%', height: '100%' },
    logo: {
      width: theme.size(['WIDTH_LOGO_IMAGE_COEFFICIENT'], share => width * share),
      height: theme.size(['HEIGHT_LOGO_IMAGE_COEFFICIENT'], share => height * share),
    },
  };
});
