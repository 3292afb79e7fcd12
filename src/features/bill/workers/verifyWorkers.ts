import { requestWorker } from '@/core/state/workers/requestWorker';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { createPurchaseRequestPayload } from '../rules/purchasePayloads';
import { types } from '../state/billTypes';
import { getTimeSlotsParams, getVerifyDeliveryAddressRequest, getVerifyRequest } from './purchaseRequests';

const onVerify = requestWorker(types.VERIFY, state =>
  getVerifyRequest(state, createPurchaseRequestPayload(state)),
);

const onTimeSlots = requestWorker(
  types.GET_TIME_SLOTS,
  state => getTimeSlotsParams(state, createPurchaseRequestPayload(state)),
  { callbackAlone: ['onSuccess', 'onFailure'] },
);

const onVerifyAddress = requestWorker(types.VERIFY_DELIVERY_ADDRESS, (state, { payload }) =>
  getVerifyDeliveryAddressRequest(state, payload),
);

/** What the server is asked about a bill before it is ordered. */
export const verifyWorkers: Watcher[] = [
  latest(types.VERIFY.START, onVerify),
  latest(types.GET_TIME_SLOTS.START, onTimeSlots),
  latest(types.VERIFY_DELIVERY_ADDRESS.START, onVerifyAddress),
];
