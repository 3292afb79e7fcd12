import { Activity, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useWatched } from '@/platform/watched';
import { comingPage } from '../routeStack';
import type { PageCardsProps } from './contract';

const TRANSITION = 200;

const opening = (from: ViewStyle) =>
  ({ animationKeyframes: { from }, animationDuration: `${TRANSITION}ms` }) as ViewStyle;

const transitions = StyleSheet.create({
  fade: opening({ opacity: 0 }),
  floatFromRight: opening({ transform: 'translateX(100%)' }),
});

/**
 * Plain layers. A new page moves over the last one, going back shows at once. The library that phones use
 * would be a fifth of the first script here.
 */
export function PageCards({ pages, animated, background, renderPage, onSettled }: PageCardsProps) {
  const [settled, setSettled] = useState(pages);
  const top = pages.at(-1)!;
  const opens = animated && settled.every(({ key }) => key !== top.key);

  const settle = useEffectEvent(() => {
    setSettled(pages);
    onSettled();
  });
  useEffect(() => {
    const timer = setTimeout(() => settle(), opens ? TRANSITION : 0);
    return () => clearTimeout(timer);
  }, [pages, opens]);

  const coming = useWatched(comingPage);
  const cards = coming && !pages.includes(coming) ? [...pages, coming] : pages;

  return cards.map(page => {
    const below = page !== top;
    const covered = below && !(opens && page.key === settled.at(-1)!.key);
    const transition = !below && opens && transitions[page.route.sceneConfig ?? 'fade'];
    return (
      <Activity key={page.key} mode={pages.includes(page) ? 'visible' : 'hidden'}>
        <View
          aria-hidden={below}
          style={[
            styles.card,
            { backgroundColor: background },
            below && styles.below,
            covered && styles.covered,
            transition,
          ]}
        >
          {renderPage(page)}
        </View>
      </Activity>
    );
  });
}

const styles = StyleSheet.create({
  card: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  below: { pointerEvents: 'none' },
  covered: { display: 'none' },
});
