import {
  isLimitedMultipleOptions,
  isToday,
  ShoppingCartCoupon,
  ShoppingCartDeliveryTypeOption,
} from './viewModels';

it.each([
  [{ available: true }, [['cart', 'c', 'COMPENSATION_COUPON']]],
  [{ available: true, selected: true }, []],
  [{ available: false }, []],
])('selects a coupon only if that can change something: %j', (fields, calls) => {
  const onSelect = jest.fn();
  ShoppingCartCoupon(
    'cart',
    { id: 'c', originalCouponId: 'o', ...fields },
    onSelect,
    'COMPENSATION_COUPON',
  ).select();
  expect(onSelect.mock.calls).toEqual(calls);
});

it('tells the kind of a delivery by its type, and selects it by its id', () => {
  const onSelect = jest.fn();
  const option = ShoppingCartDeliveryTypeOption(
    'cart',
    { id: '7', name: '', type: 'HOMEDELIVERY' },
    onSelect,
  );
  expect(option).toMatchObject({
    isHomeDelivery: true,
    isPickup: false,
    isSeatDelivery: false,
    isVirtual: false,
  });
  option.select();
  expect(onSelect).toHaveBeenCalledWith('cart', '7');
});

it('knows a limited group of options, and today by the calendar', () => {
  const limited = [2, 0, -1, undefined].map(maximumSelectedCount =>
    isLimitedMultipleOptions({ maximumSelectedCount }),
  );
  expect(limited).toEqual([true, false, false, false]);
  const midnight = new Date().setHours(0, 0, 0, 0);
  expect([isToday(), isToday(midnight), isToday(midnight - 1)]).toEqual([true, true, false]);
});
