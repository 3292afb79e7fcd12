import type { OrderRecord, SubmitOrderPayload, SubmitOrderReply } from '@/api/records';
import { apiRequest } from '@/core/requests/apiRequest';
import { fetchData, type FetchFailure } from '@/core/requests/fetchData';
import { path } from '@/core/requests/path';
import type { RootState } from '@/core/state/RootState';

export type OrderReply = OrderRecord | SubmitOrderReply;

export type LookedUp = {
  found: { order: SubmitOrderPayload; reply: OrderReply }[];
  /** The server said nothing of these. */
  unknown: SubmitOrderPayload[];
};

/** Asks once whether the server has an order. Only a 404 says that it hasn't. */
export async function lookUpOrder(
  state: RootState,
  { trackingCode }: SubmitOrderPayload,
): Promise<OrderReply | 'missing' | 'unknown'> {
  const { url, options } = apiRequest(state, 'GET', path`/orders/trackingcode/${trackingCode}`);
  try {
    const { response } = await fetchData<OrderReply | null>(url, options);
    const order = response && 'submittedOrder' in response ? response.submittedOrder : response;
    return response && order?.id ? response : 'unknown';
  } catch (failure) {
    return (failure as FetchFailure | null)?.http?.response.status === 404 ? 'missing' : 'unknown';
  }
}

export async function lookUpOrders(state: RootState, orders: SubmitOrderPayload[]): Promise<LookedUp> {
  const replies = await Promise.all(
    orders.map(async order => ({ order, reply: await lookUpOrder(state, order) })),
  );
  return {
    found: replies.flatMap(({ order, reply }) => (typeof reply === 'string' ? [] : { order, reply })),
    unknown: replies.filter(({ reply }) => reply === 'unknown').map(({ order }) => order),
  };
}
