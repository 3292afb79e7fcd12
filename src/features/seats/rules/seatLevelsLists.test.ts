/*
 * Checks how a path is followed through a seat map level by level, and how stored paths and seat
 * links are read from text.
 */
import { fitSeatPath, prepareSeatLevelsLists } from './seatLevelsLists';
import { executeSeat, parseSeatPath } from './seatPathText';

const levelNames = ['Block', 'Row', 'Seat'];
/**
 * B sorts before A by `sortIndex`, and 'A-1' is no range of numbers, so it offers nothing.
 */
const values = {
  A: { sortIndex: 2, 1: { values: ['1-3', '5', 'A-1'] }, 2: { values: ['1', '7'] } },
  B: { sortIndex: 1, 9: { values: ['4'] } },
};

it.each([
  [[], ['B A', '', '']],
  [
    ['A', '1'],
    ['B A', '1 2', '1 2 3 5'],
  ],
  [
    ['C', '1'],
    ['B A', '', ''],
  ],
])('offers along %j', (path, lists) => {
  const offered = prepareSeatLevelsLists(values, levelNames, path).map(list =>
    list.map(({ value }) => value).join(' '),
  );
  expect(offered).toEqual(lists.map(list => `DEFAULT ${list}`.trim()));
});

// A level that offers a single label is filled in even when nothing was stored for it: B leads to
// 9, and 9 to 4.
it.each([
  ['["A","2","7"]', 'A 2 7'],
  ['["A","3","7"]', 'A DEFAULT DEFAULT'],
  ['["B"]', 'B 9 4'],
  ['{"A":1}', 'DEFAULT DEFAULT DEFAULT'],
  ['[', 'DEFAULT DEFAULT DEFAULT'],
])('makes of the stored %s the seat %s', (stored, seat) => {
  expect(fitSeatPath({ levelNames, values }, parseSeatPath(stored)).join(' ')).toBe(seat);
});

it('finds a seat link in a text', () => {
  expect(executeSeat('See abc://seat/B/3/7')).toEqual(['abc://seat/B/3/7', 'abc://seat/', 'B/3/7']);
  expect(executeSeat('abc://event/1')).toEqual([null, null, null]);
});
