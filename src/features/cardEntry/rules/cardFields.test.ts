import { fieldAfterSubmit, noCard, statusOf, withTyped } from './cardFields';
import { isRefusedNumber } from './cardNumber';

it('refuses other brands from the fourth digit on', () => {
  const numbers = ['378', '3782', '2220', '2221', '2720', '2721', '4000', '5000', '5599', '5600'];
  expect(numbers.filter(isRefusedNumber)).toEqual(['3782', '2220', '2721', '5600']);
});

it.each([
  ['', '', 'incomplete'],
  ['7', '07', 'incomplete'],
  ['13', '13', 'invalid'],
  ['123', '12/3', 'incomplete'],
  ['1/2039', '01/39', 'valid'],
  ['0120', '01/20', 'invalid'],
])('shows the expiry %j as %j, which is %s', (typed, shown, status) => {
  const card = withTyped(noCard, 'expiry', typed);
  expect([card.expiry, statusOf(card, 'expiry')]).toEqual([shown, status]);
});

it('leads to the field that is missing, and empties all with the number', () => {
  const card = { number: '4242 4242 4242 4242', expiry: '', cvc: '123' };
  expect([fieldAfterSubmit(card, 'cvc'), fieldAfterSubmit(card, 'expiry')]).toEqual(['expiry', undefined]);
  expect(withTyped(card, 'number', '')).toEqual(noCard);
});
