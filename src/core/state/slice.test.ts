import { reloadApp, setStartPageTab } from '@/core/navigation/uiReducer';
import { injectReducer } from './slice';

it('changes a slice only for the types of its own table', () => {
  const first = { count: 0 };
  const reducer = injectReducer(first, {
    SET_START_PAGE_TAB: (state, action) => ({ count: state.count + action.startPageTab }),
  });

  expect(reducer(undefined, setStartPageTab(2))).toEqual({ count: 2 });
  expect(reducer(first, reloadApp())).toBe(first);
  // @ts-expect-error -- no action has this type, but every table has such a property
  expect(reducer(first, { type: 'toString' })).toBe(first);
  expect(reducer(first)).toBe(first);
});
