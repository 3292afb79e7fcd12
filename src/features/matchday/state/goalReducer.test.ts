import { answer, begin, testStore } from '@/core/state/testStore';
import { goalReducer } from './goalReducer';
import { loadOpeningGoal, setPlayer } from './matchdayActions';
import { selectGoalPlayers, selectGuess } from './matchdaySelectors';

const guess = { minutes: 7, seconds: 42, playerId: 'nine' };

it('holds one event: late replies for the one before are dropped, and null players are none', () => {
  const { dispatch, getState } = testStore({ goalReducer });
  const [first, second] = [loadOpeningGoal('first'), loadOpeningGoal('second')];
  dispatch(begin(first));
  dispatch(answer(first, { guess, players: [{ id: 'nine' }] }));
  expect(selectGuess(getState())).toEqual(guess);

  dispatch(begin(second));
  dispatch(answer(first, { guess }));
  dispatch(answer(setPlayer('first', guess), guess));
  expect(selectGuess(getState())).toBeUndefined();

  dispatch(answer(second, { players: null }));
  expect(selectGoalPlayers(getState())).toEqual([]);
  expect(selectGuess(getState())).toBeNull();
});
