import { readdirSync, readFileSync } from 'fs';
import { join } from 'path';
import { uiConfigs } from '@brands/uiConfigs';
import { _navPages } from '@/core/navigation/_navPages';
import { textOf, texts } from '@/core/texts/texts';
import { en } from './en';
import { fi } from './fi';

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

it('has a Finnish text for every key that the code reads', () => {
  const keys = [...readInCode(/(?<![\w.])texts\.(\w+)/g), ...readInCode(/\btextOf\('([^']+)'\)/g)];
  expect(keys.length).toBeGreaterThan(0);
  expect(keys.filter(({ key }) => !textAt(key))).toEqual([]);
});

it('has texts for every family of keys that the code puts together', () => {
  const families = readInCode(/\btextOf\(`([^`$]+)\$\{/g);
  expect(families.filter(({ key }) => !Object.keys(fi).some(name => name.startsWith(key)))).toEqual([]);
});

it('has a text for every title of a page and every label of a profile form', () => {
  const titles = Object.values(_navPages).flatMap(({ navTitleKey }) => navTitleKey ?? []);
  const labels = [...JSON.stringify(uiConfigs).matchAll(/"(?:label|placeholder|link\w*Key)":"(\w+)"/g)];
  const keys = [...titles, ...labels.map(match => match[1]!)];
  expect(keys).toEqual(expect.arrayContaining(['pageTitle_CartPage', 'allowMarketingText', 'female']));
  expect(keys.filter(key => !textOf(key))).toEqual([]);
});

it('says something under every key, in both languages', () => {
  expect(Object.keys(en).sort()).toEqual(Object.keys(fi).sort());
  expect([...Object.entries(fi), ...Object.entries(en)].filter(([, text]) => text === '')).toEqual([]);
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
