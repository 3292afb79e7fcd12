import { useState } from 'react';
import { Image, StyleSheet, type ImageStyle } from 'react-native';
import { movesAtOnce } from '@/ui/animationDriver';
import { launchTimes } from './launchTimes';

export const MovingImage = Image;

const moving = (animationKeyframes: { from?: ImageStyle; to?: ImageStyle }, delay = 0) =>
  ({
    animationKeyframes,
    animationDuration: `${launchTimes.move}ms`,
    animationDelay: `${delay}ms`,
    animationFillMode: 'both',
  }) as ImageStyle;

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  logoRises: moving({ from: { opacity: 0, transform: 'translateY(50px)' } }, launchTimes.pause),
  logoLeaves: moving({ to: { opacity: 0, transform: 'translateY(-50px)' } }),
  backgroundFades: moving({ to: { opacity: 0 } }, launchTimes.move),
});

/** Browsers move the pictures beside the script, which is busy with the first pages by then. */
export function useLaunchAnimation() {
  const [phase, setPhase] = useState<'waiting' | 'open' | 'closed'>('waiting');
  const rising = !movesAtOnce() && styles.logoRises;
  return {
    open: () => setPhase('open'),
    // Gone at once, the picture would leave an empty page until the first one opens.
    close: () => movesAtOnce() || setPhase('closed'),
    logoStyle: { waiting: styles.hidden, open: rising, closed: styles.logoLeaves }[phase],
    backgroundStyle: phase === 'closed' && styles.backgroundFades,
  };
}
