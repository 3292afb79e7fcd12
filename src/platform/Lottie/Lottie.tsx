/*
 * Draws an animation with the native player, with nothing in its place until that has loaded. The
 * player's finish callback also fires for a cancelled run, which is kept from `onFinish`.
 */
import { Suspense } from 'react';
import { lazyComponent } from '../lazyComponent';
import type { LottieProps } from './contract';

const Player = lazyComponent(() => import('lottie-react-native').then(player => player.default));

export function Lottie({ source, autoPlay = true, loop = false, style, onFinish, ref }: LottieProps) {
  return (
    <Suspense fallback={null}>
      <Player
        ref={ref as never}
        source={source as never}
        autoPlay={autoPlay}
        loop={loop}
        style={style}
        onAnimationFinish={isCancelled => {
          if (!isCancelled) onFinish?.();
        }}
      />
    </Suspense>
  );
}
