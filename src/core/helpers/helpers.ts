import { Platform } from 'react-native';
import { texts } from '@/core/texts/texts';
import type { LottieHandle } from '@/platform/Lottie/contract';
import { toast } from '@/platform/toast/toast';

const HOUR = 3_600_000;
const EARTH_RADIUS_KM = 6371;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "5.3.2020". Takes milliseconds, also as text. */
export function formatDate(time: number | string) {
  const date = new Date(Number(time));
  return `${date.getDate()}.${date.getMonth() + 1}.${date.getFullYear()}`;
}

/** "09.05", with the app's sign between them. Takes milliseconds, also as text. */
export function formatTime(time: number | string) {
  const date = new Date(Number(time));
  return twoDigits(date.getHours()) + texts.timePoint + twoDigits(date.getMinutes());
}

/** How far `time` is from now, before or after, in whole units. */
export function getDaysAndHoursToEvent(time: number) {
  const hours = Math.floor(Math.abs(time - Date.now()) / HOUR);
  return { diffInDays: Math.floor(hours / 24), diffInHours: hours % 24 };
}

type GeoPoint = { lat: number | string; lon: number | string };

/** Kilometres along the earth's surface. */
export function getDistance(from: GeoPoint, to: GeoPoint) {
  const radians = (degrees: number | string) => (Number(degrees) * Math.PI) / 180;
  const halfChord = (a: number | string, b: number | string) => Math.sin((radians(b) - radians(a)) / 2) ** 2;
  const a =
    halfChord(from.lat, to.lat) +
    Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * halfChord(from.lon, to.lon);
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(Math.min(1, a)));
}

/** `toast.show` by the names that each system has for its places: `gravity` on Android, `position` on iOS. */
export function showToast(
  text?: string | null,
  duration: 'SHORT' | 'LONG' = 'SHORT',
  gravity?: string,
  position?: string,
) {
  const place = Platform.OS === 'android' ? gravity : position;
  const isKnown = place === 'TOP' || place === 'CENTER';
  toast.show(text ?? '', { length: duration, position: isKnown ? place : 'BOTTOM' });
}

export function _playLottieAnimation(animation?: LottieHandle | null) {
  animation?.play?.();
}

export function isJSON(text: string) {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

/** By character codes: upper case comes before lower case. */
export const sortByAlphabet = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0);
