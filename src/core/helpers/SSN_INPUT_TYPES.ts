type Box = { keyboardType: 'numeric' | 'default' | null; row: 0 | 1 };

const boxes = (count: number, box: Box) => Array.from({ length: count }, () => ({ ...box }));

/** A personal identity number in two rows: the date, then the separator, which takes no input, and the rest. */
export const SSN_INPUT_TYPES: Box[] = [
  ...boxes(6, { keyboardType: 'numeric', row: 0 }),
  { keyboardType: null, row: 1 },
  ...boxes(3, { keyboardType: 'numeric', row: 1 }),
  { keyboardType: 'default', row: 1 },
];
