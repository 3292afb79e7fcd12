import { ssnCells } from '@brands/shared/ssnCells';
import { _onBackspacePress, _onNumPress, _validateSsn, ssnOf, type SsnEntry } from './ssnEntry';

/** "<" is the backspace key. */
const type = (keys: string, from: SsnEntry = { boxes: ssnCells, focused: 0 }) =>
  [...keys].reduce((entry, key) => (key === '<' ? _onBackspacePress(entry) : _onNumPress(entry, key)), from);

beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 1) }));
afterEach(() => jest.useRealTimers());

it.each([
  ['131052308', '131052-308T', null],
  ['1310523089<', '131052-308T', null],
  ['010129', '010129A', 7],
  ['010130', '010130-', 7],
  ['010105<', '010105A', 5],
  ['010105<<', '01010A', 5],
  ['010105<<<9', '01019A', 5],
  ['010105<<<99', '010199-', 7],
  ['1<<<', '-', 0],
])('the keys %s give %s', (keys, ssn, focused) => {
  const entry = type(keys);
  expect([ssnOf(entry), entry.focused, _validateSsn(entry)]).toEqual([ssn, focused, focused === null]);
});

it('keeps the check character true to a corrected number', () => {
  const corrected = { ...type('131052308'), focused: 9 };
  expect(ssnOf(type('<', corrected))).toBe('131052-30');
  expect(ssnOf(type('9', corrected))).toBe('131052-309U');
});
