import type { CartItem, CartKeys, PaymentMethod, ProductRecord, ShoppingCart } from '@/api/records';
import type { Made } from '@/core/state/Actions';
import { createRoutine, createRoutineWithPayload } from '@/core/state/createType';
import type { ShoppingCartCouponType } from '../rules/cartKinds';

type OfCart = { shoppingCartId: string };
/** The ids of the chosen options, by their group. */
type Options = Record<string, string[]>;
type OptionCounts = { selectedOptionsItemCountById: Record<string, number> };
export type NewItem = OptionCounts & { productId: string; productOptionsIds: Options; count: number };
type ChangedItem = OptionCounts & { itemId: string; selectedProductOptionsByIds: Options };

/** In two steps, so that the payload is named and the type inferred. */
const carrying =
  <Payload>() =>
  <Type extends string>(type: Type) =>
    createRoutineWithPayload<Payload, Type>(type);

export const createOrSelectCart = carrying<
  Pick<CartKeys, 'venueId' | 'featureId'> & { merchantId?: string; outletId?: string }
>()('SHOPPING_CART/CREATE_OR_SELECT_CART');
export const createCart = carrying<CartKeys>()('SHOPPING_CART/CREATE_CART');
export const refreshSelectedCart = createRoutine('SHOPPING_CART/REFRESH_SELECTED_CART');
export const selectCartSuccess = carrying<{ shoppingCart: ShoppingCart }>()(
  'SHOPPING_CART/SELECT_CART/SUCCESS',
);
export const createCartSuccess = carrying<{ shoppingCart: ShoppingCart }>()(
  'SHOPPING_CART/CREATE_CART/SUCCESS',
);
export const updateCart = carrying<{ updatedShoppingCart: ShoppingCart }>()('SHOPPING_CART/UPDATE_CART');
export const removeCart = carrying<OfCart>()('SHOPPING_CART/REMOVE_CART');
export const clearSelectedCart = createRoutine('SHOPPING_CART/CLEAR_SELECTED_CART');

export const startAddItemToCart = carrying<{ product: ProductRecord }>()(
  'SHOPPING_CART/START_ADD_ITEM_TO_CART',
);
export const addItemToCart = carrying<OfCart & NewItem>()('SHOPPING_CART/ADD_ITEM_TO_CART');
export const addItemsToCart = carrying<{ items: NewItem[] }>()('SHOPPING_CART/ADD_ITEMS_TO_CART');
export const updateItemInCart = carrying<OfCart & ChangedItem>()('SHOPPING_CART/UPDATE_ITEM_IN_CART');
export const removeItemFromCart = carrying<OfCart & { itemId: string }>()(
  'SHOPPING_CART/REMOVE_ITEM_FROM_CART',
);

export const selectProduct = carrying<{ product: ProductRecord }>()('SHOPPING_CART/SELECT_PRODUCT');
export const editItem = carrying<{ product: ProductRecord; item: CartItem }>()('SHOPPING_CART/MODIFY_ITEM');
export const clearSelectedProduct = createRoutine('SHOPPING_CART/CLEAR_SELECTED_PRODUCT');
export const showAddItemToCart = carrying<{
  mainProduct: ProductRecord;
  recommendedProducts: ProductRecord[];
}>()('SHOPPING_CART/SHOW_ADD_ITEM_TO_CART');
export const closeAddItemToCart = createRoutine('SHOPPING_CART/CLOSE_ADD_ITEM_TO_CART');

export const selectCoupon = carrying<OfCart & { couponId: string; couponType: ShoppingCartCouponType }>()(
  'SHOPPING_CART/SELECT_COUPON',
);
export const selectDeliveryTimeOption = carrying<
  OfCart & { deliveryTimeOptionId: string; deliveryTimeSlotId?: string }
>()('SHOPPING_CART/SELECT_DELIVERY_TIME_OPTION');
export const selectDeliveryTypeOption = carrying<OfCart & { deliveryTypeOptionId: string }>()(
  'SHOPPING_CART/SELECT_DELIVERY_TYPE_OPTION',
);
export const selectPickupTypeOption = carrying<OfCart & { pickupTypeOptionId: string }>()(
  'SHOPPING_CART/SELECT_PICKUP_TYPE_OPTION',
);
export const selectOutlet = carrying<OfCart & { outletId: string }>()('SHOPPING_CART/SELECT_OUTLET');
export const selectSeat = carrying<OfCart & { levelValues: string[] }>()('SHOPPING_CART/SELECT_SEAT');
export const selectPaymentMethod = carrying<{ paymentMethod: PaymentMethod }>()(
  'SHOPPING_CART/SELECT_PAYMENT_METHOD',
);
export const setDeliveryFreeText = carrying<{ deliveryFreeText: string }>()(
  'SHOPPING_CART/SET_DELIVERY_FREE_TEXT',
);
export const preselectCoupon = carrying<{ couponId: string | null }>()('COUPONS/PRESELECT_COUPON');

declare module '@/core/state/Actions' {
  interface Actions extends Made<
    | typeof createOrSelectCart.action
    | typeof createCart.action
    | typeof refreshSelectedCart.action
    | typeof selectCartSuccess.action
    | typeof createCartSuccess.action
    | typeof updateCart.action
    | typeof removeCart.action
    | typeof clearSelectedCart.action
    | typeof startAddItemToCart.action
    | typeof addItemToCart.action
    | typeof addItemsToCart.action
    | typeof updateItemInCart.action
    | typeof removeItemFromCart.action
    | typeof selectProduct.action
    | typeof editItem.action
    | typeof clearSelectedProduct.action
    | typeof showAddItemToCart.action
    | typeof closeAddItemToCart.action
    | typeof selectCoupon.action
    | typeof selectDeliveryTimeOption.action
    | typeof selectDeliveryTypeOption.action
    | typeof selectPickupTypeOption.action
    | typeof selectOutlet.action
    | typeof selectSeat.action
    | typeof selectPaymentMethod.action
    | typeof setDeliveryFreeText.action
    | typeof preselectCoupon.action
  > {}
}
