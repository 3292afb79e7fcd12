import type { OrderRecord } from '@/api/records';
import {
  ageText,
  codeText,
  destinationText,
  etaText,
  paddedTimeText,
  productLines,
  summaryLines,
} from './orderTexts';

const creationTime = new Date(2026, 2, 5, 9, 5).getTime();
const order = (fields: object) => ({ creationTime, ...fields }) as OrderRecord;

it.each([
  [1.4, '1 min sitten'],
  [59.6, '60 min sitten'],
  [60.2, '5.3.2026 09.05'],
])('tells an age of %d minutes', (minutes, text) =>
  expect(ageText(creationTime, creationTime + minutes * 60_000)).toBe(text),
);

it('counts the last minute in the singular', () =>
  expect([1, 2].map(etaMinutes => etaText(order({ statuses: [{ etaMinutes }] })))).toEqual([
    '~1 minuutti',
    '~2 minuuttia',
  ]));

it('pads the date above the faces', () => expect(paddedTimeText(creationTime)).toBe('05.03.2026 09:05'));

it.each([
  [
    { delivery: { type: 'pickup', pickupPoint: 'Tiski', seat: null }, venue: { name: 'Halli' } },
    'Tiski (Halli)',
    ['Nouto: Tiski', 'Paikka: Tiski, Halli'],
  ],
  [
    { delivery: { type: 'seat', seat: { levelValues: ['A', 12] } } },
    'A / 12',
    ['Toimitustilaus', 'Paikka: A / 12'],
  ],
  [{ delivery: { type: 'pickup', pickupPoint: null }, event: { name: 'Ottelu' } }, '(Ottelu)', ['Nouto']],
  [{}, '', []],
])('leaves out of its lines what %j lacks', (fields, destination, delivery) => {
  expect(destinationText(order(fields))).toBe(destination);
  expect(summaryLines(order(fields)).slice(0, -4)).toEqual(delivery);
  expect(summaryLines(order(fields)).join()).not.toMatch(/null|undefined|NaN/);
});

it('gives an item a line for each selected option', () => {
  const selectedOptions = [{ optionValue: 'Iso' }, { optionValues: ['Sinappi', 'Ketsuppi'] }];
  const items = [
    { count: 2, productName: 'Makkara', price: 4.5, selectedOptions },
    { count: 1, productName: 'Kahvi', price: 3 },
    { productName: 'Tee', price: 2 },
  ];
  expect(productLines(order({ items }))).toEqual([
    '2 xMakkara (Iso)  4.50 €',
    '2 xMakkara (Sinappi,Ketsuppi)  4.50 €',
    '1 xKahvi 3.00 €',
    'Tee 2.00 €',
  ]);
});

it.each([
  ['ab12', 'AB12'],
  [1234, '1234'],
  [undefined, ''],
])('shows the code %j as %j', (verificationCode, text) => expect(codeText({ verificationCode })).toBe(text));
