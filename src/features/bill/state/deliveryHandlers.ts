/*
 * Keeps the delivery choices, time slots, address and extra wishes of the cart. Time, place and
 * method share one shape, a list of options and a selection, and change through withChoice. The
 * time slot and address requests get a new request record at each stage, so an earlier answer or
 * error isn't carried along.
 */
import { requestAt, RequestStatus } from '@/core/state/outcomes/requestStatus';
import type { Handlers } from '@/core/state/slice';
import { sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';
import { types } from './billTypes';
import type { CartState } from './CartState';

type Options = CartState['options'];
const { REQUEST, SUCCESS, FAILURE } = RequestStatus;

/**
 * Merges the change into one named choice, so passing only a selection keeps its options.
 */
const withChoice = <Name extends keyof Options>(
  state: CartState,
  name: Name,
  change: Partial<Options[Name]>,
): CartState => ({ ...state, options: { ...state.options, [name]: { ...state.options[name], ...change } } });

export const deliveryHandlers: Handlers<CartState> = {
  [types.SET_DELIVERY_TIME_OPTION_DATA]: (state, { payload: { marketInstance, deliveryType } }) => {
    const options = (marketInstance?.deliveryTimeOptions ?? []).filter(({ acceptedDeliveryTypes }) =>
      acceptedDeliveryTypes?.some(type => sameDeliveryType(type, deliveryType)),
    );
    // An earlier choice survives by id, but the record is taken from the new list, so its other
    // fields are up to date. If it is gone, the default comes next, then the first option, then
    // null.
    const selected =
      options.find(({ id }) => id === state.options.deliveryTime.selected?.id) ??
      options.find(({ defaultItem }) => defaultItem) ??
      options[0] ??
      null;
    return withChoice(state, 'deliveryTime', { options, selected });
  },
  [types.SELECT_DELIVERY_TIME]: (state, { payload }) =>
    withChoice(state, 'deliveryTime', { selected: payload.deliveryTime }),

  [types.GET_TIME_SLOTS.REQUEST]: state => ({
    ...state,
    timeSlots: [],
    timeSlotsRequest: requestAt(REQUEST),
  }),
  [types.GET_TIME_SLOTS.SUCCESS]: (state, { response }) => ({
    ...state,
    timeSlots: response ?? [],
    timeSlotsRequest: requestAt(SUCCESS),
  }),
  [types.GET_TIME_SLOTS.FAILURE]: state => ({
    ...state,
    timeSlots: [],
    timeSlotsRequest: requestAt(FAILURE),
  }),

  // A shop is offered only if it sells every product on the bill. One without a product list
  // passes only while the bill is empty. The selection stays the bill's own shop.
  [types.SET_DELIVERY_PLACE_OPTION_DATA]: (state, { payload: { featureShopsByDelivery: shops } }) =>
    shops
      ? withChoice(state, 'deliveryPlace', {
          options: shops.filter(({ products }) =>
            state.bill.every(line => (products ?? []).includes(line.productId)),
          ),
          selected: state.restrictions.shop,
        })
      : state,
  [types.SELECT_DELIVERY_PLACE]: (state, { payload: { shop } }) => {
    // The unit counters are stored by shop id and must move with the bill: { s: { 20: 1 } }
    // becomes { t: { 20: 1 } }. Otherwise they would still be filed under the shop the bill has
    // left.
    const { [state.restrictions.shop?.id ?? '']: moved, ...others } = state.productCountByShop;
    return {
      ...withChoice(state, 'deliveryPlace', { selected: shop }),
      restrictions: { ...state.restrictions, shop },
      productCountByShop: moved ? { ...others, [shop.id]: moved } : others,
    };
  },

  [types.SET_DELIVERY_METHOD_OPTION_DATA]: (state, { payload }) =>
    withChoice(state, 'deliveryMethod', payload),
  [types.SELECT_DELIVERY_METHOD]: (state, { payload }) =>
    withChoice(state, 'deliveryMethod', { selected: payload.method }),

  [types.SET_DELIVERY_ADDRESS]: (state, { payload }) => ({
    ...state,
    deliveryAddress: { ...state.deliveryAddress, ...payload.address },
  }),
  [types.VERIFY_DELIVERY_ADDRESS.REQUEST]: state => ({
    ...state,
    verifyDeliveryAddressRequest: requestAt(REQUEST),
  }),
  [types.VERIFY_DELIVERY_ADDRESS.SUCCESS]: (state, { response }) => ({
    ...state,
    verifyDeliveryAddressRequest: requestAt(SUCCESS, { data: response }),
  }),
  [types.VERIFY_DELIVERY_ADDRESS.FAILURE]: state => ({
    ...state,
    verifyDeliveryAddressRequest: requestAt(FAILURE),
  }),

  [types.SET_ADDITIONAL_NOTES]: (state, { payload }) => ({
    ...state,
    additional: { ...state.additional, ...payload },
  }),
  [types.SET_ADDITIONAL_REQUEST]: (state, { payload }) => ({
    ...state,
    additional: { ...state.additional, ...payload },
  }),
};
