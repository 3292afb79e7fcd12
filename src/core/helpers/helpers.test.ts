/*
 * Tries the small helpers on inputs where a simpler solution goes wrong: binary fractions,
 * backward ranges, very long texts. Most cases compare what a function returns; the toast case
 * reads the calls that a spy has recorded.
 */
import type { Map } from 'immutable';
import { fromJS, List } from 'immutable';
import { mapOf } from '@/core/state/maps/MapOf';
import { toast } from '@/platform/toast/toast';
import { formatDate, formatTime, getDaysAndHoursToEvent, getDistance, showToast } from './helpers';
import { reloadAppHelper } from './reloadAppHelper';
import { round } from './round';
import { parseIntervalSeats, sorting } from './seatValues';
import { validateEmail } from './validateEmail';

it.each([
  ['liisa.virtanen@posti.example.fi', true],
  ['a_b-1@x-y.fi', true],
  ['liisa+liput@example.fi', false],
  ['liisa@example', false],
  ['liisa@example.f', false],
  ['@example.fi', false],
  ['liisa@.fi', false],
  // A pattern that goes back over its steps would take years for this one.
  [`a@${'a'.repeat(50_000)}!`, false],
  [`a@${'a.'.repeat(50_000)}!`, false],
])('knows whether %.40s is an e-mail address', (text, valid) => {
  expect(validateEmail(text)).toBe(valid);
});

it.each([
  [1.005, 1.01],
  [2.345, 2.35],
  [-1.005, -1],
  [0.1 + 0.2, 0.3],
  [1e-7, 0],
  [1e21, 1e21],
])('rounds %d to %d', (value, rounded) => {
  expect(round(value)).toBe(rounded);
});

it('writes times, distances and the way to an event', () => {
  const time = new Date(2020, 0, 1, 9, 5).getTime();
  expect([formatDate(time), formatTime(String(time))]).toEqual(['1.1.2020', '09.05']);
  // The clock moves on before the helper reads it, which only lengthens a distance into the past,
  // so 26 hours can't drop to 25.
  expect(getDaysAndHoursToEvent(Date.now() - 26 * 3_600_000)).toEqual({ diffInDays: 1, diffInHours: 2 });
  expect(getDistance({ lat: 60.17, lon: 24.94 }, { lat: '61.5', lon: '23.77' })).toBeCloseTo(161, 0);
});

it('offers the seats of ranges and levels in their order', () => {
  // "3-1" runs backwards and gives no seats; "VIP-2" doesn't start with a digit, so it stays a
  // name.
  expect(parseIntervalSeats(['9-11', '3-1', 'A', 'VIP-2'])).toEqual([9, 10, 11, 'A', 'VIP-2']);
  const map = fromJS({ stand: { a: { sortIndex: 2 }, b: { sortIndex: 1 }, sortIndex: 0 } }) as Map<
    string,
    unknown
  >;
  // The level's own `sortIndex` stands among its labels and must not be offered as one.
  expect(sorting(map, ['a', 'b', 'sortIndex'], ['stand'])).toEqual(['b', 'a']);
});

it('resets a slice but for what it keeps', () => {
  const initial = mapOf<Record<string, unknown>>({ items: List(), coordinates: null });
  const used = initial.merge({ items: List([1]), coordinates: '60:24', venue: 1 });
  expect(reloadAppHelper(used, initial, ['coordinates']).toJS()).toEqual({ items: [], coordinates: '60:24' });
});

it('shows a toast at the place that is named, else at the bottom', () => {
  const show = jest.spyOn(toast, 'show').mockImplementation();
  // The same place goes in as gravity and as position, so the result doesn't depend on the
  // platform.
  for (const place of ['CENTER', 'TOP', 'LEFT', undefined]) showToast('Saved', 'SHORT', place, place);
  expect(show.mock.calls.map(([, options]) => options?.position)).toEqual([
    'CENTER',
    'TOP',
    'BOTTOM',
    'BOTTOM',
  ]);
});
