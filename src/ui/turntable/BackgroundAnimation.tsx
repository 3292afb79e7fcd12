import { memo, useEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { _playLottieAnimation } from '@/core/helpers/helpers';
import { appState } from '@/platform/appState/appState';
import { appIsActive } from '@/platform/appState/appStateChanges';
import type { LottieHandle } from '@/platform/Lottie/contract';
import { Lottie } from '@/platform/Lottie/Lottie';
import { windowSize } from '@/platform/windowSize/windowSize';
import type { StylizeConst } from '@/theme/styleModule';
import greenRounds from '@assets/animations/greenRounds.json';
import whiteRounds from '@assets/animations/whiteRounds.json';

const DEFAULT_LOTTIE_FILES = new Map<unknown, object>([
  ['green_rounds', greenRounds],
  ['white_rounds', whiteRounds],
]);

type BackgroundAnimationProps = {
  /** Reads the page's section of the theme: where the animation lies, and under `scaleKey` how large it is. */
  stylizeConst: StylizeConst;
  scaleKey?: string;
  /** As a record names it. For an unknown name nothing is drawn. */
  lottieFile?: string | null;
  /** An animation of the page's own, in place of a named one. */
  source?: object;
};

/** Loops behind a card, so that staff can tell the page from a picture of it. The first child of `PageBackground`. */
export const BackgroundAnimation = memo(function BackgroundAnimation({
  stylizeConst,
  scaleKey = 'SCALE_BG_LOTTIE',
  lottieFile,
  source = DEFAULT_LOTTIE_FILES.get(lottieFile),
}: BackgroundAnimationProps) {
  const animation = useRef<LottieHandle>(null);
  useEffect(
    () => appState.onChange(state => appIsActive(state) && _playLottieAnimation(animation.current)),
    [],
  );
  if (!source) return null;

  const place = {
    top: -(
      stylizeConst<number>(Platform.OS === 'ios' ? 'TOP_ANIMATION_POSITION_IOS' : 'TOP_ANIMATION_POSITION') ??
      0
    ),
    height: windowSize.get().height,
    transform: [{ scale: stylizeConst<number>(scaleKey) ?? 1 }],
  };
  return (
    <View style={styles.clipped}>
      <Lottie ref={animation} loop source={source} style={place} />
    </View>
  );
});

const styles = StyleSheet.create({
  clipped: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
