import { deviceFacts } from '@/platform/deviceFacts/deviceFacts';
import { randomUUID } from '@/platform/uuid/uuid';

export const brand = { android: 'android', apple: 'apple' } as const;

/** "apple/18.1", "android/15"; null when the device doesn't tell. */
export function getDeviceInfoHeader() {
  const version = deviceFacts.getSystemVersion();
  if (!version) return null;
  const isApple = deviceFacts.getBrand()?.toLowerCase().includes(brand.apple);
  return `${isApple ? brand.apple : brand.android}/${version}`;
}

export const getDeviceCountry = () => deviceFacts.getCountry();

/** "fi-FI": the language that the guest prefers; the empty text when unknown. */
export const getDeviceLocale = () => deviceFacts.getPreferredLocales()[0] ?? '';

/** Hands the UUID to the callback, or promises it when there is none. */
export function getRandomUUID(callback: (uuid: string) => void): void;
export function getRandomUUID(): Promise<string>;
export function getRandomUUID(callback?: (uuid: string) => void) {
  return callback ? void callback(randomUUID()) : Promise.resolve().then(randomUUID);
}
