import { findDiscount, withoutOurMarks } from '../state/codes';
import type { Guest } from '../state/guests';
import { sendMail } from '../state/mails';
import { findOrder } from '../state/orders';
import type { Endpoints } from '../wire/endpoint';
import { unsigned, withBody } from '../wire/endpoint';
import { found } from '../wire/Refusal';
import { nothing, object, oneOf, text } from '../wire/shape';
import { placeOrder, submittedOrder } from './placeOrder';

function replyTo(guest: Guest, trackingCode: string) {
  const tracked = found(guest.trackedOrders.get(trackingCode), 'order');
  const discountAccount = guest.profile.discountAccount ?? [];
  const order = { ...found(findOrder(guest, tracked.orderId), 'order'), discountAccount };
  const { bare, ...form } = tracked.form ?? {};
  return bare
    ? order
    : { submittedOrder: order, redirectView: 'default', title: '', description: '', ...form };
}

export const ordersEndpoints: Endpoints = {
  'GET /orders': ({ guest }) => guest.orderHistory,
  'GET /activeorders': ({ guest }) => guest.activeOrders,
  'GET /orders/{id}': unsigned(({ guest, id }) => found(findOrder(guest, id), 'order')),

  // `eventId` may also be a venue's. A refused code is a success without `code`.
  'GET /promocode': ({ demo, guest, query }) => {
    const discount = findDiscount(demo, guest, query.get('promoCode'));
    return discount ? withoutOurMarks(discount) : {};
  },

  'POST /orders/process': withBody(submittedOrder, request => {
    const { demo, guest, body } = request;
    const code = String(body.trackingCode);
    guest.trackedOrders.set(code, { orderId: placeOrder(request).id, form: demo.orderReply });
    demo.orderReply = null;
    return replyTo(guest, code);
  }),

  // For an app that got no answer to its order.
  'GET /orders/trackingcode/{code}': ({ guest, code }) => replyTo(guest, code),

  // After the push message "updatesubmittedorder".
  'GET /orders/submitted/{id}': ({ guest, id }) => {
    const { verificationCode, originalTotalPrice } = found(findOrder(guest, id), 'order');
    return {
      submittedOrder: {
        id,
        deepLinkUrl: '',
        totalPrice: originalTotalPrice,
        purchasePending: false,
        verificationCode,
      },
      redirectView: 'default',
      title: '',
      description: '',
    };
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
