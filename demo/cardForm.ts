/*
 * Leads a card registration through its steps: payment, for one security code also confirm, then
 * receipt. The transaction holds the progress, in its state and card, so a request for a step that
 * doesn't fit is redirected to one that does. Both ways to the end pass through keepCard.
 */
import { readCard } from '../src/platform/cardPayment/readCard';
import { addCard } from './state/cards';
import type { Demo } from './state/Demo';
import { matchPath } from './wire/endpoint';
import type { Exchange } from './wire/exchange';
import { layout } from './world/pages/layout';

const html = 'text/html; charset=utf-8';
const DECLINING_CODE = '000';
const CONFIRMING_CODE = '111';

const labels = {
  'cc-number': 'Kortin numero',
  'cc-exp-month': 'Kuukausi',
  'cc-exp-year': 'Vuosi',
  'cc-csc': 'Turvakoodi',
};
/**
 * The keys of the labels serve twice: as the field names read back below and as the autocomplete
 * tokens by which a browser fills in a card.
 */
const inputs = Object.entries(labels)
  .map(([name, label]) => `<p><label>${label} <input name="${name}" autocomplete="${name}"></label></p>`)
  .join('');
const form = (action: string, content: string, button: string) =>
  `<form method="post" action="${action}">${content}<button type="submit">${button}</button></form>`;

/**
 * The terminal service's web form, from "…/payment" to "…/receipt". It is no part of the platform, and what is
 * typed into it isn't logged.
 */
export async function answerCardForm(demo: Demo, exchange: Exchange) {
  const typed = new URLSearchParams(await exchange.readText());
  const { id, step } = matchPath('/cardform/{id}/{step}', exchange.path) ?? {};
  const transaction = demo.transactions.find(other => other.id === id && other.kind === 'registration');
  const guest = demo.guests.find(({ profile }) => profile.id === transaction?.guestId);
  const show = (title: string, body: string, status = 200) =>
    exchange.send(status, html, layout(title, body));
  // A 303 makes the browser fetch the next step with GET, so reloading that page doesn't post the
  // card again.
  const leadTo = (next: string) => exchange.send(303, html, '', { Location: `/cardform/${id}/${next}` });
  if (!transaction || !guest) return show('Lomaketta ei löydy', '', 404);

  // Marking the transaction used sends later requests to the receipt, before they could add the
  // card again.
  const keepCard = () => {
    if (transaction.card) addCard(demo, guest, transaction.card);
    transaction.state = 'used';
    leadTo('receipt');
  };

  if (transaction.state === 'used')
    return step === 'receipt' ? show('Kiitos!', '<p>Kortti on lisätty.</p>') : leadTo('receipt');
  if (step === 'confirm' && transaction.card) {
    if (exchange.method === 'POST') return keepCard();
    const question = `<h2>Kortti •••• ${transaction.card.last4}</h2><p>Pankkisi pyytää vahvistamaan kortin lisäämisen.</p>`;
    return show('Pankin vahvistus', form('confirm', question, 'Vahvista'));
  }
  // Also catches a confirm step reached before there is a card.
  if (step !== 'payment') return leadTo('payment');

  const showForm = (error = '') => show('Maksukortti', form('payment', error + inputs, 'Lisää kortti'));
  const number = typed.get('cc-number');
  // Null means that the field wasn't sent, as on first opening. A field sent empty is '' and goes
  // on to be checked.
  if (number === null) return showForm();
  const cvc = typed.get('cc-csc') ?? '';
  const card = readCard({ number, cvc, expiry: `${typed.get('cc-exp-month')}/${typed.get('cc-exp-year')}` });
  // Like real forms, it quotes the card.
  if (typeof card === 'string' || cvc === DECLINING_CODE)
    return showForm(`<p role="alert">Korttia ${number.replace(/\D/g, '')} ei hyväksytty.</p>`);
  // Stored before the choice below, since keepCard and the confirm step both read it from here. A
  // method code "nets-visa" becomes "verifone-visa".
  transaction.card = { ...card, methodCode: card.methodCode.replace('nets', 'verifone') };
  return cvc === CONFIRMING_CODE ? leadTo('confirm') : keepCard();
}
