import { render, screen } from '@testing-library/react-native';
import { loadTestTheme } from '@/theme/testTheme';
import { Text } from '@/ui/Text';
import { Later } from './Later';
import { loadSecondScript } from './loadSecondScript';

jest.mock('./secondScript', () => ({
  MinimizedCart: () => {
    throw new Error('A record without what the bar needs');
  },
  MinimizedOrderStatus: () => 'Valmis',
}));

it('leaves the page and the other bars when one can not be drawn', async () => {
  const reported = jest.spyOn(console, 'error').mockImplementation();
  loadTestTheme();
  await loadSecondScript();
  render(
    <Text>
      Ottelu <Later piece="MinimizedCart" />
      <Later piece="MinimizedOrderStatus" />
    </Text>,
  );
  expect(screen.getByText('Ottelu Valmis')).toBeOnTheScreen();
  expect(reported).toHaveBeenCalledWith('MinimizedCart:', expect.any(Error));
});
