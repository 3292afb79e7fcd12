import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import type { ScreenProps } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { setRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import { texts } from '@/core/texts/texts';
import { fakeConnectivity } from '@/platform/connectivity/connectivity.fake';
import { NetworkError } from './NetworkError';

it('starts the app anew when the phone comes online while the guest sees the page, or by the button', () => {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  const resetTo = jest.fn();
  const route = routeTo('NetworkError');
  let routes: RouteRecord[] = [route];
  const props = { route, navigator: { resetTo, getCurrentRoutes: () => routes } } as unknown as ScreenProps;
  const store = createAppStore();
  const show = (...next: RouteRecord[]) => {
    routes = next;
    act(() => void store.dispatch(setRoute(next.at(-1)!)));
    return resetTo.mock.calls.length;
  };
  render(
    <Provider store={store}>
      <NetworkError {...props} />
    </Provider>,
  );
  const starts = (...types: Parameters<typeof fakeConnectivity.set>[0][]) => {
    resetTo.mockClear();
    act(() => types.forEach(fakeConnectivity.set));
    return resetTo.mock.calls.length;
  };
  expect(starts('cellular', 'wifi')).toBe(0);
  expect(starts('none', 'unknown')).toBe(0);
  expect(starts('none', 'cellular')).toBe(1);

  const ticket = routeTo('TicketsPage');
  show(route, ticket);
  expect(starts('none', 'wifi', 'cellular')).toBe(0);
  expect(show(route)).toBe(1);
  show(route, ticket);
  expect(starts('none', 'wifi', 'none')).toBe(0);
  expect(show(route)).toBe(0);

  fireEvent.press(screen.getByRole('button', { name: texts.tryAgainButton }));
  expect(resetTo).toHaveBeenLastCalledWith(expect.objectContaining({ title: 'LoadingPage' }));
});
