import type { OpeningHoursRecord, OpeningPeriod, Weekday } from '../../src/api/records';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const MINUTES_OF_DAY = 24 * 60;
const MINUTES_OF_WEEK = 7 * MINUTES_OF_DAY;

const WEEKDAYS: readonly Weekday[] = [
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
];
const SHORT_DAYS = ['ma', 'ti', 'ke', 'to', 'pe', 'la', 'su'];

/** How many minutes the town's clocks are ahead of UTC. */
function clockOffset(time: number): number {
  const parts = new Intl.DateTimeFormat('en-US', { timeZone: 'Europe/Helsinki', timeZoneName: 'longOffset' });
  const name = parts.formatToParts(time).find(part => part.type === 'timeZoneName')?.value ?? '';
  const [, hours = '2', minutes = '0'] = /\+(\d+):(\d+)/.exec(name) ?? [];
  return Number(hours) * 60 + Number(minutes);
}

/** The time on the town's clock ("19.30") so many days from now. */
export function onDay(now: number, days: number, clock: string): number {
  const midnight = Math.floor((now + clockOffset(now) * MINUTE) / DAY) * DAY;
  const shown = midnight + days * DAY + minutesOf(clock) * MINUTE;
  // The clocks change at 1.00 UTC, which is 4.00 in summer time: from then on they show the new one.
  return shown - clockOffset(shown - 3 * HOUR) * MINUTE;
}

/**
 * Weekly opening hours from the text on the door: "ma–to 11–22, pe–la 11–01, su 12–20.30".
 * Closed at all other times.
 */
export function openingHours(now: number, door: string): OpeningHoursRecord {
  const offset = clockOffset(now);
  const periods = door.split(', ').flatMap(line => {
    const [days = '', hours = ''] = line.split(' ');
    const [firstDay = '', lastDay = firstDay] = days.split('–');
    const [from = '', to = ''] = hours.split('–');
    const start = minutesOf(from);
    const length = (minutesOf(to) - start + MINUTES_OF_DAY) % MINUTES_OF_DAY || MINUTES_OF_DAY;
    return SHORT_DAYS.map((_, day) => day)
      .slice(SHORT_DAYS.indexOf(firstDay), SHORT_DAYS.indexOf(lastDay) + 1)
      .flatMap(day => splitAtWeekEnd(day * MINUTES_OF_DAY + start - offset, length));
  });
  return { periods, exceptions: [], openByDefault: false, description: door.replaceAll(', ', '\n') };
}

/** A period can't run on from Sunday into Monday, so one that does becomes two. */
function splitAtWeekEnd(minuteOfWeek: number, length: number): OpeningPeriod[] {
  const start = (minuteOfWeek + MINUTES_OF_WEEK) % MINUTES_OF_WEEK;
  const beforeMonday = Math.min(length, MINUTES_OF_WEEK - start);
  const periods = [period(start, beforeMonday)];
  return beforeMonday < length ? [...periods, period(0, length - beforeMonday)] : periods;
}

function period(start: number, durationMinutes: number): OpeningPeriod {
  return {
    weekdayName: WEEKDAYS[Math.floor(start / MINUTES_OF_DAY)] ?? 'monday',
    hours: Math.floor((start % MINUTES_OF_DAY) / 60),
    minutes: start % 60,
    durationMinutes,
    open: true,
  };
}

function minutesOf(clock: string): number {
  const [hours, minutes = 0] = clock.split('.').map(Number);
  return (hours ?? 0) * 60 + minutes;
}

/** "2026-05-17", on the town's calendar. */
export function isoDate(time: number): string {
  return new Date(time + clockOffset(time) * MINUTE).toISOString().slice(0, 10);
}

/** "su 17.5." */
export function shortDate(time: number): string {
  const date = new Date(time + clockOffset(time) * MINUTE);
  return `${SHORT_DAYS[(date.getUTCDay() + 6) % 7]} ${date.getUTCDate()}.${date.getUTCMonth() + 1}.`;
}
