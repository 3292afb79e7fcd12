import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import type { FirstGenerationSlice } from '@/core/state/slice';
import { bindingHandlers } from './cartBinding';
import { cardHandlers } from './cartCards';
import { newCart, type CartFields } from './CartFields';
import { lineHandlers } from './cartLines';
import { promoCodeHandlers } from './cartPromoCode';
import { syncHandlers } from './cartSync';

/** The cart that the guest fills and submits. */
export const cartReducer: FirstGenerationSlice<CartFields> = {
  initial: newCart,
  handlers: {
    ...lineHandlers,
    ...bindingHandlers,
    ...promoCodeHandlers,
    ...cardHandlers,
    ...syncHandlers,
    [actionTypes.RELOAD_APP]: cart => reloadAppHelper(cart, newCart()),
  },
};
