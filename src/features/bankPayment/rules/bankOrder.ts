import type { SubmitOrderReply } from '@/api/records';
import { HttpError } from '@/core/requests/HttpError';

/** A push asks about any of the guest's orders, and a reply that doesn't say is still pending. */
export const settles = (
  reply: SubmitOrderReply | null | undefined,
  orderId: string,
): reply is SubmitOrderReply =>
  reply?.submittedOrder?.id === orderId && reply.submittedOrder.purchasePending === false;

export const isUnknownOrder = (error: unknown) => error instanceof HttpError && error.response.status === 404;

/** Whether the bank's app sends the guest back from this order. */
export const isReturnLink = (url: string, orderId: string) =>
  url.includes('://payment/returning/') && url.split('/').at(-1) === orderId;
