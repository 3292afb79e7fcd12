import type { SubmitOrderPayload, SubmitOrderReply } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { followRequest } from '@/core/state/outcomes/followRequest';
import {
  IRequestData,
  requestAt,
  RequestStatus,
  type RequestData,
} from '@/core/state/outcomes/requestStatus';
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
      state.set('siirtoOrderRequest', { ...requestAt(RequestStatus.REQUEST), payload }),
    [actionTypes.SUBMIT_SIIRTO_ORDER_SUCCESS]: (state, { serverResponse: data }) =>
      state.update('siirtoOrderRequest', ({ payload }) => ({
        ...requestAt(RequestStatus.SUCCESS, { data }),
        payload,
      })),
    [actionTypes.SUBMIT_SIIRTO_ORDER_FAILURE]: (state, { error }) =>
      state.set('siirtoOrderRequest', { ...requestAt(RequestStatus.FAILURE, { error }), payload: {} }),
    ...followRequest('REFRESH_SIIRTO_PURCHASING_STATUS', (state: State, record) =>
      state.set('refreshSiirtoPurchasingRequest', record),
    ),
    ...followRequest('CANCEL_SIIRTO_PURCHASING', (state: State, record) =>
      state.set('cancelSiirtoPurchasing', record),
    ),
    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};

export const selectSiirtoOrderRequest = (state: RootState) =>
  state.siirtoPurchasing.get('siirtoOrderRequest');
export const selectRefreshSiirtoRequest = (state: RootState) =>
  state.siirtoPurchasing.get('refreshSiirtoPurchasingRequest');
export const selectCancelSiirtoRequest = (state: RootState) =>
  state.siirtoPurchasing.get('cancelSiirtoPurchasing');
