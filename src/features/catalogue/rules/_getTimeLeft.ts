import { Languages } from '@/core/texts/Languages';
import { texts } from '@/core/texts/texts';

const HOUR = 3600;
const DAY = 24 * HOUR;

/** "31 minutes ", "2 days 5 h ": with a blank at its end. */
function amountOf(seconds: number, oneMinute: string) {
  const minutes = Math.ceil(seconds / 60);
  if (seconds < HOUR) return `${minutes} ${minutes === 1 ? oneMinute : texts.minutes} `;
  if (seconds < DAY) return `${Math.ceil(seconds / HOUR)} ${texts.hours} `;
  const days = Math.floor(seconds / DAY);
  const hours = Math.floor((seconds % DAY) / HOUR);
  return `${days} ${days === 1 ? texts.day : texts.days} ${hours ? `${hours} ${texts.hours} ` : ''}`;
}

/** Finnish puts its word after the amount, "2 t päästä"; other languages before it, "in 2 h". */
const inTime = (amount: string) =>
  texts.getLanguage() === Languages.FI ? amount + texts.willBeIn : `${texts.willBeIn} ${amount.trim()}`;

/** When an event will be, that it is going on, or how long ago it ended. Empty when there is nothing to say. */
export function _getTimeLeft(startTime: number, endTime: number | null | undefined, timeString: string) {
  const now = Date.now();
  const amountTo = (time: number) =>
    amountOf(Math.abs(now - time) / 1000, time < now ? texts.minute : texts.minuteAhead);

  if (!endTime) return now > startTime ? '' : `${inTime(`${amountTo(startTime)} `)} - ${timeString}`;
  if (now > endTime) return `${texts.ended} ${amountTo(endTime)} ${texts.ago}`;
  if (now === endTime) return '';
  if (now > startTime) return `${texts.eventGoingOnText} - ${timeString}`;
  return `${inTime(amountTo(startTime))} - ${timeString}`;
}
