import { formatDate, formatTime } from '@/core/helpers/helpers';

/** "5.3.2020 18.30"; empty without a time. */
export const timeStringOf = (time: number | null | undefined) =>
  time ? `${formatDate(time)} ${formatTime(time)}` : '';
