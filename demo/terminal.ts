import type { Demo } from './state/Demo';
import type { Transaction } from './state/transactions';
import { findRow } from './wire/endpoint';
import type { Exchange } from './wire/exchange';

/**
 * The card terminal's side of a payment. In the browser its stand-in asks the guest and then reports here, to
 * the addresses that the platform gave with the transaction. It is no part of the platform: it signs nothing,
 * and no lock stops it. A registration comes with the card, as {methodCode, last4, expiryMonth, expiryYear}.
 */
const reports: Record<string, (transaction: Transaction, card?: Transaction['card']) => void> = {
  'POST /terminal/{id}/success': (transaction, card) =>
    Object.assign(transaction, { state: 'authorised', card }),
  'POST /terminal/{id}/error': transaction => Object.assign(transaction, { state: 'failed' }),
};

export async function answerTerminal({ transactions }: Demo, exchange: Exchange) {
  const text = await exchange.readText();
  const report = findRow(reports, exchange.method, exchange.path);
  const transaction = transactions.find(({ id }) => id === report?.params.id);
  // A terminal that got no answer reports its success again.
  if (report && transaction?.state === 'authorised' && exchange.path.endsWith('/success'))
    return exchange.sendJson(200, {});
  if (!report || transaction?.state !== 'opened')
    return exchange.sendJson(404, { title: 'No such open transaction' });
  report.row(transaction, text ? JSON.parse(text) : undefined);
  exchange.sendJson(200, {});
}
