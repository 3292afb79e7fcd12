import { lazy, Suspense, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { themeTables } from '@brands/shared/themeTables';
import { uiConfigs } from '@brands/uiConfigs';
import { config } from '@/core/config/config';
import type { UiConfig } from '@/core/config/UiConfig';
import { AlertHost } from '@/ui/system/AlertHost';
import { CardPaymentHost } from '@/ui/system/CardPaymentHost';
import { ToastHost } from '@/ui/system/ToastHost';
import { loadFonts } from '@/theme/fonts';
import { ThemeManager } from '@/theme/ThemeManager';

const pages = {
  kit: lazy(() => import('./KitGallery')),
  platform: lazy(() => import('./PlatformGallery')),
};

/** Pages for trying the parts of the app by themselves: `#gallery/kit/Moravel`, `#gallery/platform`. */
export default function Gallery({ address }: { address: string }) {
  const [, name, brand] = address.split('/');
  useState(() => brand && wear(brand));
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

/** Another brand's look than the build's. */
function wear(brand: string) {
  if (!themeTables[brand]) return;
  ThemeManager.init({ tables: { ...themeTables }, defaultTheme: 'Generic', appTheme: brand });
  config.UI_CONFIG = uiConfigs[brand] as UiConfig;
  void loadFonts();
}
