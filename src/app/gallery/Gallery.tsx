import { lazy, Suspense } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AlertHost } from '@/ui/system/AlertHost';
import { CardPaymentHost } from '@/ui/system/CardPaymentHost';
import { ToastHost } from '@/ui/system/ToastHost';

const pages = {
  kit: lazy(() => import('./KitGallery')),
  platform: lazy(() => import('./PlatformGallery')),
};

/** Pages for trying the parts of the app by themselves: `#gallery/kit/Moravel`, `#gallery/platform`. */
export default function Gallery({ address }: { address: string }) {
  const [, name] = address.split('/');
  const Page = pages[name === 'kit' ? 'kit' : 'platform'];
  return (
    <SafeAreaProvider>
      <Suspense fallback={null}>
        <Page />
      </Suspense>
      <CardPaymentHost />
      <AlertHost />
      <ToastHost />
    </SafeAreaProvider>
  );
}
