/*
 * Runs `useRequestOutcome` and `useStoreChange` against a small real store whose state is just the
 * last record put. Both hooks write into `told`, so its order shows which reaction ran when, even
 * if several dispatches come before the next drawing.
 */
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { useStoreChange } from '../useStoreChange';
import { RequestStatus } from './requestStatus';
import { useRequestOutcome } from './useRequestOutcome';

type Saving = { status: RequestStatus; error?: string };

const select = (state: unknown) => state as Saving;
const put = (saving: Saving) => ({ type: 'put', saving });
const makeStore = () =>
  createStore(
    (state: Saving = { status: RequestStatus.IDLE }, action: { type: string; saving?: Saving }) =>
      action.saving ?? state,
  );

const { REQUEST, SUCCESS, FAILURE } = RequestStatus;

it('tells each outcome once, with the request of that moment, however many actions are drawn as one', () => {
  const store = makeStore();
  const told: unknown[] = [];
  function Page() {
    useRequestOutcome(select, {
      onSuccess: () => told.push('saved'),
      onFailure: ({ error }) => told.push(error),
    });
    useStoreChange(
      state => select(state).error,
      (now, before) => told.push([before, now]),
    );
    // A page may send its request as soon as it is shown, and the answer may be there at once.
    useEffect(() => {
      // REQUEST and SUCCESS follow each other within one effect, so a comparison of drawn values
      // alone would go from IDLE to SUCCESS and miss the outcome.
      store.dispatch(put({ status: REQUEST }));
      store.dispatch(put({ status: SUCCESS }));
    }, []);
    return null;
  }
  render(
    <Provider store={store}>
      <Page />
    </Provider>,
  );
  expect(told).toEqual(['saved']);

  act(() => {
    store.dispatch(put({ status: REQUEST }));
    store.dispatch(put({ status: FAILURE, error: 'Sold out' }));
    // FAILURE after FAILURE is no new outcome, but the error goes back to undefined, which the
    // second hook tells.
    store.dispatch(put({ status: FAILURE }));
    // Not told as saved: the status before is FAILURE, not REQUEST.
    store.dispatch(put({ status: SUCCESS }));
  });
  expect(told.slice(1)).toEqual(['Sold out', [undefined, 'Sold out'], ['Sold out', undefined]]);
});
