import { iconsOn } from './StatusBand';

it.each([
  ['#090520', 'light-content'],
  ['blue', 'light-content'],
  ['#fff', 'dark-content'],
  ['rgb(255, 214, 0)', 'dark-content'],
  [undefined, 'light-content'],
])('a status bar in %s gets %s', (color, icons) => expect(iconsOn(color)).toBe(icons));
