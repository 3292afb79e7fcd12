/*
 * Adds cards to a demo guest's payment methods, reading brand, last digits and expiry straight
 * from the token. Both provider endpoints go through `register`. The one for form parameters opens
 * a registration transaction instead and puts its id into both the form's address and its order
 * number.
 */
import { addCard } from '../state/cards';
import { openTransaction } from '../state/transactions';
import { withBody, type ApiRequest, type Endpoints } from '../wire/endpoint';
import { Refusal } from '../wire/Refusal';
import { flag, number, object, record, text } from '../wire/shape';

/** The providers' stand-ins send "demo:visa:4242:12:2039". */
function register({ demo, guest }: ApiRequest, provider: string, token: unknown, claimedCode?: unknown) {
  // A token of any other form leaves all the parts undefined, which the check of `last4` catches.
  const [, brand, last4, month, year] =
    /^demo:(visa|master-card):(\d{4}):(\d\d?):(\d{4})$/.exec(String(token)) ?? [];
  const methodCode = `${provider}-${brand}`;
  // A claimed code must equal the one built from the token, such as 'adyen-visa'. The `adyen`
  // endpoint turns a missing code into '', which is refused, while `stripe` claims none and skips
  // the comparison.
  if (!last4 || (claimedCode ?? methodCode) !== methodCode)
    throw new Refusal(400, 'Kortin lisääminen ei onnistunut');
  addCard(demo, guest, { methodCode, last4, expiryMonth: Number(month), expiryYear: Number(year) });
  return guest.paymentMethods;
}

/** Cards that are typed into the app's own page. */
export const cardEntryEndpoints: Endpoints = {
  'POST /paymentmethods/stripe/': withBody(record, request =>
    register(request, 'stripe', request.body.tokenId),
  ),
  'POST /paymentmethods/adyen/': withBody(record, request =>
    register(request, 'adyen', request.body.adyenTokenId, request.body.methodCode ?? ''),
  ),

  'GET /paymentmethods/addccpostparameters/{id}': ({ demo, guest, origin }) => {
    const { transactionId } = openTransaction(demo, guest, origin, { kind: 'registration' });
    return {
      actionUrl: `${origin}/cardform/${transactionId}/payment`,
      method: 'POST',
      parameters: { 's-f-1-36_order-number': transactionId },
    };
  },
  'POST /paymentmethods/reporterror': withBody(
    object({ creationTime: number, error: flag, message: text }),
    () => ({}),
  ),
};
