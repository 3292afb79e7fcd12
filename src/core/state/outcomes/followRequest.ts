import type { ActionOf, ActionType } from '../Actions';
import type { Handlers } from '../slice';
import { RequestStatus, type RequestData } from './requestStatus';

type NameIn<Type> = Type extends `${infer Name}_REQUEST` ? Name : never;
type Step<Name extends string, Ending extends string> = Extract<`${Name}_${Ending}`, ActionType>;
type ReplyOf<Action> = Action extends { response: infer Reply } | { serverResponse: infer Reply }
  ? NonNullable<Reply>
  : never;

/** What the steps of both generations may hold. */
type Outcome = { type: string; response?: unknown; serverResponse?: unknown; error?: unknown };

/**
 * The handlers of a request that a slice follows: it has begun, succeeded or failed. `request` is the type that sends it.
 * `keep` puts what the slice wants of its record into place; `onSuccess` does what else an answer brings.
 *
 *   ...followRequest('SAVE_PROFILE', (state: State, { status }) => state.set('isSaving', isLoading(status)))
 */
export function followRequest<State, Name extends NameIn<ActionType>>(
  request: Name,
  keep: (
    state: State,
    record: RequestData<ReplyOf<ActionOf<Step<Name, 'SUCCESS'>>>>,
    action: ActionOf<Step<Name, 'REQUEST' | 'SUCCESS' | 'FAILURE'>>,
  ) => State,
  onSuccess: (state: State, action: ActionOf<Step<Name, 'SUCCESS'>>) => State = state => state,
) {
  const at = (status: RequestStatus) => (state: State, action: Outcome) => {
    const { response = null, serverResponse = response, error = null } = action;
    const next = keep(state, { status, data: serverResponse as never, error }, action as never);
    return status === RequestStatus.SUCCESS ? onSuccess(next, action as never) : next;
  };
  return {
    [`${request}_REQUEST`]: at(RequestStatus.REQUEST),
    [`${request}_SUCCESS`]: at(RequestStatus.SUCCESS),
    [`${request}_FAILURE`]: at(RequestStatus.FAILURE),
  } as Pick<Handlers<State>, Step<Name, 'REQUEST' | 'SUCCESS' | 'FAILURE'>>;
}
