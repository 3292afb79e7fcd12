import type { EventParams } from '../../analyticsServices/contract';

/** The parameters that say something: 0 and false do. */
export const filledParams = (params: EventParams = {}) =>
  Object.entries(params).flatMap(([key, value]) =>
    value == null || value === '' || Number.isNaN(value) ? [] : [[key, value] as const],
  );
