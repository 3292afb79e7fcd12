/*
 * Plays an animation in the browser with lottie-web, as SVG inside a `View`. Refs carry the state
 * between renders, the asynchronous load and the observer: `playOrRest` lets the animation run
 * only while `plays` and `isSeen` both hold.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { untilLoaded } from '../untilLoaded';
import type { LottieProps } from './contract';

export function Lottie({ source, autoPlay = true, loop = false, style, onFinish, ref }: LottieProps) {
  const box = useRef<View>(null);
  const animation = useRef<AnimationItem>(undefined);
  const plays = useRef(autoPlay);
  const isSeen = useRef(true);
  // Holds the latest `onFinish`, so that a new callback doesn't rebuild the animation.
  const finish = useRef(onFinish);
  useEffect(() => {
    finish.current = onFinish;
  });

  const playOrRest = () =>
    plays.current && isSeen.current ? animation.current?.play() : animation.current?.pause();

  useImperativeHandle(ref, () => ({
    play() {
      plays.current = true;
      // Rewinds first, or it would go on from the current frame. Before the player has loaded this
      // does nothing, but `plays` is kept and `draw` acts on it.
      animation.current?.goToAndStop(0);
      playOrRest();
    },
  }));

  useEffect(() => {
    const container = box.current as unknown as Element;
    let ended = false;
    const draw = async () => {
      const { default: player } = await untilLoaded(() => import('lottie-web/build/player/lottie_light'));
      // The effect was cleaned up during the load: an animation made now would never be destroyed.
      if (ended) return;
      animation.current = player.loadAnimation({
        container,
        renderer: 'svg',
        loop,
        autoplay: false,
        // The player writes into the data that it is given.
        animationData: structuredClone(source),
      });
      animation.current.addEventListener('complete', () => {
        // Otherwise coming back into sight would call `play()` on an animation that has ended.
        plays.current = false;
        finish.current?.();
      });
      playOrRest();
    };
    // Without its player the page lacks an ornament, nothing more.
    draw().catch(() => {});

    // The player would go on drawing each frame under a page that covers this one.
    const sight = new IntersectionObserver(entries => {
      isSeen.current = entries.at(-1)!.isIntersecting;
      playOrRest();
    });
    sight.observe(container);
    return () => {
      ended = true;
      sight.disconnect();
      animation.current?.destroy();
      animation.current = undefined;
    };
  }, [source, loop]);

  return <View ref={box} style={style} aria-hidden />;
}
