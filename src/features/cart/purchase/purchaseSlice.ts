import type { Made } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { createType } from '@/core/state/createType';
import type { RootState } from '@/core/state/RootState';
import type { Slice } from '@/core/state/slice';
import type { UnsettledOrders } from './UnsettledOrders';

/** "asking": the purchase waits for the guest. "working": the guest waits for the purchase. */
export type PurchaseStep = 'asking' | 'working';

export type HeldOrders = UnsettledOrders & { userId: string };

type PurchaseState = {
  /** From the press to its end; there is one at a time. */
  running: { step: PurchaseStep; sourceId: string | null } | null;
  /** What the server said to the order that was sent last; null when it said neither. */
  answer: 'taken' | 'refused' | null;
  /** Null until the device was asked for them. */
  unsettled: HeldOrders | null;
};

const SET_RUNNING = createType('SET_RUNNING', 'purchase');
const SET_UNSETTLED = createType('SET_UNSETTLED', 'purchase');

export const setPurchaseRunning = (running: PurchaseState['running']) => ({ type: SET_RUNNING, running });
export const setUnsettledOrders = (unsettled: HeldOrders) => ({ type: SET_UNSETTLED, unsettled });

const statusOf = (value: unknown) =>
  typeof value === 'object' && value !== null && 'status' in value ? Number(value.status) : undefined;

/** A refusal is reported twice: by its body, then by its response. Either may be the one that says 400. */
const isRefusal = (error: unknown) =>
  statusOf(error instanceof Error && 'response' in error ? error.response : error) === 400;

export const purchase: Slice<PurchaseState> = {
  initial: () => ({ running: null, answer: null, unsettled: null }),
  handlers: {
    [SET_RUNNING]: (state, { running }) => ({ ...state, running }),
    [SET_UNSETTLED]: (state, { unsettled }) => ({ ...state, unsettled }),
    [actionTypes.CLEAR_SUBMIT_ERROR]: state => ({ ...state, answer: null }),
    [actionTypes.SET_ORDER_INFO]: state => ({ ...state, answer: 'taken' }),
    [actionTypes.SUBMIT_ORDER_FAILURE]: (state, { error }) =>
      isRefusal(error) ? { ...state, answer: 'refused' } : state,
    // A purchase that runs goes on to its end.
    [actionTypes.RELOAD_APP]: state => ({ ...state, unsettled: null }),
  },
};

export const selectRunningPurchase = (state: RootState) => state.purchase.running;
export const selectPurchaseWorking = (state: RootState) => state.purchase.running?.step === 'working';
export const selectOrderAnswer = (state: RootState) => state.purchase.answer;
export const selectUnsettledOrders = (state: RootState) => state.purchase.unsettled;

declare module '@/core/state/RootState' {
  interface RootState {
    purchase: PurchaseState;
  }
}

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof setPurchaseRunning | typeof setUnsettledOrders> {}
}
