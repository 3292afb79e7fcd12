import { actionTypes } from '@/core/state/actionTypes';
import type { AppMiddleware } from '@/core/state/middleware';
import type { AppAction } from '@/core/state/slice';
import { HttpError } from './HttpError';
import { passOn } from './passOn';
import { statusActionTable } from './statusActionTable';

type Send = (action: AppAction) => unknown;

/** A submitted order comes alone or as `submittedOrder` of a purchase's result. */
function orderActions(reply: AppAction['serverResponse'], payload: unknown): AppAction[] {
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
    if (!action.request) return next(action);
    return resolve(action, next, dispatch);
  };

async function resolve(action: AppAction, next: Send, dispatch: Send) {
  const { request, isRSAA, SUCCESS, FAILURE, payload, type, ...rest } = action;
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
    if (type === actionTypes.SUBMIT_ORDER) accepted = orderActions(serverResponse, payload);
  } catch (error) {
    return fail(error);
  }

  for (const orderAction of accepted) passOn(dispatch, orderAction);
  passOn(next, isRSAA ? { ...rest, type: SUCCESS, serverResponse } : { ...action, serverResponse });
}
