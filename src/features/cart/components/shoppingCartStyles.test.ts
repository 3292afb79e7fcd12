/*
 * Checks, under the 'Tavlero' theme, the one cart text style that is put together with `textOver`.
 */
import { loadTestTheme } from '@/theme/testTheme';
import { stylize } from './shoppingCartStyles';

it('gives the card button the size and weight that the tables hold under another name', () => {
  loadTestTheme('Tavlero');
  expect(stylize('cartCcButtonText')).toMatchObject({ color: '#fff', fontSize: 14, fontWeight: '100' });
});
