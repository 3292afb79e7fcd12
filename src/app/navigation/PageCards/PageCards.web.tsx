import { Activity, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { titleOf } from '@/core/navigation/titleOf';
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

/** Of events and venues the route table knows no name, but their pages begin with it. */
const isNamedByHeading = ({ navTitle, navTitleKey }: RouteRecord) =>
  !navTitle && (!navTitleKey || navTitleKey === 'pageTitle_MainPage');

/**
 * Guests who go by keys or by ear come along to a new page, which tells its name, and back to where they left the one
 * below.
 */
function Card({ route, ...props }: ViewProps & { route: RouteRecord }) {
  const below = props['aria-hidden'];
  const card = useRef<View>(null);
  const left = useRef<HTMLElement | null>(null);

  const takeFocus = useEffectEvent(() => {
    const page = card.current as unknown as HTMLElement;
    const heading = isNamedByHeading(route) && page.querySelector('h1')?.textContent;
    page.ariaLabel = heading || titleOf(route) || null;
    // A field of the page may have it already, and the place that was left may have gone.
    for (const place of [left.current, page])
      if (!page.contains(document.activeElement)) place?.focus({ preventScroll: true });
  });
  useEffect(() => {
    if (below) left.current = document.activeElement as HTMLElement;
    else takeFocus();
  }, [below]);

  return <View ref={card} role="main" tabIndex={-1} {...props} />;
}

const styles = StyleSheet.create({
  card: { ...StyleSheet.absoluteFill, overflow: 'hidden', outlineStyle: 'solid', outlineWidth: 0 },
  below: { pointerEvents: 'none' },
  covered: { display: 'none' },
});
