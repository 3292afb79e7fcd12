import { injectReducer } from './slice';

it('changes a slice only for the types of its own table', () => {
  const first = { count: 0 };
  const reducer = injectReducer(first, { add: (state, action) => ({ count: state.count + action.by }) });

  expect(reducer(undefined, { type: 'add', by: 2 })).toEqual({ count: 2 });
  expect(reducer(first, { type: 'other' })).toBe(first);
  expect(reducer(first, { type: 'toString' })).toBe(first);
  expect(reducer(first)).toBe(first);
});
