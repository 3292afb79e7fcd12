import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { config } from '@/core/config/config';
import { namedImages } from '@/core/config/specificImages';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { afterFirstFrame } from '@/platform/afterFirstFrame';
import { launch } from './launch';
import { stylize } from './loadingPageStyles';
import { useComingPage } from './useComingPage';
import { MovingImage, useLaunchAnimation } from './useLaunchAnimation';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    LoadingPage: { signOut?: boolean };
  }
}

/** The launch picture. */
export function LoadingPage(page: ScreenProps<'LoadingPage'>) {
  const { route, navigator } = page;
  const store = useAppStore();
  const { open, close, logoStyle, backgroundStyle } = useLaunchAnimation();
  const drawAhead = useComingPage(page);

  const begin = useEffectEvent(() => void launch(store, { route, navigator, open, close, drawAhead }));
  useEffect(() => afterFirstFrame(begin), []);

  const { logo, loading_bg } = config.UI_CONFIG.StartPage;
  return (
    <View style={stylize('page')}>
      <View style={stylize('pictures')}>
        <MovingImage
          source={namedImages[loading_bg]}
          resizeMode="cover"
          style={[stylize('background'), backgroundStyle]}
        />
        <MovingImage
          source={namedImages[logo]}
          resizeMode="contain"
          style={[stylize('logo'), logoStyle]}
          accessibilityLabel={texts.appName}
        />
      </View>
    </View>
  );
}
