import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { fakeConnectivity } from '@/platform/connectivity/connectivity.fake';
import { ProductPicture } from './ProductPicture';

it('asks again for a picture that failed without a signal, once that is back', () => {
  render(<ProductPicture icon="https://venue.test/makkara.jpg" />);
  const picture = () => screen.UNSAFE_getByType(Image);
  const first = picture();
  const comeBack = () => act(() => (['none', 'wifi'] as const).forEach(fakeConnectivity.set));

  comeBack();
  expect(picture()).toBe(first);
  fireEvent(first, 'error');
  expect(picture()).toBe(first);
  comeBack();
  expect(picture()).not.toBe(first);
});
