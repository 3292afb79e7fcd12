import { Suspense, use, type ReactNode } from 'react';
import { Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { AppStore } from '@/core/state/hooks';
import { PushNotificationProcessor } from '@/features/notifications/components/PushNotificationProcessor';
import type { PushNotificationService } from '@/features/notifications/service/PushNotificationService';
import { windowSize } from '@/platform/windowSize/windowSize';
import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { WindowsInTurn } from '@/ui/modals/WindowsInTurn';
import { AlertHost } from '@/ui/system/AlertHost';
import { ToastHost } from '@/ui/system/ToastHost';
import { Later } from '../secondScript/Later';
import { BackgroundUpdater } from '../shell/listeners/BackgroundUpdater';
import { ReferrerGate } from '../shell/listeners/ReferrerGate';
import { SystemListeners } from '../shell/listeners/SystemListeners';
import { TavleroApp } from '../shell/TavleroApp';

type Fonts = Promise<void> | null;

function AfterFonts({ fonts, children }: { fonts: Fonts; children: ReactNode }) {
  if (fonts) use(fonts);
  return children;
}

/** Without them nothing is drawn until a browser has measured its insets, which the launch picture has no use for. */
function firstMetrics() {
  if (Platform.OS !== 'web') return null;
  const { width, height } = windowSize.get();
  return { frame: { x: 0, y: 0, width, height }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
}

type AppRootProps = { store: AppStore; fonts: Fonts; pushes: PushNotificationService };

export function AppRoot({ store, fonts, pushes }: AppRootProps) {
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={firstMetrics()}>
        <WindowsInTurn>
          <Suspense fallback={null}>
            <AfterFonts fonts={fonts}>
              <ReferrerGate>
                <TavleroApp />
                <ErrorBoundary place="SystemListeners">
                  <SystemListeners />
                </ErrorBoundary>
                <ErrorBoundary place="BackgroundUpdater">
                  <BackgroundUpdater />
                </ErrorBoundary>
                <ErrorBoundary place="PushNotificationProcessor">
                  <PushNotificationProcessor service={pushes} />
                </ErrorBoundary>
              </ReferrerGate>
            </AfterFonts>
          </Suspense>
          <Later piece="CardPaymentHost" />
        </WindowsInTurn>
        <AlertHost />
        <ToastHost />
      </SafeAreaProvider>
    </Provider>
  );
}
