import { call, put } from 'redux-saga/effects';
import type { ShoppingCart } from '@/api/records';
import { getApiUrl } from '@/core/config/selectors';
import { fetchData, type FetchResult } from '@/core/requests/fetchData';
import { getApiClientHeaders } from '@/core/requests/getHeaders';
import { showErrorDialog } from '@/core/state/errorDialog';
import { read } from '@/core/state/read';
import { inSession } from '@/core/state/sessionNumber';
import { isRecord } from '@/core/texts/mergeDeep';

const paths = {
  create: 'new',
  addItem: 'add_item',
  updateItem: 'update_item',
  removeItem: 'remove_item',
  selectCoupon: 'select_coupon',
  selectDeliveryTimeOption: 'select_delivery_time_option',
  selectDeliveryTypeOption: 'select_delivery_type_option',
  selectPickupTypeOption: 'select_pickup_type_option',
  selectOutlet: 'select_outlet',
  selectSeat: 'select_seat',
  selectPaymentMethod: 'select_payment_method',
  validate: 'validate',
};

export type CartOperation = keyof typeof paths;
type Answer = FetchResult<{ payload?: ShoppingCart | null } | null>;

const serverError = { title: 'Server error', message: 'Try again', errorCode: '' };
const networkError = { title: 'Network error', message: 'Try again in one moment', errorCode: '' };

/** Gives the cart as the server has it after an operation, or nothing. A failed request is put on record. */
export function* askForCart(
  operation: CartOperation,
  body: object,
): Generator<unknown, ShoppingCart | undefined> {
  const url = `${yield* read(getApiUrl)}/shoppingcart/${paths[operation]}`;
  const options = {
    method: 'POST' as const,
    headers: yield* read(getApiClientHeaders),
    body: JSON.stringify(body),
  };
  try {
    const { response } = yield* inSession<Answer>(call(fetchData, url, options));
    return response?.payload?.id ? response.payload : undefined;
  } catch (rawError) {
    const dialog = isRecord(rawError) && rawError.http ? serverError : networkError;
    yield put(showErrorDialog.action({ dialog, rawError }));
    return undefined;
  }
}
