/*
 * Checks what is read from a browser's language and user agent. 'fi' names no country and gets the
 * default, 'zh-Hant-TW' must skip the script to reach 'TW', and a Linux desktop gives no version.
 */
import { deviceFacts as browser } from './deviceFacts.web';

it.each([
  ['sv-SE', 'Mozilla/5.0 (Linux; Android 14; K) AppleWebKit/537.36', 'SE', '14'],
  ['fi', 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_4_1 like Mac OS X)', 'FI', '17.4.1'],
  ['zh-Hant-TW', 'Mozilla/5.0 (X11; Linux x86_64)', 'TW', null],
])('knows the country of a browser in %s', (language, userAgent, country, version) => {
  const navigator = { language, languages: [language, 'en'], userAgent };
  Object.defineProperty(globalThis, 'navigator', { value: navigator, configurable: true });
  expect(browser.getCountry()).toBe(country);
  expect(browser.getSystemVersion()).toBe(version);
  expect(browser.getPreferredLocales()).toEqual([language, 'en']);
});
