import type { SsnCell } from '@/core/config/UiConfig';

/** A personal identity number as far as it is typed: DDMMYY, the century sign, three digits, the check character. */
export type SsnEntry = {
  boxes: SsnCell[];
  /** The box that takes the next digit. */
  focused: number | null;
};

const YEAR = [4, 5];
const CENTURY_SIGN = 6;
const CHECK_CHARACTER = 10;
const checksumString = '0123456789ABCDEFHJKLMNPRSTUVWXY';

export const ssnOf = ({ boxes }: SsnEntry) => boxes.map(({ value }) => value).join('');
export const _validateSsn = (entry: SsnEntry) => ssnOf(entry).length === 11;

const withValue = (boxes: SsnCell[], index: number, value: string) =>
  boxes.map((box, at) => (at === index ? { ...box, value } : box));

/** Nobody who was born this year pays later: that year is the last century's. */
function setCenturySign(boxes: SsnCell[]) {
  const year = YEAR.map(index => boxes[index]?.value).join('');
  if (year.length < 2) return boxes;
  return withValue(boxes, CENTURY_SIGN, Number(year) < new Date().getFullYear() % 100 ? 'A' : '-');
}

function _setChecksum(boxes: SsnCell[]) {
  const digits = boxes.filter(({ disabled }) => !disabled).map(({ value }) => value);
  const character = digits.includes('') ? '' : checksumString.charAt(Number(digits.join('')) % 31);
  return withValue(boxes, CHECK_CHARACTER, character);
}

const write = (boxes: SsnCell[], index: number, value: string) =>
  _setChecksum(setCenturySign(withValue(boxes, index, value)));

function findPrevItem(boxes: SsnCell[], index: number) {
  const previous = boxes.findLastIndex(({ disabled }, at) => at < index && !disabled);
  return previous < 0 ? index - 1 : previous;
}

export function _onNumPress(entry: SsnEntry, digit: string): SsnEntry {
  const { boxes, focused } = entry;
  if (focused === null) return entry;
  const next = boxes.findIndex(({ disabled }, at) => at > focused && !disabled);
  return { boxes: write(boxes, focused, digit), focused: next < 0 ? null : next };
}

export function _onBackspacePress(entry: SsnEntry): SsnEntry {
  const { boxes, focused } = entry;
  if (focused === null) return entry;
  const stepsBack = focused > 0 && !boxes[focused]?.value;
  return { boxes: write(boxes, focused, ''), focused: stepsBack ? findPrevItem(boxes, focused) : focused };
}
