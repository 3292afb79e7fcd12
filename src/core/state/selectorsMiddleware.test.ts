/*
 * Passes two steps of a request through the middleware with an identity `next`, so the returned
 * action is what reducers would get.
 */
import type { Send } from '@/core/requests/apiCallMiddleware';
import { selectorsMiddleware } from './selectorsMiddleware';

it('gives the reducers what the selectors say at each step of a request', () => {
  let current = 'e1';
  const store = { getState: () => ({ current }), dispatch: jest.fn() } as never;
  const pass = selectorsMiddleware(store)(action => action) as Send;
  const selectors = { getSelectedEntityId: (state: { current: string }) => state.current };

  expect(pass({ type: 'LOAD_REQUEST', selectors })).toMatchObject({
    selectors: { payload: { getSelectedEntityId: 'e1' } },
  });
  // Both steps share one `selectors` object, which by now holds the first `payload`; that is no
  // function, so it is skipped and then replaced.
  current = 'e2';
  expect(pass({ type: 'LOAD_SUCCESS', selectors })).toMatchObject({
    selectors: { payload: { getSelectedEntityId: 'e2' } },
  });
});
