/*
 * Checks two rules of the ticket page against a real store: the screen stays bright only while the
 * page is in use, and a ticket that turns out to be used is not consumed again. `open` prepares
 * the fakes, fills the store and renders the page; the tests then change the store, the fake app
 * state or the mounted tree and look at the recorded calls.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { ScreenContext, type Navigator } from '@/core/navigation/Navigator';
import { setRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { fakeAppState } from '@/platform/appState/appState.fake';
import { brightnessCalls } from '@/platform/brightness/brightness.fake';
import { removeTicket, setTickets } from '../state/ticketActions';
import { TicketView } from './TicketView';

// Jest lifts these calls above the imports, which is why each factory calls `require` itself and
// uses no imported name.
jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));
jest.mock('@/platform/appState/appState', () => require('@/platform/appState/appState.fake'));
jest.mock('@/platform/brightness/brightness', () => require('@/platform/brightness/brightness.fake'));

/**
 * Consumable and not yet consumed, so that the second test finds a button to press.
 */
const ticket = { id: 'a', ticketCode: 'A', consumable: true };

/**
 * Emptying the shared call list in place keeps one case from seeing the calls of another. The
 * ticket must be in the store before the render, as the page draws nothing for an unknown id, and
 * the route is set to the page that is rendered.
 */
function open() {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  fakeAppState.set('active');
  brightnessCalls.length = 0;
  const store = createAppStore();
  const route = routeTo('TicketView', { ticket });
  store.dispatch(setTickets([ticket]));
  store.dispatch(setRoute(route));
  const page = { route, navigator: {} as Navigator, openDrawer: jest.fn(), closeDrawer: jest.fn() };
  const { unmount } = render(
    <Provider store={store}>
      <ScreenContext value={page}>
        <TicketView {...page} />
      </ScreenContext>
    </Provider>,
  );
  return { store, unmount };
}

// Each row holds the words for the test's title and the step that ends the brightness.
it.each<[string, (store: AppStore, unmount: () => void) => unknown]>([
  ['the page is closed', (_, unmount) => unmount()],
  ['the form opens', store => store.dispatch(setRoute(routeTo('TicketForm', { ticket })))],
  ['the ticket is removed', store => store.dispatch(removeTicket([]))],
  ['the app is put away', () => fakeAppState.set('background')],
])('keeps the screen bright until %s', (_, leave) => {
  const { store, unmount } = open();
  expect(brightnessCalls).toEqual(['raise']);
  // `void` drops the step's result, so `act` gets no value to wait for.
  act(() => void leave(store, unmount));
  expect(brightnessCalls).toEqual(['raise', 'reset']);
});

it('uses no ticket that another device has used while the question was up', () => {
  const fetch = jest.spyOn(global, 'fetch');
  const { store } = open();
  fireEvent.press(screen.getByRole('button', { name: texts.consume }));
  // The order is the point: the question is open, the list brings the ticket as consumed, and only
  // then the guest confirms.
  act(() => void store.dispatch(setTickets([{ ...ticket, consumed: true }])));
  act(() => fakeAlert.press(texts.signOutBtnOk));
  expect(fetch).not.toHaveBeenCalled();
});
