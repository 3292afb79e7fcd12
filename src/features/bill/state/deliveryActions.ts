/*
 * Builds the actions for the delivery side of the bill: time, place, method, address and extra
 * wishes. Setters carry their data in the payload for deliveryHandlers to merge into the cart.
 * Time slots and address checks begin with a START action instead, and the handlers store the
 * REQUEST, SUCCESS or FAILURE that follows.
 */
import type {
  DataSourceRecord,
  DeliveryAddress,
  DeliveryTimeOption,
  ResolvedAddress,
  ShopRecord,
} from '@/api/records';
import type { Made, Worked } from '@/core/state/Actions';
import { metaOf, type Callbacks } from '@/core/state/workers/callbacks';
import { types } from './billTypes';
import type { DeliveryMethod } from './CartState';

/**
 * Without a market instance the handler ends up with no options and a null selection.
 */
export const setDeliveryTimeOptionData = (
  marketInstance?: DataSourceRecord | null,
  deliveryType?: string,
) => ({
  type: types.SET_DELIVERY_TIME_OPTION_DATA,
  payload: { marketInstance, deliveryType },
});
export const selectDeliveryTime = (deliveryTime: DeliveryTimeOption | null) => ({
  type: types.SELECT_DELIVERY_TIME,
  payload: { deliveryTime },
});
export const getTimeSlots = (callbacks?: Callbacks<void>) => ({
  type: types.GET_TIME_SLOTS.START,
  meta: metaOf(callbacks),
});

/**
 * Undefined leaves the cart's places as they are, while an empty array clears the options.
 */
export const setDeliveryPlaceOptionData = (featureShopsByDelivery?: ShopRecord[]) => ({
  type: types.SET_DELIVERY_PLACE_OPTION_DATA,
  payload: { featureShopsByDelivery },
});
/** Moves the bill to another shop of the same kind. */
export const selectDeliveryPlace = (shop: ShopRecord) => ({
  type: types.SELECT_DELIVERY_PLACE,
  payload: { shop },
});

/**
 * Leaving out the selection clears the current one, because null is merged in with the options.
 */
export const setDeliveryMethodOptionData = (
  options: DeliveryMethod[],
  selected: DeliveryMethod | null = null,
) => ({
  type: types.SET_DELIVERY_METHOD_OPTION_DATA,
  payload: { options, selected },
});
export const selectDeliveryMethod = (method: DeliveryMethod | null) => ({
  type: types.SELECT_DELIVERY_METHOD,
  payload: { method },
});

/**
 * Fields left out keep their value in the cart.
 */
export const setDeliveryAddress = (address: Partial<DeliveryAddress>) => ({
  type: types.SET_DELIVERY_ADDRESS,
  payload: { address },
});
export const restoreDeliveryAddress = () => ({ type: types.RESTORE_DELIVERY_ADDRESS });
export const verifyDeliveryAddress = (
  payload: Partial<DeliveryAddress>,
  callbacks?: Callbacks<ResolvedAddress>,
) => ({
  type: types.VERIFY_DELIVERY_ADDRESS.START,
  payload,
  meta: metaOf(callbacks),
});

/**
 * The payload key must match the field of the cart's additional record, since the handler spreads
 * the payload into it.
 */
export const setAdditionalNotes = (notes: string) => ({
  type: types.SET_ADDITIONAL_NOTES,
  payload: { notes },
});
export const setAdditionalRequest = (request: string) => ({
  type: types.SET_ADDITIONAL_REQUEST,
  payload: { request },
});

/**
 * Declaration merging adds these creators' actions to the shared Actions interface; the two that
 * begin with START also name the type of their answer.
 */
declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<
        | typeof setDeliveryTimeOptionData
        | typeof selectDeliveryTime
        | typeof setDeliveryPlaceOptionData
        | typeof selectDeliveryPlace
        | typeof setDeliveryMethodOptionData
        | typeof selectDeliveryMethod
        | typeof setDeliveryAddress
        | typeof restoreDeliveryAddress
        | typeof setAdditionalNotes
        | typeof setAdditionalRequest
      >,
      Worked<typeof getTimeSlots, unknown[]>,
      Worked<typeof verifyDeliveryAddress, ResolvedAddress> {}
}
