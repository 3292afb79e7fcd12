import { startupOverrides } from '@/app/start/startupOverrides';
import { config } from '@/core/config/config';
import { setRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import { app } from '@/core/session/app';
import { setUserToken } from '@/core/session/appActions';
import type { AppAction } from '@/core/state/Actions';
import { answer, begin, testStore } from '@/core/state/testStore';
import { signOut } from '@/features/account/state/userActions';
import { addToCart, getPromoCode, registerStripeCard, submitOrder } from '@/features/cart/state/cartActions';
import { starEvent } from '@/features/events/state/eventsActions';
import { buyMembership, getActiveMembership } from '@/features/membership/state/membershipActions';
import { addAppBgPn, addUserInteractionPn } from '@/features/notifications/state/pushNotificationActions';
import { removeCreditCard } from '@/features/payments/state/creditCardActions';
import { logIn, verifyEmail } from '@/features/signIn/state/signUpActions';
import { starVenue } from '@/features/venues/state/venuesActions';
import { analyticsServices, loggedEvents } from '@/platform/analyticsServices/analyticsServices';
import { logEvent } from './analyticsActions';
import { analyticsMiddleware } from './analyticsMiddleware';

jest.mock('@/platform/logError');

const home = setRoute(routeTo('MarketingMessagesList'));
const order = submitOrder({
  creditCard: null,
  productsInCart: [],
  seatLevels: [],
  seatRoute: [],
  pickupPoint: null,
  promoCode: null,
  deliveryTimeId: null,
  productsSourceEntityPayload: {},
  restrictions: { deliveryCategory: 'PICKUP', shopId: 'bar' },
});
const pn = { data: { tavlero: { type: 'updatecoupons', pnId: 'n1', alert: true } } } as const;
const shops = { analyticsName: 'ShopsPage', feature: { type: 'core/products' } };

function logged(action: AppAction, userToken: string | null = 'guest') {
  const store = testStore({ app }, [analyticsMiddleware]);
  store.dispatch(setUserToken(userToken));
  loggedEvents.length = 0;
  expect(store.dispatch(action)).toBe(action);
  return loggedEvents;
}

beforeEach(() => startupOverrides({ SERVER_URL: 'https://server.test/user' }));
afterEach(() => jest.restoreAllMocks());

it.each<[string, object, AppAction]>([
  [
    'view_opened',
    { scene_title: 'ShopsPage', featureType: 'core/products' },
    setRoute({ ...home.route, ...shops } as never),
  ],
  ['login_with_email', { email: 'a@b.fi' }, answer(verifyEmail({ email: 'a@b.fi' }), { email: 'a@b.fi' })],
  ['login_with_facebook', {}, answer(logIn({}), {})],
  ['sign_out', {}, answer(signOut(), null)],
  ['star_venue', { venue_id: 'v' }, answer(starVenue('v', true), { venueId: 'v' })],
  [
    'star_event',
    { event_id: 'e', starred: 'false' },
    answer(starEvent('e', false), { eventId: 'e', starred: false }),
  ],
  ['adding_to_shopping_cart', { product_id: 'beer' }, addToCart({ id: 'beer', name: 'Beer', price: 5 })],
  ['inserting_promocode', { promocode: 'X' }, begin(getPromoCode('X', null))],
  ['submitting_purchase_order', { order_id: '7' }, answer(order, { id: '7' })],
  ['submitting_purchase_order', { order_id: '8' }, answer(order, { submittedOrder: { id: '8' } })],
  [
    'buy_membership_purchase',
    { memberLevel: 20 },
    answer(buyMembership({} as never), { profile: { memberLevel: 20 } }),
  ],
  ['adding_payment_method', { payment_code: 'visa' }, answer(registerStripeCard({}), { methodCode: 'visa' })],
  ['removing_payment_method', { cardId: 'c' }, answer(removeCreditCard('c'), [])],
  ['notification_is_received', { type: 'updatecoupons', alert: true }, addAppBgPn(pn)],
  ['notification_is_opened', { type: 'updatecoupons', alert: true }, addUserInteractionPn(pn)],
])('tells both services of %s with %j', (name, fields, action) => {
  const event = { name, params: { ...fields, user_id: 'guest' } };
  expect(logged(action)).toMatchObject([event, event]);
});

it('tells nothing without the flag, without a guest, or of a test server', () => {
  expect(logged(answer(getActiveMembership(), {}))).toEqual([]);
  expect(logged(logEvent('sign_out'))).toEqual([]);
  expect(logged(home, null)).toEqual([]);
  jest.replaceProperty(config, 'apiUrl', 'https://api-test.server.test/user');
  expect(logged(home)).toEqual([]);
});

it('goes on past a service that throws or is switched off', () => {
  jest.spyOn(analyticsServices.facebook, 'logEvent').mockImplementationOnce(() => {
    throw new Error('Not ready');
  });
  expect(logged(home)).toMatchObject([{ service: 'firebase' }]);
  jest.replaceProperty(config, 'enableFirebase', false);
  expect(logged(home)).toMatchObject([{ service: 'facebook' }]);
});
