import {
  TYPE_DISCOUNTACCOUNT,
  TYPE_MARKETINGMESSAGE,
  TYPE_ORDERSTATUS,
  TYPE_UPDATE_STAMPS,
} from '@/api/pushTypes';
import type { PushPayload, PushType } from '@/api/records';

const isId = (id: unknown) => typeof id === 'number' || (typeof id === 'string' && id !== '');

const needs = new Map<PushType, (payload: PushPayload) => boolean>([
  [
    TYPE_ORDERSTATUS,
    ({ orderStatus }) => isId(orderStatus?.orderId) && typeof orderStatus?.code === 'string',
  ],
  [TYPE_MARKETINGMESSAGE, ({ marketingMessage }) => isId(marketingMessage?.campaignId)],
  [TYPE_UPDATE_STAMPS, ({ stampCardId }) => isId(stampCardId)],
  [
    TYPE_DISCOUNTACCOUNT,
    ({ discountAccount }) =>
      Array.isArray(discountAccount) &&
      discountAccount.every(account => typeof account?.currencyCode === 'string'),
  ],
]);

/** Whether a push brings what its type is about. One that doesn't is shown nowhere and changes nothing. */
export const hasItsData = (payload: PushPayload | undefined) =>
  typeof payload?.type === 'string' && (needs.get(payload.type)?.(payload) ?? true);
