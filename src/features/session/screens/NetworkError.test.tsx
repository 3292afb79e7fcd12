/*
 * Renders the screen with a real store, fake connectivity and a navigator that has only resetTo,
 * then counts the resets that each series of connection types brings.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { fakeConnectivity } from '@/platform/connectivity/connectivity.fake';
import { NetworkError } from './NetworkError';

jest.mock('@/platform/connectivity/connectivity', () => require('@/platform/connectivity/connectivity.fake'));

it('starts the app anew when the phone comes online, or by the button', () => {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  const resetTo = jest.fn();
  const props = { navigator: { resetTo } } as unknown as ScreenProps;
  render(
    <Provider store={createAppStore()}>
      <NetworkError {...props} />
    </Provider>,
  );
  // The count is cleared first, so a result covers its own series only. The screen still remembers
  // the last connection from one series to the next, as it stays mounted throughout.
  const starts = (...types: Parameters<typeof fakeConnectivity.set>[0][]) => {
    resetTo.mockClear();
    act(() => types.forEach(fakeConnectivity.set));
    return resetTo.mock.calls.length;
  };
  expect(starts('cellular', 'wifi')).toBe(0);
  // 'unknown' is not among the types the screen accepts, so it starts nothing even after 'none'.
  expect(starts('none', 'unknown')).toBe(0);
  expect(starts('none', 'cellular')).toBe(1);

  fireEvent.press(screen.getByRole('button', { name: texts.tryAgainButton }));
  expect(resetTo).toHaveBeenLastCalledWith(expect.objectContaining({ title: 'LoadingPage' }));
});
