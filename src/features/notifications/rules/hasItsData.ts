import type { PushPayload, PushType } from '@/api/records';

const isId = (id: unknown) => typeof id === 'number' || (typeof id === 'string' && id !== '');

const needs = new Map<PushType, (payload: PushPayload) => boolean>([
  ['orderstatus', ({ orderStatus }) => isId(orderStatus?.orderId) && typeof orderStatus?.code === 'string'],
  ['marketingmessage', ({ marketingMessage }) => isId(marketingMessage?.campaignId)],
  ['updatestamps', ({ stampCardId }) => isId(stampCardId)],
  [
    'discountaccount',
    ({ discountAccount }) =>
      Array.isArray(discountAccount) &&
      discountAccount.every(account => typeof account?.currencyCode === 'string'),
  ],
]);

/** Whether a push brings what its type is about. One that doesn't is shown nowhere and changes nothing. */
export const hasItsData = (payload: PushPayload | undefined) =>
  typeof payload?.type === 'string' && (needs.get(payload.type)?.(payload) ?? true);
