import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { loadTestTheme } from '@/theme/testTheme';
import { VenueContacts } from './VenueContacts';

it('dials on a phone that does not say whether it can', async () => {
  loadTestTheme();
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  render(<VenueContacts contacts={[{ phone: '040 123 4567' }]} />);
  fireEvent.press(screen.getByText('040 123 4567'));
  await waitFor(() => expect(open).toHaveBeenCalledWith('tel:0401234567'));
});
