/*
 * Replays lists of actions through the seat slice and compares the resulting plain state. The
 * first table checks what each level offers after some choices, the second which submitted seat
 * survives leaving, returning, reloading and a cart copy. The last case checks that answers for a
 * place other than the selected one are ignored. Steps are reduced in order from a fresh initial
 * state, so no case depends on another.
 */
import type { SeatMap, SeatValue } from '@/api/records';
import { PRODUCT_SOURCE_ENTITY } from '@/core/helpers/featureTypes';
import type { AppAction } from '@/core/state/Actions';
import { plain } from '@/core/state/maps/plain';
import { injectReducer } from '@/core/state/slice';
import { answer, begin, fail } from '@/core/state/testStore';
import { synchronizeCart } from '@/features/cart/state/cartActions';
import * as actions from './seatActions';
import { seatReducer } from './seatReducer';

/**
 * Written order differs from `sortIndex`: A comes before B, and the rows of A run 11, 10, 12. The
 * range '9-7' runs backwards and gives no seats.
 */
const arena: SeatMap = {
  levelCodes: ['sector', 'row', 'seat'],
  levelNames: ['Sector', 'Row', 'Seat'],
  values: {
    B: { sortIndex: 2, '1': { sortIndex: 0, values: ['9-7', 'box'] } },
    A: {
      sortIndex: 1,
      '12': { sortIndex: 2, values: ['1-3', 'box'] },
      '11': { sortIndex: 0, values: ['1'] },
      '10': { sortIndex: 1, values: ['1'] },
    },
  },
};
/**
 * The top node itself holds the list, so there is one level; without `levelCodes` the level count
 * comes from `levelNames`.
 */
const tables: SeatMap = { levelNames: ['Table'], values: { values: ['1-2', 'bar'] } as never };

const reducer = injectReducer(seatReducer.initial(), seatReducer.handlers);
const after = (...steps: AppAction[]) => plain(steps.reduce(reducer, seatReducer.initial()));

/** The request for a venue's seat map, while the guest is at the arena. */
const ask = (venueId = 'arena') => ({
  ...actions.loadSeatsData(venueId, PRODUCT_SOURCE_ENTITY.VENUE),
  selectors: { payload: { getSelectedEntityId: 'arena', getSelectedEntityType: 'VENUE' } },
});
const load = answer(ask(), arena);
/**
 * The place among the arguments is the level, so a later `choose('B')` starts again at level 0.
 */
const choose = (...route: SeatValue[]) => route.map((value, level) => actions.setSelectedItem(level, value));
const sit = (...route: SeatValue[]) => [...choose(...route), actions.submitSeat()];
const leave = actions.storeUserSeatToEvent('arena', 'other');
const comeBack = actions.restoreUserSeatToEvent('arena');

it.each<[string, AppAction[], Record<number, SeatValue[]>]>([
  ['the top level at first, in the order of the map', [load], { 0: ['A', 'B'], 1: [], 2: [] }],
  [
    'the next level after each choice',
    [load, ...choose('A')],
    { 0: ['A', 'B'], 1: ['11', '10', '12'], 2: [] },
  ],
  [
    'ranges as numbers',
    [load, ...choose('A', '12')],
    { 0: ['A', 'B'], 1: ['11', '10', '12'], 2: [1, 2, 3, 'box'] },
  ],
  [
    'nothing for a range that runs backwards',
    [load, ...choose('B', '1')],
    { 0: ['A', 'B'], 1: ['1'], 2: ['box'] },
  ],
  [
    'other rows, after another sector',
    [load, ...choose('A', '12', 3), ...choose('B')],
    { 0: ['A', 'B'], 1: ['1'], 2: [] },
  ],
  [
    'the level that was taken back',
    [load, ...choose('A', '12'), actions.setSelectedItem(0, null)],
    { 0: ['A', 'B'], 1: [], 2: [] },
  ],
  ['a single level', [answer(ask(), tables)], { 0: [1, 2, 'bar'] }],
])('offers %s', (_, steps, expected) => {
  expect(after(...steps).selectionValues).toEqual(expected);
});

// `leave` parks the seat under 'arena', and `comeBack` or a later load fetches it. On a load the
// route must fit the map exactly: the text '3' isn't the number 3, two labels don't fill three
// levels, and the one-level map rejects A/12/3. The cart copy in the last row is taken without a
// load.
it.each<[string, AppAction[], SeatValue[]]>([
  ['submitted', [load, ...sit('A', '12', 3)], ['A', '12', 3]],
  ['chosen anew but not submitted', [load, ...sit('A', '12', 3), actions.resetAllLevels()], ['A', '12', 3]],
  ['left behind', [load, ...sit('A', '12', 3), leave], []],
  ['left behind and found again', [load, ...sit('A', '12', 3), leave, comeBack, load], ['A', '12', 3]],
  ['found again by the seat map alone', [load, ...sit('A', '12', 3), leave, load], ['A', '12', 3]],
  [
    'submitted since the return, and kept by a reload',
    [load, ...sit('A', '12', 3), leave, comeBack, load, ...sit('B', '1', 'box'), load],
    ['B', '1', 'box'],
  ],
  ['gone from the new map', [load, ...sit('A', '12', 3), answer(ask(), tables)], []],
  [
    'a text where the map has a number',
    [actions.restoreUserSeatToEvent('arena', { seatsSubmittedRoute: ['A', '12', '3'] }), load],
    [],
  ],
  [
    'without its last level',
    [actions.restoreUserSeatToEvent('arena', { seatsSubmittedRoute: ['A', '12'] }), load],
    [],
  ],
  [
    'another one in the copy',
    [load, ...sit('A', '12', 3), synchronizeCart({ seatsSubmittedRoute: ['A', '12', 1] })],
    ['A', '12', 1],
  ],
])('knows a seat that was %s', (_, steps, expected) => {
  // The flag has to agree with the route: submitted exactly when it isn't empty.
  expect(after(...steps)).toMatchObject({ submittedRoute: expected, seatSubmitted: expected.length > 0 });
});

it('ignores the answers for an event that the guest has left', () => {
  // The guest is at 'arena' while both answers are for 'other', so the request that began is still
  // loading.
  const loading = [begin(ask()), answer(ask('other'), arena), fail(ask('other'))];
  expect(after(...loading)).toMatchObject({ seatDataLoading: true, loadingError: null, levelNames: [] });
  expect(after(...loading, fail(ask()))).toMatchObject({ seatDataLoading: false, loadingError: true });
});
