import type { SubmitOrderReply } from '@/api/records';

/** A push asks about any of the guest's orders, and a reply that doesn't say is still pending. */
export const settles = (
  reply: SubmitOrderReply | null | undefined,
  orderId: string,
): reply is SubmitOrderReply =>
  reply?.submittedOrder?.id === orderId && reply.submittedOrder.purchasePending === false;

/** Whether the bank's app sends the guest back from this order. */
export const isReturnLink = (url: string, orderId: string) =>
  url.includes('://payment/returning/') && url.split('/').at(-1) === orderId;
