import { applyMiddleware, createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { all, call } from '@/core/state/workers/effects';
import type { ActionOf } from '../Actions';
import { every, latest } from './watch';

const ORDER = 'app::SET_DEVICE_COUNTRY';
type Order = ActionOf<typeof ORDER>;

it('serves the next order after one that fails, and disturbs no other worker', () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  const served: string[] = [];
  const cook = ({ deviceCountry: dish }: Order) => {
    if (dish === 'burnt') throw new Error(dish);
    served.push(dish);
  };
  const waiter = ({ deviceCountry: dish }: Order) => served.push(`${dish} written down`);

  const runner = createSagaMiddleware();
  const store = createStore(() => null, applyMiddleware(runner));
  runner.run(function* () {
    yield* all(
      [every(ORDER, cook), latest(ORDER, cook), latest(ORDER, waiter)].map(watcher => call(watcher)),
    );
  });
  for (const dish of ['soup', 'burnt', 'fish']) store.dispatch({ type: ORDER, deviceCountry: dish });

  expect(served).toEqual([
    ...['soup', 'soup', 'soup written down'],
    'burnt written down',
    ...['fish', 'fish', 'fish written down'],
  ]);
  expect(report).toHaveBeenCalledTimes(2);
  report.mockRestore();
});
