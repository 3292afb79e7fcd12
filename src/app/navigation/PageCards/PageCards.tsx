/*
 * Draws the page stack with the navigation library's stack navigator. Each new `pages` is sent to
 * the library as a complete state of keys, and the library asks back for the content of a key,
 * which is looked up in `drawn`. That map also holds pages that have left `pages` but are still
 * moving out. `onSettled` is called by the library's transition end or by a timer, so it can come
 * twice for one change.
 */
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  NavigationIndependentTree,
} from '@react-navigation/native';
import {
  CardStyleInterpolators,
  createStackNavigator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import type { StackEntry } from '../routeStack';
import type { PageCardsProps } from './contract';

type Pages = { Page: undefined };

const Stack = createStackNavigator<Pages>();

const transitions: Record<NonNullable<RouteRecord['sceneConfig']>, StackNavigationOptions> = {
  fade: { cardStyleInterpolator: CardStyleInterpolators.forFadeFromCenter },
  floatFromRight: { cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS },
};

/** By then every transition is over, also one whose end was not reported. */
const TRANSITION_TIMEOUT = 600;

/**
 * The last page is the active one: three pages give index 2.
 */
const stateOf = (pages: StackEntry[]) => ({
  index: pages.length - 1,
  routes: pages.map(({ key }) => ({ key, name: 'Page' as const })),
});

/** The navigation library only knows the pages' keys, their order and the transitions. */
export function PageCards({ pages, animated, background, renderPage, onSettled }: PageCardsProps) {
  const [container] = useState(() => createNavigationContainerRef<Pages>());
  // The first pages reach the library as its initial state, so the effect doesn't dispatch them
  // again.
  const [first] = useState(pages);
  // With those that are still on their way out.
  const drawn = useRef(new Map<string, StackEntry>());
  // Filled while rendering, before the effect tells the library of new keys, so a page is found as
  // soon as its key is drawn.
  pages.forEach(page => drawn.current.set(page.key, page));

  const settle = () => {
    drawn.current = new Map(pages.map(page => [page.key, page]));
    onSettled();
  };
  // The timer and the listener go through this ref, so they use the `pages` and `onSettled` of the
  // latest render.
  const settled = useRef(settle);
  settled.current = settle;

  useEffect(() => {
    if (pages !== first) container.dispatch(CommonActions.reset(stateOf(pages)));
    // Without a transition the pages still settle through the timer, just with no delay. A newer
    // change clears the timer of the one before.
    const timer = setTimeout(() => settled.current(), animated && pages !== first ? TRANSITION_TIMEOUT : 0);
    return () => clearTimeout(timer);
  }, [pages, animated, first, container]);

  return (
    <NavigationIndependentTree>
      <NavigationContainer ref={container} documentTitle={{ enabled: false }} initialState={stateOf(first)}>
        <Stack.Navigator
          screenListeners={{ transitionEnd: () => settled.current() }}
          screenOptions={({ route }) => ({
            ...transitions[drawn.current.get(route.key)?.route.sceneConfig ?? 'fade'],
            headerShown: false,
            // Going back has rules of its own, which a swipe would get round.
            gestureEnabled: false,
            animation: animated ? undefined : 'none',
            cardStyle: { flex: 1, overflow: 'hidden', backgroundColor: background },
          })}
        >
          <Stack.Screen name="Page">
            {({ route }) => {
              const page = drawn.current.get(route.key);
              return page ? renderPage(page) : null;
            }}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  );
}
