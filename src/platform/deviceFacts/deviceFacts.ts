/*
 * Answers from Expo's device and localization modules. A failure to read the locales counts as an
 * empty list, so the country falls back to 'FI' and nothing throws.
 */
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import type { DeviceFacts } from './contract';

function locales() {
  try {
    return getLocales();
  } catch {
    return [];
  }
}

export const deviceFacts: DeviceFacts = {
  getBrand: () => Device.brand,
  getSystemVersion: () => Device.osVersion,
  getCountry: () => locales()[0]?.regionCode ?? 'FI',
  getPreferredLocales: () => locales().map(locale => locale.languageTag),
};
