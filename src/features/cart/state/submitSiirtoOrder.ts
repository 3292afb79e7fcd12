import type { SubmitOrderReply } from '@/api/records';
import type { Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import type { OrderData } from '../rules/submitOrderPayload';
import { submitOrder } from './cartActions';

/** An order that the guest pays in the bank's app. */
export const submitSiirtoOrder = (order: OrderData) => ({
  ...submitOrder(order),
  type: actionTypes.SUBMIT_SIIRTO_ORDER,
});

declare module '@/core/state/Actions' {
  interface Actions extends Requested<typeof submitSiirtoOrder, SubmitOrderReply> {}
}
