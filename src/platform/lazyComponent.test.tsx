/*
 * Checks that a lazily loaded component survives failed loads: the fallback stays until the code
 * arrives, with no error reaching the screen.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { View } from 'react-native';
import { Text } from '@/ui/Text';
import { lazyComponent } from './lazyComponent';

it('appears as soon as its code can be had', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const offline = new Error('offline');
  const load = jest.fn(async () => () => <Text>The map</Text>);
  // The first two loads fail and the third gives the component.
  load.mockRejectedValueOnce(offline).mockRejectedValueOnce(offline);
  const MapPage = lazyComponent(load);
  render(
    <View>
      <Suspense fallback={<Text>Wait</Text>}>
        <MapPage />
      </Suspense>
    </View>,
  );
  expect(screen.getByText('Wait')).toBeOnTheScreen();
  // Five seconds of fake time must be enough for both failures and the load that succeeds.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('The map')).toBeOnTheScreen();
});
