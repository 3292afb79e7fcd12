/*
 * Reads the facts from `navigator`, as far as a browser tells them.
 */
import type { DeviceFacts } from './contract';

const systemVersion = /(?:Android|Windows NT|CPU(?: iPhone)? OS|Mac OS X) ([\d._]+)/;

export const deviceFacts: DeviceFacts = {
  // Browsers keep the maker to themselves.
  getBrand: () => null,
  // Apple's user agents write "17_4_1", which becomes "17.4.1".
  getSystemVersion: () => systemVersion.exec(navigator.userAgent)?.[1]?.replaceAll('_', '.') ?? null,
  getCountry: () => /-([A-Z]{2})\b/.exec(navigator.language ?? '')?.[1] ?? 'FI',
  getPreferredLocales: () => [...(navigator.languages ?? [])],
};
