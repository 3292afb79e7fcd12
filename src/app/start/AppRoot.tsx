import { Suspense, use, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { AppStore } from '@/core/state/hooks';
import { PushNotificationProcessor } from '@/features/notifications/components/PushNotificationProcessor';
import type { PushNotificationService } from '@/features/notifications/service/PushNotificationService';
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

type AppRootProps = { store: AppStore; fonts: Fonts; pushes: PushNotificationService };

export function AppRoot({ store, fonts, pushes }: AppRootProps) {
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <Suspense fallback={null}>
          <AfterFonts fonts={fonts}>
            <ReferrerGate>
              <TavleroApp />
              <SystemListeners />
              <BackgroundUpdater />
              <PushNotificationProcessor service={pushes} />
            </ReferrerGate>
          </AfterFonts>
        </Suspense>
        <Later piece="CardPaymentHost" />
        <AlertHost />
        <ToastHost />
      </SafeAreaProvider>
    </Provider>
  );
}
