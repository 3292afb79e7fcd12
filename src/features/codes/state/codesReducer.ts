import { Map, type MapOf } from 'immutable';
import type { FirstGenerationSlice } from '@/core/state/slice';

type SendCode = { loading: boolean; data: unknown; error: unknown };

export type CodesFields = { code: string; sendCodeRequest: MapOf<SendCode> };

declare module '@/core/state/RootState' {
  interface RootState {
    codesReducer: MapOf<CodesFields>;
  }
}

export const codesReducer: FirstGenerationSlice<CodesFields> = {
  initial: () =>
    Map<CodesFields>({ code: '', sendCodeRequest: Map<SendCode>({ loading: false, data: null, error: false }) }),
  handlers: {},
};
