import { appFacts } from '../appFacts';
import { linkedServices } from '../realServices/linkedServices';
import { watched } from '../watched';
import type { CardPayment, CardPaymentError, CardPaymentListener } from './contract';
import type { CardFacts } from './readCard';

/**
 * Stands in for the card-payment SDK inside the app: `CardPaymentHost` shows its form, and the outcome is
 * reported to the addresses that came with the transaction.
 */
export interface CardRun {
  /** Whether a card is being registered; else one is charged. */
  registersCard: boolean;
  cvcRequired: boolean;
  order?: { amount: number; currencyCode: string };
  storedCard?: { cardName: string; methodName: string; expiry: string };
}

type Transaction = { id: string; redirectSuccess: string; redirectError: string };

let listener: CardPaymentListener | undefined;
let askTransaction: (() => void) | undefined;
let giveTransaction: ((transaction: Transaction) => void) | undefined;
let confirmedRun: CardRun | undefined;
let isTestMode = false;
let next: CardRun = { registersCard: false, cvcRequired: true };

/** The run whose form is on the screen. */
export const openRun = watched<CardRun | null>(null);

/** The run whose success is on its way to the payment service: the money may be gone already. */
export const reportedRun = watched<CardRun | null>(null);

/** Nobody can give a reported run up, so it has to end by itself. */
const REPORT_TIMEOUT = 15000;

function finish(run: CardRun, error?: CardPaymentError) {
  if (openRun.get() !== run) return;
  openRun.set(null);
  if (error) listener?.onError(error);
  else listener?.onSuccess();
}

async function report(address: string, card?: CardFacts): Promise<'taken' | 'refused' | 'unknown'> {
  const headers = { 'Content-Type': 'application/json' };
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), REPORT_TIMEOUT);
  const request = { method: 'POST', headers, body: card && JSON.stringify(card), signal: patience.signal };
  try {
    const { ok, status } = await fetch(address, request);
    if (ok) return 'taken';
    return status < 500 ? 'refused' : 'unknown';
  } catch {
    return 'unknown';
  } finally {
    clearTimeout(timer);
  }
}

/** A transaction is charged once however often it is reported, so a lost answer can be asked for again. */
async function reportSuccess(address: string, card?: CardFacts): Promise<CardPaymentError | undefined> {
  const answer = await report(address, card);
  if (answer === 'refused') return { message: appFacts.text('paymentServiceUnreachable') };
  if (answer === 'taken' || (await report(address, card)) === 'taken') return undefined;
  return { message: appFacts.text('paymentServiceUnreachable'), inDoubt: true };
}

export function cancelRun(run: CardRun) {
  if (reportedRun.get() !== run) finish(run, { message: appFacts.text('cardPaymentCancelled') });
}

/** The guest has confirmed; `card` when it was typed in. The bank declines where `declined` is set. */
export async function confirmRun(run: CardRun, { card, declined }: { card?: CardFacts; declined: boolean }) {
  // A second press can come before the form has disabled its button.
  if (confirmedRun === run) return;
  confirmedRun = run;
  try {
    const transaction = await new Promise<Transaction>((resolve, reject) => {
      giveTransaction = resolve;
      if (askTransaction) askTransaction();
      else reject(new Error('Nobody gives the transaction'));
    });
    if (!transaction.id) throw new Error('There is no transaction');
    const givenUp = openRun.get() !== run;
    if (givenUp || declined) {
      await report(transaction.redirectError);
      return finish(run, { message: appFacts.text('cardDeclined') });
    }
    reportedRun.set(run);
    finish(run, await reportSuccess(transaction.redirectSuccess, run.registersCard ? card : undefined));
  } catch {
    finish(run, { message: appFacts.text('paymentServiceUnreachable') });
  }
}

const standIn: CardPayment = {
  listen(to) {
    listener = to;
  },
  listenStart(handler) {
    askTransaction = handler;
  },
  unsubscribeStart() {
    askTransaction = undefined;
  },
  start() {
    // No bank stands behind this form: where money is real, it must not call anything paid.
    if (isTestMode) openRun.set({ ...next });
    else listener?.onError({ message: appFacts.text('cardPaymentsUnavailable') });
  },
  resetTransactionInfo() {
    next = { registersCard: false, cvcRequired: true };
  },
  buildMerchantInfo(_merchantId, testMode, cvcRequired, registersCard) {
    isTestMode = testMode;
    next = { ...next, cvcRequired, registersCard };
  },
  buildOrderInfo(amount, currencyCode) {
    next = { ...next, order: { amount, currencyCode } };
  },
  buildTokenCardInfo(cardName, methodName, expiry, cvcRequired) {
    next = { ...next, cvcRequired, storedCard: { cardName, methodName, expiry } };
  },
  buildTransactionInfo: (id, redirectSuccess, redirectError) =>
    giveTransaction?.({ id, redirectSuccess, redirectError }),
  // The empty transaction that comes before it has ended the run already.
  setRegisterApiError() {},
};

export const NetsSdk = linkedServices.cardPayment?.() ?? standIn;
