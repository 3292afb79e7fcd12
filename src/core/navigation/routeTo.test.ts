import type { ComponentType } from 'react';
import { _navPages } from './_navPages';
import type { Navigator, ScreenProps } from './Navigator';
import type { RouteRecord } from './RouteRecord';
import { routeTo } from './routeTo';

it('makes a new copy of the entry each time, with the parameters on top', () => {
  expect(routeTo('CartPage')).not.toBe(_navPages.CartPage);
  expect(routeTo('OrderDetailsPage', { orderId: 'o1', defaultToolbar: false })).toEqual({
    ..._navPages.OrderDetailsPage,
    orderId: 'o1',
    defaultToolbar: false,
  });
});

/** Never called: the type check fails when one of these lines begins to compile. */
export function refused(navigator: Navigator, any: RouteRecord, { route }: ScreenProps<'OrderDetailsPage'>) {
  // @ts-expect-error the order is missing
  routeTo('OrderDetailsPage');
  // @ts-expect-error misspelt
  routeTo('OrderDetailsPage', { orderId: route.orderId, navtitle: 'Order' });
  // @ts-expect-error another page's parameter
  routeTo('CartPage', { orderId: route.orderId });
  // @ts-expect-error one of the two pages needs an order
  routeTo(any.index ? 'CartPage' : 'OrderDetailsPage');
  // @ts-expect-error the bare entry has no order
  navigator.push(_navPages.OrderDetailsPage);
  // @ts-expect-error misspelt
  void route.orderID;
  // @ts-expect-error a screen that needs an order can't stand for the cart
  const cart: ComponentType<ScreenProps<'CartPage'>> = (_: ScreenProps<'OrderDetailsPage'>) => null;
  void cart;
  // @ts-expect-error only its title tells that a route has an order
  void any.orderId;
}
