import type { ShoppingCart } from '@/api/records';
import type { CartBodies } from '@/api/v1/CartBodies';
import { isRecord } from '@/core/helpers/isRecord';
import { inSession } from '@/core/session/sessionNumber';
import { failureDialogs, showErrorDialog } from '@/core/state/outcomes/errorDialog';
import { call, put } from '@/core/state/workers/effects';

export type CartOperation = keyof CartBodies;

/** The client has a script of its own, which no start needs. */
const loadOperations = async () => (await import('@/api/v1/apiV1')).apiV1.shoppingCart;

const isCart = (payload: unknown): payload is ShoppingCart => isRecord(payload) && Boolean(payload.id);

/** Gives the cart as the server has it after an operation, or nothing. A failure is on record by then. */
export function* askForCart<Operation extends CartOperation>(
  operation: Operation,
  body: CartBodies[Operation],
): Generator<unknown, ShoppingCart | undefined> {
  let operations: Awaited<ReturnType<typeof loadOperations>>;
  try {
    operations = yield* inSession(call(loadOperations));
  } catch (rawError) {
    yield* put(showErrorDialog.action({ dialog: failureDialogs.network, rawError }));
    return undefined;
  }
  const { payload } = yield* operations[operation](body);
  return isCart(payload) ? payload : undefined;
}
