import type { CartKeys, ShoppingCart } from '@/api/records';
import type { CartBodies } from '@/api/v1/CartBodies';
import type { ActionOf } from '@/core/state/Actions';
import { put, read } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { getSelectedCart } from '@/features/payments/state/newerCartSelectors';
import { validateSelectedCart } from '@/features/payments/state/validateSelectedCart';
import { logError } from '@/platform/logError';
import { ShoppingCartCouponTypes } from '../rules/cartKinds';
import { getFilteredRecommendedProducts } from '../rules/getFilteredRecommendedProducts';
import * as routines from '../state/shoppingCartRoutines';
import * as selectors from '../state/shoppingCartSelectors';
import { askForCart, type CartOperation } from './askForCart';

const takeCart = (updatedShoppingCart: ShoppingCart) =>
  put(routines.updateCart.action({ updatedShoppingCart }));

/** The changed cart recommends only what its outlet sells. */
function* changed<Operation extends CartOperation>(operation: Operation, body: CartBodies[Operation]) {
  const cart = yield* askForCart(operation, body);
  if (!cart) return undefined;
  const sold = yield* read(selectors.getOutletProducts(cart.outletId ?? ''));
  return {
    ...cart,
    recommendedProductIds: getFilteredRecommendedProducts(cart.recommendedProductIds, sold) ?? [],
  };
}

function* newCart({ merchantId, venueId, featureId, userId, outletId }: CartKeys) {
  const preselectedPaymentMethodId = yield* read(selectors.getPreselectedPaymentMethodId);
  return yield* askForCart('create', {
    merchantId,
    venueId,
    featureId,
    userId,
    outletId,
    preselectedPaymentMethodId,
  });
}

function* createCart({ payload }: ActionOf<typeof routines.createCart.type>) {
  const shoppingCart = yield* newCart(payload);
  if (shoppingCart) yield* put(routines.createCartSuccess.action({ shoppingCart }));
  return shoppingCart;
}

function* createOrSelectCart({ payload }: ActionOf<typeof routines.createOrSelectCart.type>) {
  try {
    const keys = {
      ...payload,
      merchantId: payload.merchantId || (yield* read(selectors.getMerchantId)),
      userId: yield* read(selectors.getUserId),
      outletId: payload.outletId ?? '',
    };
    const cart =
      (yield* read(selectors.getCartByIds(keys))) ?? (yield* createCart(routines.createCart.action(keys)));
    if (!cart) throw new Error('The server made no cart.');
    yield* takeCart(cart);
    yield* put(routines.refreshSelectedCart.action());
  } catch (error) {
    logError('Failure in create shopping cart', error);
  }
}

function* refreshSelectedCart() {
  const cart = yield* read(getSelectedCart);
  const couponId = yield* read(selectors.getPreselectedCouponId);
  if (cart && couponId && !cart.coupons?.some(({ selected }) => selected)) {
    const couponType = ShoppingCartCouponTypes.NORMAL_COUPON;
    yield* put(routines.selectCoupon.action({ shoppingCartId: cart.id, couponId, couponType }));
  } else yield* put(validateSelectedCart.action());
}

/** An empty cart for the same place takes over; if none comes, the old one stays. */
function* clearSelectedCart() {
  const old = yield* read(getSelectedCart);
  const cart = old && (yield* newCart(old));
  if (!old || !cart) return;
  yield* put(routines.removeCart.action({ shoppingCartId: old.id }));
  yield* takeCart(cart);
}

function* startAddItem({ payload: { product } }: ActionOf<typeof routines.startAddItemToCart.type>) {
  const cart = yield* read(getSelectedCart);
  if (!cart) return;
  const item = { productId: product.id, productOptionsIds: {}, selectedOptionsItemCountById: {}, count: 1 };
  if (product.optionsList?.length) yield* put(routines.selectProduct.action({ product }));
  else yield* put(routines.addItemToCart.action({ shoppingCartId: cart.id, ...item }));
}

const additionOf = (item: routines.NewItem, shoppingCart: ShoppingCart): CartBodies['addItem'] => ({
  productId: item.productId,
  productOptionsIds: item.productOptionsIds,
  optionsItemCountById: item.selectedOptionsItemCountById,
  count: item.count,
  shoppingCart,
});

/** Each item goes with the answer to the one before it. */
function* addItems({ payload }: ActionOf<typeof routines.addItemsToCart.type>) {
  const selected = yield* read(getSelectedCart);
  if (!selected) return;
  let cart = selected;
  for (const item of payload.items) cart = (yield* changed('addItem', additionOf(item, cart))) ?? cart;
  yield* takeCart(cart);
}

type Trigger = { type: string; payload?: object };

const cartIdOf = ({ payload }: Trigger) =>
  payload && 'shoppingCartId' in payload ? String(payload.shoppingCartId) : undefined;

/** The worker of every single change: of the cart that the action names, or else of the selected one. */
const changeBy = <Operation extends CartOperation, Action extends Trigger>(
  operation: Operation,
  bodyOf: (payload: Action['payload'], shoppingCart: ShoppingCart) => CartBodies[Operation],
) =>
  function* changeCart(action: Action) {
    const id = cartIdOf(action);
    const cart = id === undefined ? yield* read(getSelectedCart) : yield* read(selectors.getCart(id));
    const updated = cart && (yield* changed(operation, bodyOf(action.payload, cart)));
    if (updated) yield* takeCart(updated);
  };

/** For the changes whose fields the server knows by the same names. */
const withCart = <Change extends { shoppingCartId: string }>(
  { shoppingCartId: _id, ...fields }: Change,
  shoppingCart: ShoppingCart,
) => ({ ...fields, shoppingCart });

export const shoppingCartWorkers: Watcher[] = [
  every(routines.createOrSelectCart.type, createOrSelectCart),
  every(routines.refreshSelectedCart.type, refreshSelectedCart),
  every(routines.startAddItemToCart.type, startAddItem),
  every(routines.addItemToCart.type, changeBy('addItem', additionOf)),
  every(routines.addItemsToCart.type, addItems),
  every(
    routines.updateItemInCart.type,
    changeBy('updateItem', ({ selectedOptionsItemCountById, ...change }, cart) =>
      withCart({ ...change, optionsItemCountById: selectedOptionsItemCountById }, cart),
    ),
  ),
  every(routines.removeItemFromCart.type, changeBy('removeItem', withCart)),
  every(routines.selectCoupon.type, changeBy('selectCoupon', withCart)),
  every(routines.selectDeliveryTimeOption.type, changeBy('selectDeliveryTimeOption', withCart)),
  every(routines.selectDeliveryTypeOption.type, changeBy('selectDeliveryTypeOption', withCart)),
  every(routines.selectPickupTypeOption.type, changeBy('selectPickupTypeOption', withCart)),
  every(routines.selectOutlet.type, changeBy('selectOutlet', withCart)),
  every(
    routines.selectSeat.type,
    changeBy('selectSeat', ({ levelValues }, shoppingCart) => ({ seat: { levelValues }, shoppingCart })),
  ),
  every(
    routines.selectPaymentMethod.type,
    changeBy('selectPaymentMethod', ({ paymentMethod }, shoppingCart) => ({ paymentMethod, shoppingCart })),
  ),
  every(routines.clearSelectedCart.type, clearSelectedCart),
  every(
    validateSelectedCart.type,
    changeBy('validate', (_, cart) => cart),
  ),
];
