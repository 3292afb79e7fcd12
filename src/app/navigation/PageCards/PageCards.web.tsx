/*
 * Draws the pages as layers that lie over each other, in the order of the stack. `settled`
 * remembers the pages as they last came to rest; comparing it with `pages` tells whether the top
 * page is new and has to move in. A timer as long as the animation then updates `settled` and
 * reports the rest. A page from `comingPage` is mounted hidden beside them.
 */
import { Activity, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { titleOf } from '@/core/navigation/titleOf';
import { usePageFocus } from '@/platform/pageFocus/pageFocus';
import { useWatched } from '@/platform/watched';
import { comingPage } from '../routeStack';
import type { PageCardsProps } from './contract';

const TRANSITION = 200;

/**
 * Only the start is given, so the animation ends at the card's own style.
 */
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
  // From A to A, B it is true, as B was not there at the last rest. From A, B back to A it is
  // false, and A shows at once.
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
  // The same entry keeps its key when it joins `pages`, so its card is shown rather than mounted
  // anew.
  const cards = coming && !pages.includes(coming) ? [...pages, coming] : pages;

  return cards.map(page => {
    const below = page !== top;
    // From A, B to A, B, C, page B stays in sight while C moves over it, and A is covered. Once
    // settled, `opens` is false and B is covered too.
    const covered = below && !(opens && page.key === settled.at(-1)!.key);
    const transition = !below && opens && transitions[page.route.sceneConfig ?? 'fade'];
    return (
      <Activity key={page.key} mode={pages.includes(page) ? 'visible' : 'hidden'}>
        <Card
          route={page.route}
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
        </Card>
      </Activity>
    );
  });
}

function Card({ route, ...props }: ViewProps & { route: RouteRecord }) {
  // The route table knows no name for an event's or a venue's page: its heading tells it.
  const name = route.navTitleKey === 'pageTitle_MainPage' ? route.navTitle : titleOf(route);
  const ref = usePageFocus(Boolean(props['aria-hidden']), name);
  return <View ref={ref} role="main" tabIndex={-1} {...props} />;
}

/**
 * `below` keeps taps from a page that is still in sight during a transition. The outline has no
 * width because a card can take the focus, and the browser would draw a ring around it.
 */
const styles = StyleSheet.create({
  card: { ...StyleSheet.absoluteFill, overflow: 'hidden', outlineStyle: 'solid', outlineWidth: 0 },
  below: { pointerEvents: 'none' },
  covered: { display: 'none' },
});
