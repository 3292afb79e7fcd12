import { asAsked } from '../state/catalogue';
import type { Endpoint, Endpoints } from '../wire/endpoint';
import { anything, optional } from '../wire/shape';
import { signOut, startData } from './session';

const answers = (answer: Endpoint['answer']): Endpoint => ({ body: optional(anything), answer });
const ok = answers(() => ({}));
const cards = answers(({ guest }) => guest.paymentMethods);
/** The guest may now pay later. */
const cardsAnd = (methodCode: string) =>
  answers(({ guest }) => [...guest.paymentMethods, { id: methodCode, methodCode }]);
const profile = answers(({ guest }) => guest.profile);
const emptyCart = answers(() => ({ items: [], totalPrice: 0, totalPriceWithDiscounts: 0 }));
const purchase = answers(() => ({
  submittedOrder: { id: 'tilaus-uusi', purchasePending: false, discountAccount: [] },
  redirectView: 'default',
  title: '',
  description: '',
}));

const cartOperations = [
  'new',
  'add_item',
  'update_item',
  'remove_item',
  'select_coupon',
  'select_delivery_time_option',
  'select_delivery_type_option',
  'select_pickup_type_option',
  'select_outlet',
  'select_seat',
  'select_payment_method',
  'validate',
];

/** Endpoints that no screen of this build asks; the app's code for them gets a fixed reply. */
export const dormantEndpoints: Endpoints = {
  'GET /orders/{id}/complete': ok,
  'POST /orders/shoppingcart/process': purchase,
  'POST /orders/trackingcode/clientresult': ok,
  'POST /orders/verify': ok,
  'POST /orders/timeslots': answers(() => []),
  'POST /orders/resolve/deliveryaddress': ok,

  'GET /tickets/grouped': () => [],
  'GET /stampcards': ({ guest, query }) => asAsked(guest.stampCards, query),
  'POST /recommendation/referrer': ok,

  'PUT /profile/consents': profile,
  'PUT /profile/socialauth': answers(request =>
    request.query.get('initialData') === 'true' ? startData(request) : request.guest.profile,
  ),
  'PUT /studentstatus': answers(() => ({ studentStatus: { student: false, studentStatusExpired: false } })),
  'POST /signin': answers(startData),
  'POST /signup': answers(startData),
  'POST /signout': answers(signOut),
  'POST /send/otp': ok,
  'POST /initsignin': ok,
  'GET /texts': () => ({}),

  'POST /paymentmethods/afterpay/init': cardsAnd('afterpay'),
  'POST /paymentmethods/euroloan/init': cardsAnd('euroloan'),
  'POST /paymentmethods/stripe/': cards,
  'POST /paymentmethods/adyen/': cards,
  'POST /paymentmethods/afterpaydirect/init': ok,
  'GET /paymentmethods/addccpostparameters/{id}': () => ({ actionUrl: '/', method: 'POST', parameters: {} }),
  'POST /paymentmethods/reporterror': ok,
  'GET /paymentmethods/reservation/{id}': () => ({
    redirectView: 'default',
    submittedPaymentReservation: { purchasePending: false },
  }),
  'PUT /paymentmethods/reservation/{id}/close': ok,

  'GET /news': ({ demo }) => demo.world.news,
  'GET /venues/{id}/news': ({ demo }) => demo.world.news,
  'GET /venues/{id}/coupons': ({ guest }) => guest.coupons,
  'PUT /campaigns/messages/read': ok,
  'PUT /campaigns/messages/{id}/read': ok,

  ...Object.fromEntries(cartOperations.map(name => [`POST /shoppingcart/${name}`, emptyCart])),
};

/** The newer workers would order by the same address as the cart page, with a body of their own. */
export const newerEndpoints: Endpoints = { 'POST /orders/process': purchase };
