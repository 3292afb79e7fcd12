/*
 * Checks that the place's callout is readable whether or not a map can be drawn.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { PlaceMapView } from './PlaceMapView';

const coordinate = { latitude: 60, longitude: 25 };
const place = { id: 'place', coordinate, title: 'Hall', callout: <Text>Hall, Main Street 1</Text> };

afterAll(() => delete process.env.EXPO_PUBLIC_GOOGLE_MAPS_API_KEY);

// Only Android with an empty key falls back to a plain `View`; iOS draws its map without one.
it.each([
  ['android', '', 'View'],
  ['android', 'a key', 'MapView'],
  ['ios', '', 'MapView'],
] as const)('on %s with the key "%s", shows the place in a %s', (system, key, type) => {
  jest.replaceProperty(Platform, 'OS', system);
  // Set before rendering, because the component reads the key while it renders.
  process.env.EXPO_PUBLIC_GOOGLE_MAPS_API_KEY = key;
  render(<PlaceMapView placeCoordinates={coordinate} markers={[place]} />);
  expect(screen.toJSON()).toMatchObject({ type });
  expect(screen.getByText('Hall, Main Street 1')).toBeTruthy();
});
