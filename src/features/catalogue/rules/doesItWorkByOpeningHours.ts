import type { OpeningException, OpeningHoursRecord, OpeningPeriod } from '@/api/records';
import { WeekdayName } from '@/core/helpers/time/WeekdayName';

const MINUTE = 60_000;
const DAY_MINUTES = 24 * 60;
/** Weeks begin on Monday. */
const weekdays: string[] = Object.values(WeekdayName);

const dateOf = (time: Date) => time.toISOString().slice(0, 10);
const minuteOfWeek = (time: Date) =>
  ((time.getUTCDay() + 6) % 7) * DAY_MINUTES + time.getUTCHours() * 60 + time.getUTCMinutes();

function periodHolds({ weekdayName, hours, minutes, durationMinutes }: OpeningPeriod, now: Date) {
  const weekday = weekdays.indexOf(weekdayName);
  const since = minuteOfWeek(now) - (weekday * DAY_MINUTES + hours * 60 + minutes);
  return weekday >= 0 && since >= 0 && since < durationMinutes;
}

function exceptionHolds({ date, hours, minutes, durationMinutes }: OpeningException, now: Date) {
  const since = now.getTime() - Date.parse(`${date}T00:00Z`) - (hours * 60 + minutes) * MINUTE;
  return since > 0 && since < durationMinutes * MINUTE;
}

/** Whether a venue or a shop is open now. All times of its record are in UTC. */
export function doesItWorkByOpeningHours(openingHours: OpeningHoursRecord | null | undefined): boolean {
  const { periods, exceptions, openByDefault = false } = openingHours ?? {};
  const now = new Date();
  const todays = (exceptions ?? []).filter(({ date }) => date === dateOf(now));
  // One that closes goes before those that open, at any time of its day.
  const exception = todays.find(({ open }) => !open) ?? todays[0];
  if (exception) return exceptionHolds(exception, now) ? exception.open : openByDefault;
  return periods?.find(period => periodHolds(period, now))?.open ?? openByDefault;
}
