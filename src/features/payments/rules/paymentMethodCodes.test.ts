import { getNameOfIcon, getPaymentMethodListItemIconName } from './paymentMethodCodes';

it.each([
  ['stripe-master-card', 'cc-mastercard', 'cc-mastercard'],
  ['nets-master-card', 'cc-netsmaster-card', 'cc-mastercard'],
  ['mobilepay', 'cc-mobilepay', 'cc-mobilepay'],
])('%s has the icon %s in a list, and %s as a stored card', (code, listed, stored) => {
  expect([getPaymentMethodListItemIconName(code), getNameOfIcon(code)]).toEqual([listed, stored]);
});
