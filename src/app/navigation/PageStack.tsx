import { memo, useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import type { Navigator } from '@/core/navigation/Navigator';
import { PageInFront } from '@/core/navigation/PageInFront';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { PageCards } from './PageCards/PageCards';
import { stackOperations, type StackEntry } from './routeStack';

type Props = {
  firstRoute: RouteRecord;
  /** Behind every page. */
  background?: ColorValue;
  renderPage: (route: RouteRecord, navigator: Navigator) => ReactNode;
  /** May send a push elsewhere. */
  beforePush?: (route: RouteRecord) => RouteRecord;
  /** The route is about to get the focus: the transition has not begun. */
  onWillFocus?: (route: RouteRecord) => void;
  /** The route has the focus: the transition is over. */
  onDidFocus?: (route: RouteRecord) => void;
  onNavigator?: (navigator: Navigator) => void;
};

/** A move of the stack doesn't draw the pages under the top one again. They still follow the store. */
const Resting = memo(
  ({ children }: { covered: boolean; children: ReactNode }) => children,
  (_, { covered }) => covered,
);

/**
 * The stack of pages. Routes are plain records that may hold functions and are changed in place, so they
 * stay here as they are; how they follow each other on the screen is for `PageCards`.
 */
export function PageStack(props: Props) {
  const latest = useRef(props);
  latest.current = props;
  const [first] = useState(() => stackOperations.resetTo([], props.firstRoute));
  const [shown, show] = useState({ pages: first, animated: true });
  const stack = useRef<StackEntry[]>(first);
  const announced = useRef<string | null>(null);

  const { navigator, announceFocus } = useMemo(() => {
    const top = () => stack.current[stack.current.length - 1]!;

    const announceFocus = () => {
      const { key, route } = top();
      if (announced.current === key) return;
      announced.current = key;
      latest.current.onDidFocus?.(route);
    };

    const change = (next: StackEntry[], { animated = true } = {}) => {
      if (next === stack.current || next.length === 0) return;
      const before = top().key;
      stack.current = next;
      if (top().key !== before) {
        announced.current = null;
        latest.current.onWillFocus?.(top().route);
      }
      // `onWillFocus` may have moved on already.
      if (stack.current === next) show({ pages: next, animated });
    };

    const { popToRoute, popN, push, replace, replacePreviousAndPop, resetTo } = stackOperations;
    const back = (route: RouteRecord) => change(popToRoute(stack.current, route));
    const navigator: Navigator = {
      push: route => change(push(stack.current, latest.current.beforePush?.(route) ?? route)),
      pop: () => change(popN(stack.current, 1)),
      popN: count => change(popN(stack.current, count)),
      popToRoute: back,
      jumpTo: back,
      replace: route => change(replace(stack.current, route)),
      resetTo: route => change(resetTo(stack.current, route)),
      replacePreviousAndPop: route => change(replacePreviousAndPop(stack.current, route)),
      immediatelyResetRouteStack: next =>
        change(stackOperations.immediatelyResetRouteStack(stack.current, next), { animated: false }),
      getCurrentRoutes: () => stack.current.map(({ route }) => route),
    };
    return { navigator, announceFocus };
  }, []);

  useEffect(() => {
    latest.current.onNavigator?.(navigator);
    if (stack.current === first) latest.current.onWillFocus?.(first[0]!.route);
  }, [navigator, first]);

  return (
    <PageCards
      {...shown}
      background={props.background}
      renderPage={({ key, route }) => {
        const inFront = key === shown.pages.at(-1)!.key;
        return (
          <PageInFront value={inFront}>
            <Resting covered={!inFront}>{props.renderPage(route, navigator)}</Resting>
          </PageInFront>
        );
      }}
      onSettled={announceFocus}
    />
  );
}
