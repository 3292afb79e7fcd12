import { lazy, Suspense } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { themeTables } from '@brands/shared/themeTables';
import { AlertHost } from '@/platform/alert/AlertHost';
import { ToastHost } from '@/platform/toast/ToastHost';
import { ThemeManager } from '@/theme/ThemeManager';

const pages = {
  kit: lazy(() => import('./KitGallery')),
  platform: lazy(() => import('./PlatformGallery')),
};

/** Pages for trying the parts of the app by themselves: `#gallery/kit/Moravel`, `#gallery/platform`. */
export default function Gallery({ address }: { address: string }) {
  const [, name, brand] = address.split('/');
  if (brand && themeTables[brand]) {
    ThemeManager.init({ tables: { ...themeTables }, defaultTheme: 'Generic', appTheme: brand });
  }
  const Page = pages[name === 'kit' ? 'kit' : 'platform'];
  return (
    <SafeAreaProvider>
      <Suspense fallback={null}>
        <Page />
      </Suspense>
      <AlertHost />
      <ToastHost />
    </SafeAreaProvider>
  );
}
