import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { loadStartData } from '@/app/testApp';
import { ScreenContext, type Navigator, type ScreenProps } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { setUserProfileData } from '@/features/account/state/profileActions';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { EmailSignUp } from './EmailSignUp';
import { SignInPage } from './SignInPage';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const email = 'aino@esimerkki.test';
let store: AppStore;

function answer(replies: Record<string, unknown>) {
  global.fetch = (async (url: string) => {
    const reply = replies[new URL(url).pathname.replace('/user', '')];
    return { status: reply ? 200 : 500, json: async () => reply ?? {} };
  }) as never;
}

function show<Route extends RouteRecord>(
  route: Route,
  draw: (page: Omit<ScreenProps, 'route'> & { route: Route }) => ReactNode,
) {
  const moves: Partial<Navigator> = { getCurrentRoutes: () => [route], pop: jest.fn(), replace: jest.fn() };
  const page = { navigator: moves as Navigator, route, openDrawer: jest.fn(), closeDrawer: jest.fn() };
  render(
    <Provider store={store}>
      <ScreenContext value={page}>{draw(page)}</ScreenContext>
    </Provider>,
  );
  return moves;
}

beforeEach(() => {
  jest.useFakeTimers();
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  fakeStorage.reset();
  store = createAppStore();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('goes back once the mail has gone, also on a device that can’t note the address', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  fakeStorage.refuse();
  answer({ '/checkemail': { email, lastPNTime: 1 } });
  const { pop } = show(routeTo('EmailSignUp'), page => <EmailSignUp {...page} />);
  fireEvent.changeText(screen.getByLabelText('Sähköpostiosoite'), email);
  fireEvent.press(screen.getByText('Kirjaudu'));
  await waitFor(() => expect(pop).toHaveBeenCalledTimes(1));
});

it('remembers where the mail went, also when the guest has left the page by then', async () => {
  answer({ '/checkemail': { email, lastPNTime: 1 } });
  show(routeTo('EmailSignUp'), page => <EmailSignUp {...page} />);
  fireEvent.changeText(screen.getByLabelText('Sähköpostiosoite'), email);
  fireEvent.press(screen.getByText('Kirjaudu'));
  screen.unmount();
  await waitFor(() => expect(fakeStorage.values()).toMatchObject({ verifiedEmailSent: email }));
});

it('draws the line under the address that iOS lacks', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  show(routeTo('EmailSignUp'), page => <EmailSignUp {...page} />);
  expect(JSON.stringify(screen.toJSON())).toContain('"borderBottomColor":"#020054"');
});

it('welcomes a guest whose id stays the same, with what the account holds now', async () => {
  answer({ '/initialdata': { user: { id: 'u1' } }, '/orders': [] });
  await loadStartData(store);
  const { replace } = show(routeTo('SignInPage', {}), page => <SignInPage {...page} />);

  const user = { id: 'u1', email, emailVerifiedByUser: true };
  answer({ '/initialdata': { user, tickets: [{ id: 'lippu' }] }, '/orders': [] });
  act(() => void store.dispatch(setUserProfileData(user)));
  fireEvent.press(await screen.findByText('Tarkista tiedot', {}, { timeout: 20_000 }));
  expect(replace).toHaveBeenCalledWith(expect.objectContaining({ title: 'UserProfilePage' }));
  expect(store.getState().ticketsReducer.get('userTickets').size).toBe(1);
});

it('lets the guest try again when the account’s data can’t be taken', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  answer({ '/initialdata': { user: { id: 'u1' } }, '/orders': [] });
  await loadStartData(store);
  show(routeTo('SignInPage', {}), page => <SignInPage {...page} />);

  const user = { id: 'u1', email, emailVerifiedByUser: true };
  answer({ '/initialdata': { user, activeOrders: [null] }, '/orders': [] });
  act(() => void store.dispatch(setUserProfileData(user)));
  const again = await screen.findByText('Yritä uudelleen', {}, { timeout: 20_000 });
  answer({ '/initialdata': { user }, '/orders': [] });
  fireEvent.press(again);
  await screen.findByText('Tarkista tiedot', {}, { timeout: 20_000 });
});
