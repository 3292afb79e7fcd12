import { Fragment, useMemo } from 'react';
import { View } from 'react-native';
import { isOnTop } from '@/core/navigation/isOnTop';
import { ScreenContext, type ScreenProps } from '@/core/navigation/Navigator';
import { titleOf } from '@/core/navigation/titleOf';
import { selectPageBlockerShadowVisible } from '@/core/navigation/uiReducer';
import { useAppSelector } from '@/core/state/hooks';
import { PushNotificationRedirect } from '@/features/notifications/components/PushNotificationRedirect';
import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { ClearArea } from '@/ui/layout/ClearArea';
import { AppToolbar } from '@/ui/toolbar/AppToolbar';
import { takesLinks } from '../navigation/closedPages';
import { RouteRenderer } from '../navigation/RouteRenderer';
import { Later } from '../secondScript/Later';
import { PageBlockerShadow } from './overlays/PageBlockerShadow';
import { UnsignedBar } from './overlays/UnsignedBar';

const scene = { flex: 1, overflow: 'hidden' } as const;

/** One page with its app bar and what lies over every page. */
export function Scene(props: ScreenProps) {
  const { route, navigator, openDrawer, closeDrawer } = props;
  // The same as long as the page is: else each move of the stack would draw all that reads it.
  const screen = useMemo(
    () => ({ route, navigator, openDrawer, closeDrawer }),
    [route, navigator, openDrawer, closeDrawer],
  );
  const blocked = useAppSelector(selectPageBlockerShadowVisible) && isOnTop(props);
  // The launch picture goes on from the system's, which fills the screen.
  const Area = route.title === 'LoadingPage' ? Fragment : ClearArea;

  return (
    <ScreenContext.Provider value={screen}>
      <View style={scene}>
        <Area>
          {route.defaultToolbar && (
            <ErrorBoundary place="AppToolbar" retryWith={route}>
              <AppToolbar {...props} title={titleOf(route)} />
            </ErrorBoundary>
          )}
          <RouteRenderer {...props} />
          <Later piece="MinimizedCart" />
          <Later piece="MinimizedOrderStatus" />
          <ErrorBoundary place="UnsignedBar">
            <UnsignedBar route={route} navigator={navigator} />
          </ErrorBoundary>
        </Area>
        <ErrorBoundary place="PushNotificationRedirect">
          <PushNotificationRedirect navigator={navigator} takesLinks={takesLinks} />
        </ErrorBoundary>
        <PageBlockerShadow visible={blocked} />
      </View>
    </ScreenContext.Provider>
  );
}
