/*
 * Adds paying by invoice or by Euroloan to a guest's payment methods after checking an identity
 * number. Both endpoints come from `grants` and differ only in the code and name they pass.
 */
import { FinnishSSN } from 'finnish-ssn';
import { newId } from '../state/Demo';
import { withBody, type Endpoints } from '../wire/endpoint';
import { Refusal } from '../wire/Refusal';
import { object, text } from '../wire/shape';

/** Gives the guest the method, once, and answers with all of them. The identity number isn't kept. */
const grants = (methodCode: string, methodName: string) =>
  withBody(object({ ssn: text }), ({ demo, guest: { paymentMethods }, body }) => {
    if (!FinnishSSN.validate(body.ssn))
      throw new Refusal(400, 'Henkilötunnus ei kelpaa', 'Tarkista henkilötunnus ja yritä uudelleen.');
    // Asking again adds nothing, but still answers with the list.
    if (!paymentMethods.some(method => method.methodCode === methodCode)) {
      // The method becomes the default only if the guest had none before, so an existing default
      // stays.
      paymentMethods.push({
        id: newId(demo, methodCode),
        methodCode,
        methodName,
        title: methodName,
        cardName: '',
        default: paymentMethods.length === 0,
      });
    }
    return paymentMethods;
  });

export const payLaterEndpoints: Endpoints = {
  'POST /paymentmethods/afterpay/init': grants('afterpay', 'Lasku'),
  'POST /paymentmethods/euroloan/init': grants('euroloan', 'Euroloan'),
};
