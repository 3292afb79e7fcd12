import { runSaga } from 'redux-saga';
import { call } from '@/core/state/workers/effects';
import { inSession } from './sessionNumber';

it('lets a worker that is cancelled while it waits go no further', () => {
  const goOn = jest.fn();
  runSaga({ getState: () => ({ sessionNumber: 0 }) }, function* worker() {
    goOn(yield* inSession(call(() => new Promise(() => {}))));
  }).cancel();
  expect(goOn).not.toHaveBeenCalled();
});
