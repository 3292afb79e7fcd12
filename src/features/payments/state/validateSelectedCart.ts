import type { Made } from '@/core/state/Actions';
import { createRoutine } from '@/core/state/createType';

/** Has the server check its cart anew. It lies here because that cart offers the guest's methods, new ones too. */
export const validateSelectedCart = createRoutine('SHOPPING_CART/VALIDATE_SELECTED_CART');

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof validateSelectedCart.action> {}
}
