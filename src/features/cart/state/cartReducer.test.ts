import type { PaymentMethod, ProductRecord, ShopRecord } from '@/api/records';
import type { AppAction } from '@/core/state/Actions';
import { plain } from '@/core/state/maps/plain';
import { injectReducer } from '@/core/state/slice';
import { answer, begin, fail } from '@/core/state/testStore';
import { getCreditCards, selectCreditCard } from '@/features/payments/state/creditCardActions';
import { types as paymentTypes } from '@/features/payments/state/paymentMethodTypes';
import * as actions from './cartActions';
import type { CartLine } from './CartFields';
import { cartReducer } from './cartReducer';

const reducer = injectReducer(cartReducer.initial(), cartReducer.handlers);
const after = (...steps: AppAction[]) => steps.reduce(reducer, cartReducer.initial());

const beer: ProductRecord = { id: 'beer', name: 'Beer', price: 3.3 };
const pizza: ProductRecord = {
  id: 'pizza',
  name: 'Pizza',
  price: 10,
  options: { name: 'Size', optionValues: ['S', 'L'] },
};
const bar: ShopRecord = {
  id: 'bar',
  name: 'Bar',
  deliveryType: 'PICKUP',
  products: ['beer', 'pizza'],
  minimumOrderSum: 5,
};
const shopWith = (fields: Partial<ShopRecord>): ShopRecord => ({ ...bar, ...fields });

const bound = actions.setCartRestrictions(bar);
const addBeer = actions.addToCart(beer, bar);
const addPizza = actions.addToCart({ ...pizza, selectedOption: ['L'] }, bar);
const removeBeer = actions.removeFromCart(beer);

describe('lines', () => {
  it.each<[string, AppAction[], { counts: number[]; total: number; sum: number; beers: number }]>([
    ['one line counts up', [addBeer, addBeer, addBeer], { counts: [3], total: 3, sum: 9.9, beers: 3 }],
    [
      'a line of its own for each choice',
      [addPizza, addPizza, addBeer],
      { counts: [1, 1, 1], total: 3, sum: 23.3, beers: 1 },
    ],
    [
      'one more of a line, without the shop',
      [addBeer, actions.addToCart(beer)],
      { counts: [2], total: 2, sum: 6.6, beers: 2 },
    ],
    ['one less', [addBeer, addBeer, addBeer, removeBeer], { counts: [2], total: 2, sum: 6.6, beers: 2 }],
    ['something that is not there', [addPizza, removeBeer], { counts: [1], total: 1, sum: 10, beers: 0 }],
    ['the last one', [addBeer, removeBeer], { counts: [], total: 0, sum: 0, beers: 0 }],
    ['everything', [addBeer, addPizza, actions.clearCart()], { counts: [], total: 0, sum: 0, beers: 0 }],
  ])('%s', (_, steps, expected) => {
    const cart = plain(after(bound, ...steps));
    expect({
      counts: cart.userCartProducts.map(line => line.count),
      total: cart.totalItemsCount,
      sum: cart.userCartSummary,
      beers: cart.productsCounter.bar?.beer ?? 0,
    }).toEqual(expected);
  });

  it('removes only the chosen one of two lines with options', () => {
    const cart = after(bound, actions.setProductWithOptions(pizza), addPizza, addPizza);
    const [first, second] = plain(cart).userCartProducts as [CartLine, CartLine];
    expect(first.subId).not.toBe(second.subId);
    expect(cart.get('productWithOptions')).toBeNull();

    const left = plain(reducer(cart, actions.removeFromCart(first)));
    expect(left.userCartProducts).toEqual([second]);
    expect(left.productsCounter.bar).toMatchObject({ pizza: 1 });
  });

  it('changes the options of the line that is edited, and of no other', () => {
    const cart = after(bound, addPizza, addPizza);
    const choices = (index: number) =>
      plain(reducer(cart, actions.updateCartProduct({ selectedOption: ['S'] }, index))).userCartProducts.map(
        line => line.selectedOption,
      );
    expect(choices(0)).toEqual([['S'], ['L']]);
    expect(choices(-1)).toEqual([['L'], ['L']]);
  });

  it('sells a line at the price that came while its options were chosen', () => {
    const filled = after(bound, addPizza);
    const [line] = plain(filled).userCartProducts as [CartLine];
    const dearer = actions.takePrices([{ ...pizza, price: 12 }]);
    const open = [actions.setProductWithOptions(line), dearer].reduce(reducer, filled);
    const chosen = { ...(open.get('productWithOptions') as CartLine), selectedOption: ['S'] };
    const cart = plain(reducer(open, actions.updateCartProduct(chosen, 0)));
    expect([cart.userCartProducts[0], cart.userCartSummary]).toMatchObject([
      { price: 12, selectedOption: ['S'] },
      12,
    ]);
  });

  it('changes nothing for a line that another device has removed, and finds one that has moved', () => {
    const both = after(bound, addPizza, addPizza);
    const [gone, moved] = plain(both).userCartProducts as [CartLine, CartLine];
    const cart = reducer(both, actions.removeFromCart(gone));
    const small = { selectedOption: ['S'] };

    for (const late of [actions.updateCartProduct({ ...gone, ...small }, 0), actions.removeFromCart(gone)])
      expect(plain(reducer(cart, late))).toEqual(plain(cart));
    const edited = reducer(cart, actions.updateCartProduct({ ...moved, ...small }, 1));
    expect(plain(edited).userCartProducts).toEqual([{ ...moved, ...small }]);
  });
});

