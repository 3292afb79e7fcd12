import { lazy, Suspense } from 'react';
import type { LottieProps } from './contract';

const Player = lazy(() => import('lottie-react-native'));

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
