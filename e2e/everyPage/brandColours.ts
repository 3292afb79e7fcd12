/** Pairs of the brand's colours that are too close for WCAG AA. They are the brand's to change, not the app's. */
export const brandColours: { text: string; on: string; where: string }[] = [
  {
    text: '#00ecd8',
    on: '#ffffff',
    where: 'The accent of `Zef` on a white page: `textLink`, `COLOR_LINK` and `COLOR_CARD_NAME_INPUT`.',
  },
  {
    text: '#ffffff',
    on: '#f60087',
    where: '`COLOR_PRIMARY` on the accent of `Tavlero` and `Generic`: `COLOR_MIN_STATUS_ITEM_NAME`.',
  },
  {
    text: '#f60087',
    on: '#ffffff',
    where: '`buttonBg` on the chosen tab of delivery types, in every brand.',
  },
];
