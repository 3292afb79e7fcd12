/*
 * Checks `doesItWorkByOpeningHours` at chosen moments in UTC, with the system clock set anew for
 * each case. The records cover weekly periods, dated exceptions and the default that applies when
 * neither decides. Several cases sit right at an edge, since periods include their first minute
 * while exceptions don't include their first moment.
 */
import type { OpeningHoursRecord, Weekday } from '@/api/records';
import { doesItWorkByOpeningHours } from './doesItWorkByOpeningHours';

const period = (weekdayName: Weekday, hours: number, durationMinutes: number, open = true) => ({
  weekdayName,
  hours,
  minutes: 0,
  durationMinutes,
  open,
});
const exception = (date: string, hours: number, durationMinutes: number, open: boolean) => ({
  date,
  hours,
  minutes: 0,
  durationMinutes,
  open,
});

/**
 * Monday 9:00 to 17:00: 480 minutes, with the end itself outside.
 */
const office = { periods: [period('monday', 9, 480)] };
/**
 * Four hours from Sunday 22:00, but minutes of the week start again from 0 on Monday, so only the
 * part before midnight counts.
 */
const night = { periods: [period('sunday', 22, 240)] };
/**
 * On 4 March the closing exception, 12:00 to 14:00, is chosen over the one from 10:00 to 15:00. At
 * 10:30 it doesn't hold, and the default answers, not the all-day period.
 */
const closedAtNoon = {
  periods: [period('monday', 0, 1440)],
  exceptions: [exception('2024-03-04', 10, 300, true), exception('2024-03-04', 12, 120, false)],
};
/**
 * Exceptions are picked by today's date, so the two hours after midnight are lost.
 */
const openAtNight = { exceptions: [exception('2024-03-04', 22, 240, true)] };
const openByDefault = true;

// `jest.setSystemTime` needs the fake timers to be in place first.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// 4 March 2024 is a Monday.
it.each<[string, string, Partial<OpeningHoursRecord> | null, boolean]>([
  ['in a period', '2024-03-04T09:30Z', office, true],
  ['at its end', '2024-03-04T17:00Z', office, false],
  ['outside all periods, else open', '2024-03-04T17:00Z', { ...office, openByDefault }, true],
  ['late on Sunday', '2024-03-03T23:30Z', night, true],
  ['past the end of the week', '2024-03-04T00:30Z', night, false],
  [
    'in the first of two periods',
    '2024-03-04T10:00Z',
    { periods: [period('monday', 9, 120, false), ...office.periods] },
    false,
  ],
  ['in a closing exception', '2024-03-04T13:00Z', closedAtNoon, false],
  ['outside the exception, whatever else is said of that day', '2024-03-04T10:30Z', closedAtNoon, false],
  ['outside the exception, else open', '2024-03-04T10:30Z', { ...closedAtNoon, openByDefault }, true],
  ['on the next Monday', '2024-03-11T13:00Z', closedAtNoon, true],
  ['at the start of an exception', '2024-03-04T22:00Z', openAtNight, false],
  ['a moment later', '2024-03-04T22:00:00.001Z', openAtNight, true],
  ['after midnight, on the day after an exception', '2024-03-05T01:00Z', openAtNight, false],
  ['without opening hours', '2024-03-04T09:30Z', null, false],
  ['without periods', '2024-03-04T09:30Z', { openByDefault }, true],
])('knows whether a place is open %s', (_, now, openingHours, expected) => {
  jest.setSystemTime(new Date(now));
  expect(doesItWorkByOpeningHours(openingHours)).toBe(expected);
});
