import type { SubmitOrderPayload, SubmitOrderReply } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/MapOf';
import { IRequestData, RequestStatus, type RequestData } from '@/core/state/requestStatus';
import type { RootState } from '@/core/state/RootState';
import type { FirstGenerationSlice, Handlers } from '@/core/state/slice';

type SubmitRequest = RequestData<SubmitOrderReply> & { payload: Partial<SubmitOrderPayload> };

export type SiirtoFields = {
  /** With the order as it was sent. */
  siirtoOrderRequest: SubmitRequest;
  /** The last question whether the bank has settled the payment. */
  refreshSiirtoPurchasingRequest: RequestData<SubmitOrderReply>;
  cancelSiirtoPurchasing: RequestData;
};

type State = MapOf<SiirtoFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    siirtoPurchasing: State;
  }
}

const follow = (
  name: 'REFRESH_SIIRTO_PURCHASING_STATUS' | 'CANCEL_SIIRTO_PURCHASING',
  field: 'refreshSiirtoPurchasingRequest' | 'cancelSiirtoPurchasing',
): Handlers<State> => ({
  [actionTypes[`${name}_REQUEST`]]: state =>
    state.set(field, { ...IRequestData, status: RequestStatus.REQUEST }),
  [actionTypes[`${name}_SUCCESS`]]: (state, { serverResponse: data }) =>
    state.set(field, { ...IRequestData, status: RequestStatus.SUCCESS, data }),
  [actionTypes[`${name}_FAILURE`]]: (state, { error }) =>
    state.set(field, { ...IRequestData, status: RequestStatus.FAILURE, error }),
});

const initial = (): State =>
  mapOf<SiirtoFields>({
    siirtoOrderRequest: { ...IRequestData, payload: {} },
    refreshSiirtoPurchasingRequest: { ...IRequestData },
    cancelSiirtoPurchasing: { ...IRequestData },
  });

/** A payment in the bank's app. */
export const siirtoPurchasing: FirstGenerationSlice<SiirtoFields> = {
  initial,
  handlers: {
    [actionTypes.SUBMIT_SIIRTO_ORDER_REQUEST]: (state, { payload }) =>
      state.set('siirtoOrderRequest', { ...IRequestData, status: RequestStatus.REQUEST, payload }),
    [actionTypes.SUBMIT_SIIRTO_ORDER_SUCCESS]: (state, { serverResponse: data }) =>
      state.update('siirtoOrderRequest', ({ payload }) => ({
        ...IRequestData,
        status: RequestStatus.SUCCESS,
        data,
        payload,
      })),
    [actionTypes.SUBMIT_SIIRTO_ORDER_FAILURE]: (state, { error }) =>
      state.set('siirtoOrderRequest', { ...IRequestData, status: RequestStatus.FAILURE, error, payload: {} }),
    ...follow('REFRESH_SIIRTO_PURCHASING_STATUS', 'refreshSiirtoPurchasingRequest'),
    ...follow('CANCEL_SIIRTO_PURCHASING', 'cancelSiirtoPurchasing'),
    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};

export const selectSiirtoOrderRequest = (state: RootState) =>
  state.siirtoPurchasing.get('siirtoOrderRequest');
export const selectRefreshSiirtoRequest = (state: RootState) =>
  state.siirtoPurchasing.get('refreshSiirtoPurchasingRequest');
export const selectCancelSiirtoRequest = (state: RootState) =>
  state.siirtoPurchasing.get('cancelSiirtoPurchasing');
