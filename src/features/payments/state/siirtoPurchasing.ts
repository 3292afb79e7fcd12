import { fromJS, Map, type MapOf } from 'immutable';
import { IRequestData, requestMap, type RequestMap } from '@/core/state/requestStatus';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type SiirtoFields = {
  siirtoOrderRequest: Map<string, unknown>;
  refreshSiirtoPurchasingRequest: RequestMap;
  cancelSiirtoPurchasing: RequestMap;
};

declare module '@/core/state/RootState' {
  interface RootState {
    siirtoPurchasing: MapOf<SiirtoFields>;
  }
}

export const siirtoPurchasing: FirstGenerationSlice<SiirtoFields> = {
  initial: () =>
    Map<SiirtoFields>({
      siirtoOrderRequest: fromJS({ ...IRequestData, payload: {} }) as Map<string, unknown>,
      refreshSiirtoPurchasingRequest: requestMap(),
      cancelSiirtoPurchasing: requestMap(),
    }),
  handlers: {},
};
