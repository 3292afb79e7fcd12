/**
 * All that the launch doesn't need: the pages, the menu, and the bars and windows that only pages bring up. It is one
 * script, since the bundler has browsers fetch first of all whatever two later scripts share.
 */
export { MinimizedCart } from '@/features/cart/components/MinimizedCart';
export { ProductOptionsModal } from '@/features/cart/components/ProductOptionsModal';
export { MinimizedOrderStatus } from '@/features/orders/components/bar/MinimizedOrderStatus';
export { CardPaymentHost } from '@/ui/system/CardPaymentHost';
export { Page } from '../navigation/Page';
export { DrawerContent } from '../shell/drawer/DrawerContent';

/** The bundler leaves it out of guests' builds, which an import would not let it do. */
export const gallery: typeof import('../gallery/Gallery') | null =
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  process.env.EXPO_PUBLIC_GALLERY === '1' ? require('../gallery/Gallery') : null;
