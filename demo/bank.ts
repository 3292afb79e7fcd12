/*
 * Serves the payment pages of a pending order. The method decides whether the order is only looked
 * up or also settled, and what came back picks one of three pages: not found, paid, or the form
 * that posts to the same address.
 */
import type { Demo } from './state/Demo';
import { findPendingOrder, settlePendingOrder } from './state/pendingOrders';
import type { Exchange } from './wire/exchange';
import { layout } from './world/pages/layout';

/** Stands for the app in which a pending order is paid: "/bank/{id}" shows the payment, a POST there makes it. */
export function answerBank(demo: Demo, exchange: Exchange) {
  const id = exchange.path.slice('/bank/'.length);
  const send = (status: number, body: string) =>
    exchange.send(status, 'text/html; charset=utf-8', layout('Demopankki', body, { accent: '#23407a' }));

  // Settling comes before the page is built, so "Maksettu" is shown only when it returned an
  // order.
  const order = exchange.method === 'POST' ? settlePendingOrder(demo, id) : findPendingOrder(demo, id);
  if (!order) return send(404, '<h2>Maksua ei löydy</h2><p>Tilaus on jo maksettu tai peruttu.</p>');
  if (exchange.method === 'POST') {
    return send(
      200,
      `<h2>Maksettu</h2>
<p>Voit sulkea tämän sivun.</p>
<p><a href="feldraven://payment/returning/${order.id}">Palaa puhelimen sovellukseen</a></p>`,
    );
  }
  // An amount of 12.5 is shown as "12,50 €".
  send(
    200,
    `<h2>Tilaus ${order.orderNumber}</h2>
<p>Tämä on esittely: rahaa ei liiku.</p>
<form method="post"><button>Maksa ${order.originalTotalPrice.toFixed(2).replace('.', ',')} €</button></form>`,
  );
}
