import { addCard } from '../state/cards';
import { cardOf } from '../state/guests';
import { findTransaction, openTransaction } from '../state/transactions';
import type { Endpoints } from '../wire/endpoint';
import { withBody } from '../wire/endpoint';
import { found, Refusal } from '../wire/Refusal';
import { number, object, optional, record, text } from '../wire/shape';

/** The id that stands for a card that isn't stored: the guest types it in at the terminal. */
const ANY_CARD = 'nets-any';

export const paymentsEndpoints: Endpoints = {
  'GET /paymentmethods': ({ guest }) => guest.paymentMethods,

  // The guest has given a card another name.
  'PUT /paymentmethods/{id}': withBody(record, ({ guest, id, body }) => {
    found(cardOf(guest, id), 'card').cardName = String(body.cardName ?? '');
    return guest.paymentMethods;
  }),

  'DELETE /paymentmethods/{id}': ({ guest, id }) => {
    const removed = found(cardOf(guest, id), 'card');
    guest.paymentMethods = guest.paymentMethods.filter(card => card !== removed);
    const [first] = guest.paymentMethods;
    if (removed.default && first) first.default = true;
    return guest.paymentMethods;
  },

  // Who gets the money for a product. Without `merchantId` the app doesn't open the terminal.
  'POST /paymentmethods/netaxept/merchantforpayment': withBody(
    object({ productId: text }),
    ({ demo, body }) => {
      const onSale = Object.values(demo.world.productData).some(({ products }) =>
        products.some(({ id }) => id === body.productId),
      );
      return onSale ? { merchantId: 'feldraven-demo', currencyCode: 'EUR' } : {};
    },
  ),

  'POST /paymentmethods/netaxept/init/payment': withBody(
    object({ paymentMethodId: text, amount: number, productId: optional(text) }),
    ({ demo, guest, body: { paymentMethodId, amount }, origin, violation }) => {
      if (!Number.isInteger(amount)) violation(`the amount ${amount} isn't a whole number of cents`);
      if (paymentMethodId !== ANY_CARD) found(cardOf(guest, paymentMethodId), 'card');
      return openTransaction(demo, guest, origin, { kind: 'payment', paymentMethodId, amount });
    },
  ),

  'POST /paymentmethods/netaxept/init/addcard': ({ demo, guest, origin }) =>
    openTransaction(demo, guest, origin, { kind: 'registration' }),

  // The terminal has registered a card: it is now the guest's, and selected in this answer.
  'POST /paymentmethods/netaxept/complete/{id}': ({ demo, guest, id, violation }) => {
    const transaction = found(findTransaction(demo, guest, id), 'transaction');
    // A payment is completed while its order is on the way: either may come first.
    if (transaction.kind === 'payment' && ['authorised', 'used'].includes(transaction.state)) return {};
    if (transaction.state === 'authorised' && transaction.card) {
      const added = addCard(demo, guest, transaction.card);
      Object.assign(transaction, { state: 'used', becameId: added.id });
    }
    if (transaction.kind !== 'registration' || transaction.state !== 'used') {
      violation(`transaction ${id} is no registration that can be completed: it is ${transaction.state}`);
      throw new Refusal(400, 'Kortin lisääminen ei onnistunut');
    }
    return guest.paymentMethods.map(card =>
      card.id === transaction.becameId ? { ...card, selected: true } : card,
    );
  },
};
