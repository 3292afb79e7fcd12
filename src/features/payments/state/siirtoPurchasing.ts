import type { SubmitOrderPayload, SubmitOrderReply } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { IRequestData, RequestStatus, type RequestData } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import type { FirstGenerationSlice } from '@/core/state/slice';

type SubmitRequest = RequestData<SubmitOrderReply> & { payload: Partial<SubmitOrderPayload> };

type SiirtoFields = {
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

const sent = { ...IRequestData, status: RequestStatus.REQUEST };
const answered = <Data>(data: Data | null) => ({ ...IRequestData, status: RequestStatus.SUCCESS, data });
const failed = (error: unknown) => ({ ...IRequestData, status: RequestStatus.FAILURE, error });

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
    [actionTypes.REFRESH_SIIRTO_PURCHASING_STATUS_REQUEST]: state =>
      state.set('refreshSiirtoPurchasingRequest', sent),
    [actionTypes.REFRESH_SIIRTO_PURCHASING_STATUS_SUCCESS]: (state, { serverResponse }) =>
      state.set('refreshSiirtoPurchasingRequest', answered(serverResponse)),
    [actionTypes.REFRESH_SIIRTO_PURCHASING_STATUS_FAILURE]: (state, { error }) =>
      state.set('refreshSiirtoPurchasingRequest', failed(error)),
    [actionTypes.CANCEL_SIIRTO_PURCHASING_REQUEST]: state => state.set('cancelSiirtoPurchasing', sent),
    [actionTypes.CANCEL_SIIRTO_PURCHASING_SUCCESS]: (state, { serverResponse }) =>
      state.set('cancelSiirtoPurchasing', answered(serverResponse)),
    [actionTypes.CANCEL_SIIRTO_PURCHASING_FAILURE]: (state, { error }) =>
      state.set('cancelSiirtoPurchasing', failed(error)),
    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};

export const selectSiirtoOrderRequest = (state: RootState) =>
  state.siirtoPurchasing.get('siirtoOrderRequest');
export const selectRefreshSiirtoRequest = (state: RootState) =>
  state.siirtoPurchasing.get('refreshSiirtoPurchasingRequest');
export const selectCancelSiirtoRequest = (state: RootState) =>
  state.siirtoPurchasing.get('cancelSiirtoPurchasing');
