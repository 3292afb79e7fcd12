import type { SsnCell } from '@/core/config/UiConfig';

const digit: SsnCell = { keyboardType: 'numeric', value: '', disabled: false };

/** "131052-308T": date of birth, separator, number, and the check character, which the page works out. */
export const ssnCells: SsnCell[] = [
  ...Array<SsnCell>(6).fill(digit),
  { keyboardType: 'default', value: '-', disabled: true },
  ...Array<SsnCell>(3).fill(digit),
  { keyboardType: 'default', value: '', disabled: true },
];
