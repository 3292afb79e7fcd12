/*
 * Checks row lengths around the limits: at width 300, ten stamps four to a row need 3 * 69 = 207,
 * so 200 is too low and 210 fits.
 */
import { layOutStamps } from './layOutStamps';

it.each([
  [10, 200, [5, 5]],
  [10, 210, [4, 4, 2]],
  [4, 69, [4]],
  [0, 200, []],
  [10, 59, undefined],
])('lays %i positions into a grid %i high', (count, height, rows) => {
  expect(layOutStamps(count, { width: 300, height })?.rows.map(row => row.length)).toEqual(rows);
});