describe('the shop', () => {
  it('lets go of the cart with the last piece, and keeps what the next binding replaces', () => {
    expect(plain(after(bound, addBeer, removeBeer)).restrictions).toMatchObject({
      shopId: null,
      deliveryCategory: null,
      minOrderSum: 5,
    });
  });

  it('takes the counts of a cart that moves to it', () => {
    const kiosk = shopWith({ id: 'kiosk', products: ['beer', 'water'], pickupPoint: 'Gate B' });
    const cart = plain(after(bound, addBeer, addBeer, actions.setCartRestrictions(kiosk)));
    expect(cart.productsCounter).toEqual({ kiosk: { beer: 2, water: 0 } });
    expect(cart.restrictions).toMatchObject({ shopId: 'kiosk', pickupPoint: 'Gate B' });
  });

  it.each<[string, ShopRecord, string[]]>([
    ['pickup shops that sell everything in the cart', bar, ['bar', 'both']],
    ['none for delivery to the seat', shopWith({ deliveryType: 'SEAT' }), []],
  ])('could be another: %s', (_, shop, expected) => {
    const features = {
      food: [bar, shopWith({ id: 'both', deliveryType: 'pickup', products: ['beer'] })],
      drinks: [
        shopWith({ id: 'both', products: ['pizza'] }),
        shopWith({ id: 'onlyBeer', products: ['beer'] }),
        shopWith({ id: 'toTheSeat', deliveryType: 'SEAT' }),
      ],
    };
    const cart = after(
      actions.setCartRestrictions(shop),
      addBeer,
      addPizza,
      actions.setPickupPointsList(features),
    );
    expect(plain(cart).availableDeliveryShops.map(({ id }) => id)).toEqual(expected);
  });
});

describe('the card', () => {
  const visa: PaymentMethod = { id: '1', methodCode: 'nets-visa' };
  const master: PaymentMethod = { id: '2', methodCode: 'nets-master-card', default: true };
  const invoice: PaymentMethod = { id: '3', methodCode: 'afterpay' };
  const all = [visa, master, invoice];
  const list = getCreditCards(all);
  const select = (card: PaymentMethod) => selectCreditCard(card);
  const refusing = (...disabledPaymentMethods: string[]) =>
    actions.setCartRestrictions(shopWith({ id: 'picky', disabledPaymentMethods }));

  it.each<[string, AppAction[], string | undefined]>([
    ['the default one', [list], '2'],
    ['the first, without a default one', [getCreditCards([visa, invoice])], '1'],
    [
      'none that no shop is known to accept',
      [getCreditCards([{ ...visa, methodCode: 'visa', default: true }])],
      undefined,
    ],
    ['the chosen one, after a new list', [list, select(invoice), list], '3'],
    ['another, when the chosen one was removed', [list, select(invoice), getCreditCards([visa])], '1'],
    ['none, when all were removed', [list, getCreditCards([])], undefined],
    ['the chosen one, after a failed request', [list, fail(getCreditCards())], '2'],

    [
      'still the chosen one, when the new shop accepts it',
      [list, select(invoice), refusing('nets-visa')],
      '3',
    ],
    ['the first accepted one, when the new shop refuses it', [list, refusing('nets-master-card')], '1'],
    ['none, when the shop refuses all', [list, refusing(...all.map(card => card.methodCode))], undefined],
    [
      'the default one again at the next shop',
      [list, refusing(...all.map(card => card.methodCode)), bound],
      '2',
    ],

    [
      'the one selected for the payment',
      [list, { type: paymentTypes.SELECT_PAYMENT_METHOD, paymentMethod: visa }],
      '1',
    ],
    [
      'one that was just registered',
      [
        list,
        { type: paymentTypes.SELECT_PAYMENT_METHOD, paymentMethod: { ...visa, id: '4' } },
        { type: paymentTypes.COMPLETE_ADD_TRANSACTION.SUCCESS, response: [...all, { ...visa, id: '4' }] },
      ],
      '4',
    ],

    ['still the selected one, after an empty copy', [list, select(invoice), actions.synchronizeCart()], '3'],
    ['the one of the copy', [list, actions.synchronizeCart({ selectedCreditCard: visa })], '1'],
    [
      'not a removed one of the copy',
      [list, actions.synchronizeCart({ selectedCreditCard: { id: 'gone' } })],
      '2',
    ],
  ])('is %s', (_, steps, expected) => {
    expect(
      after(...steps)
        .get('selectedCreditCard')
        .get('id'),
    ).toBe(expected);
  });
});

const askForCode = actions.getPromoCode('typed', 'match');

it.each<[string, AppAction, object]>([
  [
    'accepted',
    answer(askForCode, { code: 'TYPED', totalDiscountPrice: 5 }),
    { promoCode: 'typed', promoCodeDiscount: { code: 'TYPED', totalDiscountPrice: 5 } },
  ],
  ['refused', answer(askForCode, {}), { promoCode: null, promoCodeDiscount: { error: true } }],
  ['not answered', fail(askForCode), { promoCode: 'old', promoCodeDiscount: { code: 'OLD' } }],
])('refuses a promo code only when the server does: %s', (_, outcome, expected) => {
  const cart = after(actions.setPromoCodeDiscount('old', { code: 'OLD' }), begin(askForCode), outcome);
  expect(plain(cart)).toMatchObject({ ...expected, promoCodeLoading: false });
});
