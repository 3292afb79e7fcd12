import type { Made } from '@/core/state/Actions';
import { createType } from '@/core/state/createType';
import type { EventParams } from '@/platform/analyticsServices/contract';

export const types = { LOG_EVENT: createType('LOG_EVENT', 'analytics') };

/** Of the newer generation. It reaches no service: only what `analyticsEventMap` lists does. */
export const logEvent = (event: string, params: EventParams = {}) => ({
  type: types.LOG_EVENT,
  payload: { event, params },
});

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof logEvent> {}
}
