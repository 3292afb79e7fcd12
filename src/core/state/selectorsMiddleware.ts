import type { AppMiddleware } from './middleware';

/**
 * Lets an action bring values of the state to the reducers, which see only their own slice. Its `selectors`
 * are applied at each step of a request, and the results stand in their `payload`:
 *
 *   { type, url, selectors: { getSelectedEntityId } } → action.selectors.payload.getSelectedEntityId
 */
export const selectorsMiddleware: AppMiddleware =
  ({ getState }) =>
  next =>
  action => {
    const { selectors } = action as { selectors?: Record<string, unknown> };
    if (selectors && typeof selectors === 'object') {
      const state = getState();
      const values = Object.entries(selectors).filter(([, select]) => typeof select === 'function');
      selectors.payload = Object.fromEntries(
        values.map(([name, select]) => [name, (select as (state: unknown) => unknown)(state)]),
      );
    }
    return next(action);
  };
