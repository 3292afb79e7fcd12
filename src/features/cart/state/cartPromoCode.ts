import { HttpError } from '@/core/requests/HttpError';
import { actionTypes } from '@/core/state/actionTypes';
import { setFields } from '@/core/state/maps/setFields';
import type { Handlers } from '@/core/state/slice';
import type { getPromoCode } from './cartActions';
import type { Cart } from './CartFields';

const refused = (cart: Cart) =>
  setFields(cart, {
    promoCode: null,
    promoCodeDiscount: { error: true },
    promoCodeLoading: false,
  });

/** Nobody has said anything of the typed code. What is there stays, but for the refusal of an earlier one. */
const unanswered = (cart: Cart) =>
  setFields(cart, {
    promoCodeDiscount: cart.get('promoCodeDiscount')?.error ? null : cart.get('promoCodeDiscount'),
    promoCodeLoading: false,
  });

/** Some platforms answer so for a code that they don't know. Any other failure says nothing of the code. */
export const isCodeRefused = (status?: number) => status === 400 || status === 404;

/** The cart's discount stays with it from now on. One that waits behind it still does. */
export const tieDiscount = (cart: Cart) =>
  cart.get('waitingDiscount')?.promoCode === cart.get('promoCode') ? cart.set('waitingDiscount', null) : cart;

type Asked = ReturnType<typeof getPromoCode>;

/** The guest may be at another place by now, with another cart. */
const here =
  <Action extends Pick<Asked, 'eventId' | 'selectors'>>(handler: (cart: Cart, action: Action) => Cart) =>
  (cart: Cart, action: Action) => {
    const { payload } = action.selectors;
    return payload && payload.getSelectedEntityId !== action.eventId
      ? cart.set('promoCodeLoading', false)
      : handler(cart, action);
  };

export const promoCodeHandlers: Handlers<Cart> = {
  [actionTypes.GET_PROMO_CODE_REQUEST]: cart => cart.set('promoCodeLoading', true),
  [actionTypes.GET_PROMO_CODE_SUCCESS]: here((cart, { promoCode, serverResponse }) => {
    if (!serverResponse) return unanswered(cart);
    // The server answers 200 for a refused code; only the missing `code` tells.
    if (!serverResponse.code) return refused(cart);
    return setFields(cart, {
      promoCode,
      promoCodeDiscount: { ...serverResponse, isPromoCode: true },
      promoCodeLoading: false,
    });
  }),
  [actionTypes.GET_PROMO_CODE_FAILURE]: here((cart, { error }) =>
    error instanceof HttpError && isCodeRefused(error.response.status) ? refused(cart) : unanswered(cart),
  ),
  [actionTypes.SET_PROMO_CODE_DISCOUNT]: (cart, { promoCode, promoCodeDiscount, waits }) => {
    const discount = { promoCode, promoCodeDiscount };
    const isFree = promoCode && (waits || cart.get('userCartProducts').isEmpty());
    return setFields(isFree ? cart.set('waitingDiscount', discount) : tieDiscount(cart), discount);
  },
  [actionTypes.REMOVE_PROMO_CODE]: cart => {
    const next = tieDiscount(cart);
    return setFields(next, { promoCode: null, promoCodeDiscount: null, ...next.get('waitingDiscount') });
  },
};
