import type { OrderRecord, SubmitOrderPayload, SubmitOrderReply } from '@/api/records';
import { watchSession } from '@/core/session/sessionNumber';
import type { AppAction } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import type { AppMiddleware } from '@/core/state/middleware';
import { logError } from '@/platform/logError';
import type { PendingRequest, Send } from './apiCallMiddleware';
import { demandShape } from './endpointOf';
import { HttpError } from './HttpError';
import { passOn } from './passOn';
import { statusActionTable } from './statusActionTable';

/** A submitted order comes alone or as `submittedOrder` of a purchase's result. */
function orderActions(
  reply: OrderRecord & (SubmitOrderReply | { submittedOrder?: null }),
  payload: SubmitOrderPayload,
): AppAction[] {
  const orderInfo = reply.submittedOrder ?? reply;
  if (!orderInfo.id) throw new Error('The answer to an order names none');
  const purchaseResult = reply.submittedOrder ? reply : null;
  return [
    { type: actionTypes.SET_ORDER_INFO, orderInfo, purchaseResult, payload },
    { type: actionTypes.SET_DISCOUNT_ACCOUNT, discountAccount: orderInfo.discountAccount },
  ];
}

/** The guest has paid by the time these are answered: told of a failure, they would pay again. */
const purchases: string[] = [
  actionTypes.SUBMIT_ORDER,
  actionTypes.SUBMIT_SIIRTO_ORDER,
  actionTypes.BUY_MEMBERSHIP,
];

/** Holds a request action until its answer is there, then passes on what became of it, unless its guest has left. */
export const requestResolverMiddleware: AppMiddleware = store => next => action => {
  const pending = action as Partial<PendingRequest>;
  if (!pending.request) return next(action);
  return resolve(pending as PendingRequest, next as Send, store);
};

async function resolve(
  action: PendingRequest,
  next: Send,
  { dispatch, getState }: Parameters<AppMiddleware>[0],
) {
  const sessionLasts = watchSession(getState);
  const { request, isRSAA, type, SUCCESS = type, FAILURE = type, payload, ...rest } = action;
  const fail = (error: unknown) => passOn(next, { ...action, type: isRSAA ? FAILURE : type, error });

  let serverResponse;
  let accepted: AppAction[] = [];
  try {
    const response = await request;
    if (response.status !== 200) {
      // A refusal is one whatever its body: a proxy's has none, or a page.
      const body = await response.json().catch(() => null);
      const special = statusActionTable.get(String(body?.status))?.(action, body);
      if (special && sessionLasts()) passOn(next, special);
      throw new HttpError(response);
    }
    serverResponse = await response.json();
    demandShape(action.method, action.url || '', serverResponse);
    if (type === actionTypes.SUBMIT_ORDER)
      accepted = orderActions(serverResponse, payload as SubmitOrderPayload);
  } catch (error) {
    if (sessionLasts()) fail(error);
    return;
  }
  if (!sessionLasts()) return;

  for (const orderAction of accepted) passOn(dispatch, orderAction);
  const before = getState();
  try {
    next(isRSAA ? { ...rest, type: SUCCESS, serverResponse } : { ...action, serverResponse });
  } catch (error) {
    logError(SUCCESS, error);
    // A slice that throws leaves the whole state as it was; when a screen throws, the reply has been taken.
    if (getState() === before && !purchases.includes(type)) fail(error);
  }
}
