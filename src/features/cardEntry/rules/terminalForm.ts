import type { EnteredCard } from '@/platform/cardTokeniser/contract';
import { siteOf } from '@/platform/links/address';
import type { WebViewSource } from '@/platform/WebView/contract';
import { digitsOf, type CardBrand } from './cardNumber';

export type TerminalCard = EnteredCard & { cardType: CardBrand };

/** `site` is the only one that gets the card, and whose receipt counts. */
export type TerminalForm = { source: WebViewSource; site: string; orderNumber: string };

const ORDER_NUMBER = 's-f-1-36_order-number';
const SUBMIT_FIELD = 's-t-1-40_submit';

const fieldsIn = (value: unknown): Record<string, unknown> => (typeof value === 'object' ? { ...value } : {});
const isSafeSite = (site: string) => /^https:|^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(site);

/** The form that the platform's reply describes; none where a card couldn't be sent to it safely. */
export function prepareVerifoneWebViewParams(reply: unknown): TerminalForm | null {
  const { actionUrl: uri, method, parameters } = fieldsIn(reply);
  if (typeof uri !== 'string') return null;
  const site = siteOf(uri);
  if (!site || !isSafeSite(site)) return null;
  const fields = fieldsIn(parameters);
  const body = [...Object.entries(fields).map(([name, value]) => `${name}=${value}`), SUBMIT_FIELD].join('&');
  // Android refuses a GET with a body.
  const source: WebViewSource = /^get$/i.test(`${method}`) ? { uri } : { uri, method: 'POST', body };
  return { source, site, orderNumber: `${fields[ORDER_NUMBER]}` };
}

/** Which of the service's pages has loaded, if any. */
export function stepAt({ site, orderNumber }: TerminalForm, address: string | null) {
  if (address === null || siteOf(address) !== site) return undefined;
  if (address.endsWith('/payment')) return 'form';
  if (address.endsWith('/receipt')) return 'receipt';
  const withOrder = address.includes('/payment') && address.includes(`${ORDER_NUMBER}=${orderNumber}`);
  return withOrder ? 'formAgain' : undefined;
}

/** The view may have gone on to another site by the time that a script runs. */
const onlyAt = (site: string, script: string) => `(function () {
  if (location.origin !== ${JSON.stringify(site)}) return;
  function field(name) { return document.querySelector('[autocomplete="' + name + '"]'); }
  ${script}
})(); true;`;

/** Fills the fields, which it knows by their standard `autocomplete` names, and sends the form. */
export function fillScript(site: string, { number, expMonth, expYear, cvc }: EnteredCard) {
  const values = {
    'cc-number': digitsOf(number),
    'cc-exp-month': expMonth,
    'cc-exp-year': expYear,
    'cc-csc': cvc,
  };
  return onlyAt(
    site,
    `var values = ${JSON.stringify(values)};
    if (!Object.keys(values).every(field)) return;
    Object.keys(values).forEach(function (name) { field(name).value = values[name]; });
    var form = field('cc-number').form;
    var button = form.querySelector('[type="submit"]');
    if (button) button.click(); else form.submit();`,
  );
}

/** A form that is still there answers with its errors. */
export const askScript = (site: string) =>
  onlyAt(
    site,
    `var errors = Array.from(document.querySelectorAll('.error, [role="alert"]'), function (element) {
      return element.textContent;
    }).join(' ').trim();
    window.postMessage(JSON.stringify(field('cc-number')
      ? { type: 'getFormErrors', errors: errors }
      : { type: 'checkIfFormIsStillThere', formExists: false }));`,
  );

/** A form's errors may quote the card, so they come without their digits. */
export function readAnswer(text: string): 'gone' | { errors: string } | undefined {
  try {
    const { type, formExists, errors } = fieldsIn(JSON.parse(text));
    if (type === 'checkIfFormIsStillThere' && formExists === false) return 'gone';
    return type === 'getFormErrors' ? { errors: String(errors ?? '').replace(/\d/g, '*') } : undefined;
  } catch {
    return undefined;
  }
}
