import type { OrderRecord, OrderStatusCode } from '@/api/records';
import { config } from '@/core/config/config';
import { shouldComponentBeaconsRender } from './shouldComponentBeaconsRender';

const orders = (...codes: OrderStatusCode[]) =>
  [{ id: 'o', statuses: codes.map(code => ({ code, timestamp: 0 })) }] as unknown as OrderRecord[];

it.each([
  ['no order', [], 'active', false],
  ['an order that is being made', orders('preparing', 'accepted'), 'active', true],
  ['an order that has been fetched', orders('completed', 'ready'), 'active', false],
  ['an app that has just begun', orders('ready'), null, false],
])('only for orders on their way, with %s', (_, active, appState, expected) => {
  Object.assign(config, { beaconsEnabled: true, foregroundBeaconsEnabled: false });
  expect(shouldComponentBeaconsRender(active, appState)).toBe(expected);

  config.foregroundBeaconsEnabled = true;
  expect(shouldComponentBeaconsRender(active, appState)).toBe(appState !== null);
});
