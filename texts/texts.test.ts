/*
 * Holds the language tables against the code that reads them. Source files are searched as text
 * for the keys they use, and page titles and form labels are gathered from configuration; each key
 * found must have a text. The remaining tests compare the tables with one another and check
 * finished sentences, where a lost blank or a wrong number format would show.
 */
import { readdirSync, readFileSync } from 'fs';
import { join } from 'path';
import { priceText } from '@/core/helpers/money';
import { _navPages } from '@/core/navigation/_navPages';
import { textOf, texts } from '@/core/texts/texts';
import { _getTimeLeft } from '@/features/catalogue/rules/_getTimeLeft';
import { distanceText } from '@/features/catalogue/rules/distanceText';
import { ageText } from '@/features/orders/rules/orderTexts';
import { uiConfigs } from '@brands/uiConfigs';
import { de } from './de';
import { en } from './en';
import { fi } from './fi';

/**
 * `texts` also has members that are no entries of a table, such as `setContent`, and the search
 * finds those too; the second lookup accepts them.
 */
const textAt = (key: string) => textOf(key) ?? (texts as unknown as Record<string, unknown>)[key];

/** What a piece of code matches, with the place for the message of a failure. */
function readInCode(pattern: RegExp) {
  const root = join(__dirname, '../src');
  return (readdirSync(root, { recursive: true }) as string[])
    .filter(file => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
    .flatMap(file =>
      [...readFileSync(join(root, file), 'utf8').matchAll(pattern)].map(match => ({ file, key: match[1]! })),
    );
}

// The lookbehind skips longer names that end in `texts` and properties called `texts` on other
// objects.
it('has a Finnish text for every key that the code reads', () => {
  const keys = [...readInCode(/(?<![\w.])texts\.(\w+)/g), ...readInCode(/\btextOf\('([^']+)'\)/g)];
  // A pattern or folder that matches nothing would otherwise pass with an empty list.
  expect(keys.length).toBeGreaterThan(0);
  expect(keys.filter(({ key }) => !textAt(key))).toEqual([]);
});

// Only the part before `${` is known here: from `pageTitle_${name}` it takes `pageTitle_`, and one
// Finnish key with that start is enough.
it('has texts for every family of keys that the code puts together', () => {
  const families = readInCode(/\btextOf\(`([^`$]+)\$\{/g);
  expect(families.filter(({ key }) => !Object.keys(fi).some(name => name.startsWith(key)))).toEqual([]);
});

it('has a text for every title of a page and every label of a profile form', () => {
  const titles = Object.values(_navPages).flatMap(({ navTitleKey }) => navTitleKey ?? []);
  const labels = [...JSON.stringify(uiConfigs).matchAll(/"(?:label|placeholder|link\w*Key)":"(\w+)"/g)];
  const keys = [...titles, ...labels.map(match => match[1]!)];
  // Proves that both sources were really read before their keys are looked up.
  expect(keys).toEqual(expect.arrayContaining(['pageTitle_CartPage', 'allowMarketingText', 'female']));
  expect(keys.filter(key => !textOf(key))).toEqual([]);
});

it('says something under every key, in every language', () => {
  // Finnish is the measure: a key too many fails just like a missing one.
  for (const texts of [en, de]) expect(Object.keys(texts).sort()).toEqual(Object.keys(fi).sort());
  expect([fi, en, de].flatMap(Object.entries).filter(([, text]) => text === '')).toEqual([]);
});

it('leaves out the texts whose absence tells a screen something', () => {
  const codes = ['submitted', 'received', 'accepted', 'prepared'];
  const absent = ['memberLevel_0', ...codes.map(code => `orderStatusDescription_PICKUP_${code}`)];
  expect(absent.filter(key => key in fi)).toEqual([]);
});

it('keeps the blanks at which screens join their values', () => {
  expect(`${fi.errorOrderSumText}12.00 €`).toMatch(/Minimitilaussumma on 12\.00 €$/);
  expect(`${fi.seatSubmitTextStart}A / 1${fi.seatSubmitTextEnd}`).toBe(
    'Tilaus toimitetaan istumapaikallesi A / 1. Onhan istumapaikka oikein?',
  );
  expect(fi.discountAccountTitleText).toBe(' Feld Raven alennustili');
});

it('puts values where German wants them, and writes numbers and times as it does', () => {
  const now = Date.now();
  const [minute, day] = [60_000, 86_400_000];
  // 0.03 degrees of latitude from the other point, on the same longitude: about 3.3 km.
  const elsewhere = { geoLatitude: 60.2, geoLongitude: 25 };
  texts.setContent({ de });
  const said = [
    priceText(12.5),
    distanceText('60.17:25', elsewhere),
    ageText(now - 5 * minute, now),
    ageText(new Date(2026, 2, 5, 9, 5).getTime(), now),
    _getTimeLeft(now + 2 * day + minute, null, 'DATE'),
    _getTimeLeft(now - 5 * day, now - 2 * day - minute, 'DATE'),
  ];
  // The language is shared by all tests, so Finnish returns before the comparison, which may
  // throw.
  texts.setContent({ fi });
  expect(said.map(text => text.replace(/ +/g, ' '))).toEqual([
    '12,50 €',
    '3,3 km',
    'vor 5 Min.',
    '5.3.2026 09:05',
    'in 2 Tagen - DATE',
    'vor 2 Tagen beendet',
  ]);
});
