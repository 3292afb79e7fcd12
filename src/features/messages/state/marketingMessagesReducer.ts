import type { Map } from 'immutable';
import { fromJS } from 'immutable';
import { mapOf, type MapOf } from '@/core/state/MapOf';
import { IRequestData, IRequestPaginatedData } from '@/core/state/requestStatus';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type MarketingMessagesFields = {
  marketingMessages: Map<string, unknown>;
  marketingMessage: Map<string, unknown>;
};

declare module '@/core/state/RootState' {
  interface RootState {
    marketingMessagesReducer: MapOf<MarketingMessagesFields>;
  }
}

const deep = (fields: Record<string, unknown>) => fromJS(fields) as Map<string, unknown>;

export const marketingMessagesReducer: FirstGenerationSlice<MarketingMessagesFields> = {
  initial: () =>
    mapOf<MarketingMessagesFields>({
      marketingMessages: deep({ ...IRequestPaginatedData, data: [] }),
      marketingMessage: deep({ ...IRequestData, data: {} }),
    }),
  handlers: {},
};
