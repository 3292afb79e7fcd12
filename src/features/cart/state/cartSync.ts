import { fromJS, List } from 'immutable';
import { actionTypes } from '@/core/state/actionTypes';
import { setFields } from '@/core/state/maps/setFields';
import type { Handlers } from '@/core/state/slice';
import type { SyncedCart } from '../cartCopy/SyncedCart';
import { acceptCard, selectCard } from './cartCards';
import { firstRestrictions, restrictionsOf, type Cart, type ProductsCounter } from './CartFields';

/** The database keeps no empty values: whatever a copy lacks is empty. */
function takeOver(cart: Cart, copy: Partial<SyncedCart>): Cart {
  const next = setFields(cart, {
    userCartSummary: typeof copy.summary === 'number' ? copy.summary : 0,
    totalItemsCount: copy.totalItemsCount || 0,
    userCartProducts: List(copy.products ?? []),
    restrictions: copy.restrictions ? restrictionsOf(copy.restrictions) : firstRestrictions(),
    deliveryTimeId: copy.deliveryTimeId || null,
    promoCode: copy.promoCode || null,
    promoCodeDiscount: copy.promoCodeDiscount || null,
    ...(!copy.promoCode && cart.get('waitingDiscount')),
    productsCounter: fromJS(copy.productsCounter ?? {}) as ProductsCounter,
    syncVersion: copy.syncVersion ?? null,
    syncByUser: false,
    filledHere: false,
  });
  return takeCard(next, copy);
}

/** The copy's card, while the guest still has it; else the selected one stays, else one is chosen. */
function takeCard(cart: Cart, copy: Partial<SyncedCart>): Cart {
  const cards = cart.get('creditCards');
  const copied = cards.find(({ id }) => id === copy.selectedCreditCard?.id);
  const selected = cart.get('selectedCreditCard');
  if (copied) return selectCard(cart, copied);
  if (!selected.isEmpty()) return acceptCard(cart, copy.restrictions?.disabledPaymentMethods);
  return acceptCard(cart, cart.get('restrictions').get('disabledPaymentMethods'));
}

export const syncHandlers: Handlers<Cart> = {
  [actionTypes.SYNCHRONIOZE_CART]: (cart, { data }) => takeOver(cart, data ?? {}),
  [actionTypes.SET_SYNC_VERSION]: (cart, { version }) =>
    setFields(cart, { syncVersion: version, syncByUser: true }),
};
