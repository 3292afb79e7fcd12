import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  NavigationIndependentTree,
} from '@react-navigation/native';
import { CardStyleInterpolators, createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { stackOperations, type StackEntry } from './routeStack';

type Pages = { Page: undefined };

const Stack = createStackNavigator<Pages>();

const transitions: Record<NonNullable<RouteRecord['sceneConfig']>, StackNavigationOptions> = {
  fade: { cardStyleInterpolator: CardStyleInterpolators.forFadeFromCenter },
  floatFromRight: { cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS },
};

/** By then every transition is over, also one whose end was not reported. */
const TRANSITION_TIMEOUT = 600;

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

/**
 * The stack of pages. Routes are plain records that may hold functions and are changed in place, so they
 * stay here, by key; the navigation library only knows the keys, their order and the transitions.
 */
export function PageStack(props: Props) {
  const latest = useRef(props);
  latest.current = props;
  const [container] = useState(() => createNavigationContainerRef<Pages>());
  const [first] = useState(() => stackOperations.resetTo([], props.firstRoute));
  const stack = useRef<StackEntry[]>(first);
  const routes = useRef(new Map(first.map(({ key, route }) => [key, route])));
  const announced = useRef<string | null>(null);
  const animated = useRef(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const { navigator, announceFocus } = useMemo(() => {
    const top = () => stack.current[stack.current.length - 1]!;

    const announceFocus = () => {
      clearTimeout(timer.current);
      const { key, route } = top();
      if (announced.current === key) return;
      announced.current = key;
      for (const known of routes.current.keys()) {
        if (!stack.current.some(entry => entry.key === known)) routes.current.delete(known);
      }
      latest.current.onDidFocus?.(route);
    };

    const change = (next: StackEntry[], { animate = true } = {}) => {
      if (next === stack.current || next.length === 0) return;
      const before = top().key;
      stack.current = next;
      next.forEach(({ key, route }) => routes.current.set(key, route));
      animated.current = animate;
      const focusMoves = top().key !== before;
      if (focusMoves) {
        announced.current = null;
        latest.current.onWillFocus?.(top().route);
      }
      // `onWillFocus` may have moved on already; then that move has told the library.
      if (stack.current !== next || !container.isReady()) return;
      container.dispatch(
        CommonActions.reset({
          index: next.length - 1,
          routes: next.map(({ key }) => ({ key, name: 'Page' })),
        }),
      );
      if (!focusMoves) return;
      clearTimeout(timer.current);
      timer.current = setTimeout(announceFocus, animate ? TRANSITION_TIMEOUT : 0);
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
        change(stackOperations.immediatelyResetRouteStack(stack.current, next), { animate: false }),
      getCurrentRoutes: () => stack.current.map(({ route }) => route),
    };
    return { navigator, announceFocus };
  }, [container]);

  useEffect(() => {
    latest.current.onNavigator?.(navigator);
    return () => clearTimeout(timer.current);
  }, [navigator]);

  const onReady = () => {
    // A page may have moved on while it was mounted, before the library could take it.
    if (stack.current !== first) {
      const pages = stack.current.map(({ key }) => ({ key, name: 'Page' }));
      container.dispatch(CommonActions.reset({ index: pages.length - 1, routes: pages }));
    } else {
      latest.current.onWillFocus?.(first[0]!.route);
    }
    announceFocus();
  };

  return (
    <NavigationIndependentTree>
      <NavigationContainer
        ref={container}
        onReady={onReady}
        documentTitle={{ enabled: false }}
        initialState={{ index: 0, routes: first.map(({ key }) => ({ key, name: 'Page' })) }}
      >
        <Stack.Navigator
          screenListeners={{ transitionEnd: announceFocus }}
          screenOptions={({ route }) => ({
            ...transitions[routes.current.get(route.key)?.sceneConfig ?? 'fade'],
            headerShown: false,
            // Going back has rules of its own, which a swipe would get round.
            gestureEnabled: false,
            animation: animated.current ? undefined : 'none',
            cardStyle: { flex: 1, overflow: 'hidden', backgroundColor: props.background },
          })}
        >
          <Stack.Screen name="Page">
            {({ route }) => {
              const record = routes.current.get(route.key);
              return record ? latest.current.renderPage(record, navigator) : null;
            }}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  );
}
