import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import type { PaymentMethod, ShopRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import type { RouteTitle } from '@/core/navigation/_navPages';
import type { Navigator, ScreenProps } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { answer } from '@/core/state/testStore';
import { texts } from '@/core/texts/texts';
import { setCartRestrictions } from '@/features/cart/state/cartActions';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { forgetPickedCard, readPickedCardId } from '../cards/pickedCard';
import { getCreditCards } from '../state/creditCardActions';
import { selectSelectedPaymentMethod } from '../state/paymentMethodSelectors';
import { CardSettings } from './CardSettings';
import { RegisterCreditCard } from './RegisterCreditCard';
import { SelectCreditCard } from './SelectCreditCard';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));

const visa: PaymentMethod = { id: 'v', methodCode: 'nets-visa', title: 'Visa 4242', default: true };
const master: PaymentMethod = { id: 'm', methodCode: 'nets-master-card', title: 'Master 4444' };
const invoice: PaymentMethod = { id: 'i', methodCode: 'afterpay', title: 'Lasku 1' };

let store: AppStore;

beforeAll(() => startupOverrides({ SERVER_URL: 'http://localhost/user' }));
beforeEach(() => {
  jest.useFakeTimers();
  global.fetch = jest.fn(() => new Promise<Response>(() => {}));
  fakeStorage.reset();
  store = createAppStore();
  store.dispatch(getCreditCards([visa, master, invoice]));
});

/** Opens the page over the cart, and gives the titles in the stack. */
function open<Title extends RouteTitle>(Page: ComponentType<ScreenProps<Title>>, route: RouteRecord<Title>) {
  const routes: RouteRecord[] = [routeTo('CartPage'), route];
  const moves: Partial<Navigator> = {
    push: next => routes.push(next),
    pop: () => routes.pop(),
    getCurrentRoutes: () => routes,
  };
  render(
    <Provider store={store}>
      <Page route={route} navigator={moves as Navigator} openDrawer={jest.fn()} closeDrawer={jest.fn()} />
    </Provider>,
  );
  return () => routes.map(({ title }) => title);
}
const openList = (onSelectCc?: () => void) =>
  open<'SelectCreditCard'>(
    SelectCreditCard,
    routeTo('SelectCreditCard', { listType: 'SELECT_LIST', onSelectCc }),
  );
const press = (text: string) => fireEvent.press(screen.getAllByRole('button', { name: text })[0]!);
const payingId = () => selectSelectedPaymentMethod(store.getState())?.id;

it('lists only cards, picks once for two presses, and remembers the pick until that card is removed', async () => {
  const stack = openList();
  expect(screen.queryByText('Lasku 1')).toBeNull();
  press('Master 4444');
  press('Master 4444');
  expect([payingId(), stack()]).toEqual(['m', ['CartPage']]);

  await forgetPickedCard('v');
  expect(await readPickedCardId()).toBe('m');
  await forgetPickedCard('m');
  expect(await readPickedCardId()).toBeUndefined();
});

it("hands the card to an opener that asks for it, and leaves the cart's", async () => {
  const onSelectCc = jest.fn();
  openList(onSelectCc);
  press('Master 4444');
  expect(onSelectCc.mock.calls).toEqual([[master]]);
  expect([payingId(), await readPickedCardId()]).toEqual(['v', 'm']);
});

it("doesn't pick a card that the shop refuses", async () => {
  store.dispatch(
    setCartRestrictions({
      id: 'shop',
      products: ['makkara'],
      deliveryType: 'PICKUP',
      disabledPaymentMethods: [master.methodCode],
    } as ShopRecord),
  );
  const stack = openList();
  press('Master 4444');
  expect(fakeAlert.shown?.title).toBe(texts.notAllowedCcTitle);
  expect([payingId(), await readPickedCardId(), stack().at(-1)]).toEqual([
    'v',
    undefined,
    'SelectCreditCard',
  ]);
  fakeAlert.goBack();
});

it('leads a guest without a whole profile there instead of to the registration', () => {
  const stack = openList();
  press(texts.registerNewCardButton);
  expect([fakeAlert.shown?.title, stack().at(-1)]).toEqual([
    texts.redirectToProfileTitle,
    'UserProfileContainer',
  ]);
  fakeAlert.goBack();
});

it('closes the registration for a card that was entered just now, not for an earlier one', () => {
  const enter = (id: string) =>
    act(
      () =>
        void store.dispatch(
          answer(
            { type: 'REGISTER_STRIPE_CARD', isRSAA: true },
            { id, methodCode: 'stripe-visa', methodTitle: 'Visa' },
          ),
        ),
    );
  enter('earlier');
  const stack = open<'RegisterCreditCard'>(RegisterCreditCard, routeTo('RegisterCreditCard'));
  act(() => void store.dispatch(getCreditCards([visa])));
  expect(stack()).toHaveLength(2);
  enter('new');
  expect(stack()).toEqual(['CartPage']);
});

it('draws the line under a card’s name that iOS lacks', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  startupOverrides({ SERVER_URL: 'http://localhost/user' });
  open<'CardSettings'>(CardSettings, routeTo('CardSettings', { card: visa, deleteCreditCard() {} }));
  expect(JSON.stringify(screen.toJSON())).toContain('"borderBottomColor":"#020054"');
});
