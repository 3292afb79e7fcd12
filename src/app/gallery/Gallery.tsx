/*
 * Picks the page from the address and mounts the hosts for card payments, alerts and toasts after
 * it, so that both pages can raise them.
 */
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AlertHost } from '@/ui/system/AlertHost';
import { CardPaymentHost } from '@/ui/system/CardPaymentHost';
import { ToastHost } from '@/ui/system/ToastHost';
import { KitGallery } from './KitGallery';
import { PlatformGallery } from './PlatformGallery';

/** Pages for trying the parts of the app by themselves: `#gallery/kit/Moravel`, `#gallery/platform`. */
export function Gallery({ address }: { address: string }) {
  // '#gallery/kit/Moravel' splits into '#gallery', 'kit' and 'Moravel', and the second is taken.
  const [, name] = address.split('/');
  // Any name but 'kit', or none, leads to the platform page.
  return (
    <SafeAreaProvider>
      {name === 'kit' ? <KitGallery /> : <PlatformGallery />}
      <CardPaymentHost />
      <AlertHost />
      <ToastHost />
    </SafeAreaProvider>
  );
}
