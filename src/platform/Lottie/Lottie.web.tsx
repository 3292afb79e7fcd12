import type { AnimationItem } from 'lottie-web';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { LottieProps } from './contract';

export function Lottie({ source, autoPlay = true, loop = false, style, onFinish, ref }: LottieProps) {
  const box = useRef<View>(null);
  const animation = useRef<AnimationItem>(undefined);
  const playOnceLoaded = useRef(autoPlay);
  const finish = useRef(onFinish);
  useEffect(() => {
    finish.current = onFinish;
  });

  useImperativeHandle(ref, () => ({
    play() {
      playOnceLoaded.current = true;
      animation.current?.goToAndPlay(0);
    },
  }));

  useEffect(() => {
    let ended = false;
    const draw = async () => {
      const { default: player } = await import('lottie-web/build/player/lottie_light');
      if (ended) return;
      animation.current = player.loadAnimation({
        container: box.current as unknown as Element,
        renderer: 'svg',
        loop,
        autoplay: playOnceLoaded.current,
        // The player writes into the data that it is given.
        animationData: structuredClone(source),
      });
      animation.current.addEventListener('complete', () => finish.current?.());
    };
    // Without its player the page lacks an ornament, nothing more.
    draw().catch(() => {});
    return () => {
      ended = true;
      animation.current?.destroy();
      animation.current = undefined;
    };
  }, [source, loop]);

  return <View ref={box} style={style} aria-hidden />;
}
