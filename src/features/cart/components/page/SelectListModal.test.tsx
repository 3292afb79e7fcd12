/*
 * Draws the list window with one record under the 'Generic' theme and checks that its row gets its
 * font size from the theme.
 */
import { render, screen } from '@testing-library/react-native';
import { loadTestTheme } from '@/theme/testTheme';
import { SelectListModal } from './SelectListModal';

it("dresses its rows from the cart's section, which a brand without a section for the kit's lists has too", () => {
  loadTestTheme('Generic');
  const values = [{ id: 'now', name: 'Heti' }];
  render(<SelectListModal visible modalTitle="" values={values} onSelect={() => {}} onClose={() => {}} />);
  expect(screen.getByText('Heti')).toHaveStyle({ fontSize: 16 });
});
