import { findPromoCode, withoutOurMarks } from '../state/codes';
import type { Guest } from '../state/guests';
import { sendMail } from '../state/mails';
import { findOrder } from '../state/orders';
import type { ApiRequest, Endpoints } from '../wire/endpoint';
import { unsigned, withBody } from '../wire/endpoint';
import { found, Refusal } from '../wire/Refusal';
import { nothing, object, oneOf, text } from '../wire/shape';
import { placeOrder, submittedOrder, type OrderBody, type Pricing } from './placeOrder';

/** How an order stands, as the answer to a purchase tells it. */
function submitted(guest: Guest, id: string) {
  const pending = guest.pendingOrders.get(id);
  const order = found(pending?.order ?? findOrder(guest, id), 'order');
  return {
    submittedOrder: {
      deepLinkUrl: '',
      ...order,
      totalPrice: order.originalTotalPrice,
      purchasePending: !!pending,
      discountAccount: guest.profile.discountAccount ?? [],
    },
    redirectView: pending?.waitingView ?? 'default',
    title: '',
    description: '',
  };
}

function replyTo(guest: Guest, trackingCode: string) {
  const tracked = found(guest.trackedOrders.get(trackingCode), 'order');
  const reply = submitted(guest, tracked.orderId);
  const { bare, ...form } = tracked.form ?? {};
  return bare ? reply.submittedOrder : { ...reply, ...form };
}

/**
 * Places an order, remembers it by its tracking code, and answers. A code that is known gets the same answer: when a
 * connection breaks, the guest's browser or phone sends the request again by itself.
 */
export function processOrder(request: ApiRequest<OrderBody>, price?: Pricing) {
  const { demo, guest, body } = request;
  const code = String(body.trackingCode);
  if (!guest.trackedOrders.has(code)) {
    guest.trackedOrders.set(code, { orderId: placeOrder(request, price).id, form: demo.orderReply });
    demo.orderReply = null;
  }
  return replyTo(guest, code);
}

export const ordersEndpoints: Endpoints = {
  'GET /orders': ({ guest }) => guest.orderHistory,
  'GET /activeorders': ({ guest }) => guest.activeOrders,
  'GET /orders/{id}': unsigned(({ guest, id }) => found(findOrder(guest, id), 'order')),

  // `eventId` may also be a venue's. A refused code is a success without `code`, and so is an action code.
  'GET /promocode': ({ demo, query }) => {
    const discount = findPromoCode(demo, query.get('promoCode'));
    return discount ? withoutOurMarks(discount) : {};
  },

  'POST /orders/process': withBody(submittedOrder, request => processOrder(request)),

  // For an app that got no answer to its order.
  'GET /orders/trackingcode/{code}': ({ guest, code }) => replyTo(guest, code),

  // After the push message "updatesubmittedorder".
  'GET /orders/submitted/{id}': ({ guest, id }) => submitted(guest, id),

  'GET /orders/{id}/cancel': ({ guest, id }) => {
    if (guest.pendingOrders.delete(id))
      return { title: 'Tilaus peruttu', description: 'Tilausta ei veloitettu.' };
    found(findOrder(guest, id), 'order');
    throw new Refusal(400, 'Tilausta ei voi perua', 'Tilaus on jo maksettu.');
  },

  'GET /orders/{id}/sendReceipt': ({ demo, guest, id }) => {
    const { orderNumber, originalTotalPrice } = found(findOrder(guest, id), 'order');
    sendMail(demo, {
      to: guest.profile.email ?? '',
      subject: `Kuitti tilauksesta ${orderNumber}`,
      text: `Yhteensä ${originalTotalPrice.toFixed(2)} €. Kiitos!`,
    });
    return {};
  },

  'POST /rating/purchaseorder': withBody(
    object({
      type: oneOf('rating'),
      stars: nothing,
      rating: oneOf(1, 2, 3, 4),
      purchaseOrderId: text,
      freeText: text,
    }),
    ({ guest, body: { rating, purchaseOrderId } }) => {
      found(findOrder(guest, purchaseOrderId), 'order').userRating = rating;
      return { rating };
    },
  ),
};
