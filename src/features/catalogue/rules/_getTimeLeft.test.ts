/*
 * Pins the exact wording of `_getTimeLeft` in Finnish, then its word order in English, with the
 * clock held still so that start and end offsets give the same text on each run.
 */
import { texts } from '@/core/texts/texts';
import { en } from '@texts/en';
import { fi } from '@texts/fi';
import { _getTimeLeft } from './_getTimeLeft';

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const DAY = 24 * HOUR;
/**
 * Far enough ahead that an event with this end is never over in a case.
 */
const later = 100 * DAY;

beforeEach(() => jest.useFakeTimers({ now: 1000 * DAY }));
afterEach(() => {
  jest.useRealTimers();
  // `texts` is shared, so the English content of the last test must not stay behind.
  texts.setContent({ fi });
});

it.each<[string, number, number | null, string]>([
  ['about to begin', 20 * SECOND, later, '1 minuutin päästä - DATE'],
  ['soon', 1810 * SECOND, later, '31 minuuttia päästä - DATE'],
  ['soon, without an end', 1810 * SECOND, null, '31 minuuttia  päästä - DATE'],
  ['in almost an hour', HOUR - SECOND, later, '60 minuuttia päästä - DATE'],
  ['in an hour', HOUR, later, '1 t päästä - DATE'],
  ['tomorrow', 26 * HOUR, later, '1 pv 2 t päästä - DATE'],
  ['in two days', 2 * DAY, later, '2 pv päästä - DATE'],
  ['now', -HOUR, later, 'Käynnissä - DATE'],
  ['now, or over: it has no end', -HOUR, null, ''],
  ['over', -3 * DAY, -53 * HOUR, 'päättyi 2 pv 5 t  sitten'],
])('tells of an event that is %s', (_, start, end, expected) => {
  // `end &&` lets null through as null, an event without an end, instead of turning it into the
  // present moment.
  expect(_getTimeLeft(Date.now() + start, end && Date.now() + end, 'DATE')).toBe(expected);
});

it.each([later, null])('puts the words in the English order, with the end %s', end => {
  texts.setContent({ en });
  expect(_getTimeLeft(Date.now() + 26 * HOUR, end && Date.now() + end, 'DATE')).toBe('in 1 day 2 h - DATE');
});
