import type { OrderRecord, SubmitOrderPayload, SubmitOrderReply } from '@/api/records';
import { actionTypes } from '@/core/state/actionTypes';
import type { AppMiddleware } from '@/core/state/middleware';
import type { AppAction } from '@/core/state/Actions';
import type { PendingRequest, Send } from './apiCallMiddleware';
import { HttpError } from './HttpError';
import { passOn } from './passOn';
import { statusActionTable } from './statusActionTable';

/** A submitted order comes alone or as `submittedOrder` of a purchase's result. */
function orderActions(
  reply: OrderRecord & (SubmitOrderReply | { submittedOrder?: null }),
  payload: SubmitOrderPayload,
): AppAction[] {
  const orderInfo = reply.submittedOrder ?? reply;
  const purchaseResult = reply.submittedOrder ? reply : null;
  return [
    { type: actionTypes.SET_ORDER_INFO, orderInfo, purchaseResult, payload },
    { type: actionTypes.SET_DISCOUNT_ACCOUNT, discountAccount: orderInfo.discountAccount },
  ];
}

/** Holds a request action until its answer is there, then passes on what became of it. */
export const requestResolverMiddleware: AppMiddleware =
  ({ dispatch }) =>
  next =>
  action => {
    const pending = action as Partial<PendingRequest>;
    if (!pending.request) return next(action);
    return resolve(pending as PendingRequest, next as Send, dispatch);
  };

async function resolve(action: PendingRequest, next: Send, dispatch: (action: AppAction) => unknown) {
  const { request, isRSAA, type, SUCCESS = type, FAILURE = type, payload, ...rest } = action;
  const fail = (error: unknown) => passOn(next, { ...action, type: isRSAA ? FAILURE : type, error });

  let serverResponse;
  let accepted: AppAction[] = [];
  try {
    const response: Response = await request;
    if (response.status !== 200) {
      const body = await response.json();
      const special = statusActionTable.get(String(body?.status))?.(action, body);
      if (special) passOn(next, special);
      throw new HttpError(response);
    }
    serverResponse = await response.json();
    if (type === actionTypes.SUBMIT_ORDER)
      accepted = orderActions(serverResponse, payload as SubmitOrderPayload);
  } catch (error) {
    return fail(error);
  }

  for (const orderAction of accepted) passOn(dispatch, orderAction);
  passOn(next, isRSAA ? { ...rest, type: SUCCESS, serverResponse } : { ...action, serverResponse });
}
