import type { Url } from '../requests/path';

/**
 * All actions of the app, by their types. Each file of creators adds its own, so that an action's fields are
 * named once, by its creator, and handlers, middlewares and workers get them from there:
 *
 *   declare module '@/core/state/Actions' {
 *     interface Actions
 *       extends Made<typeof setOrderRating | typeof clearSubmitError>,
 *         Requested<typeof cancelOrder, OrderRecord> {}
 *   }
 *
 * An action that no creator makes gets a line: `SET_TEAM_PAGE: { page: number }`.
 */
export interface Actions {}

export type ActionType = keyof Actions;

/** One record in place of an intersection: the compiler finds it by its `type` at once, and names its fields. */
type Flat<Action> = { [Field in keyof Action]: Action[Field] };
type ByType = { [Type in ActionType]: Flat<{ type: Type } & Actions[Type]> };

/** The action of one type, or one of the actions of several. */
export type ActionOf<Type extends ActionType> = ByType[Type];
export type AppAction = ActionOf<ActionType>;

type Creator = (...args: never[]) => { type: string };
type FieldsOf<Action> = Action extends unknown ? Omit<Action, 'type'> : never;

/** What the creators make, as it is. */
export type Made<C extends Creator> = { [A in ReturnType<C> as A['type']]: FieldsOf<A> };

/** The actions that follow a creator's, with the ending of their types. */
type Following<C extends Creator, Ending extends string, Fields> = Record<
  `${ReturnType<C>['type']}${Ending}`,
  Fields
>;
type Sent<C extends Creator> = FieldsOf<ReturnType<C>>;

/** Makes an action that asks the server. An address that wasn't made with `path` could lead elsewhere. */
type Asking = (...args: never[]) => { type: string; url?: Url | null };

/** A request action with `isRSAA`, and its three outcomes. Whatever the server promises, it may answer null. */
export type Requested<C extends Asking, Reply = unknown> = Made<C> &
  Following<C, '_REQUEST', Sent<C>> &
  Following<C, '_SUCCESS', WithoutBody<Sent<C>> & { serverResponse: Reply | null }> &
  Following<C, '_FAILURE', Sent<C> & { error: unknown }>;

type WithoutBody<Fields> = Fields extends unknown ? Omit<Fields, 'payload' | 'isRSAA'> : never;

/** A request action without `isRSAA`: it reaches the slices once, with its answer or its error. */
export type Answered<C extends Asking, Reply = unknown> = Following<
  C,
  '',
  Sent<C> & { serverResponse?: Reply | null; error?: unknown }
>;

/** Only the compiler knows this field: it tells `requestWorker` what the server answers to a trigger. */
declare const reply: unique symbol;
export type ReplyTo<Type extends ActionType> = typeof reply extends keyof Actions[Type]
  ? Required<Actions[Type]>[typeof reply] | null
  : unknown;

type Outcomes = { request?: object; success?: object; failure?: object };
type Or<Given, Name extends keyof Outcomes, Usual> = Name extends keyof Given ? Given[Name] : Usual;

/** The trigger of a `requestWorker`, and its three outcomes. `Given` names those whose fields aren't the usual. */
export type Worked<C extends Creator, Reply = unknown, Given extends Outcomes = object> = Following<
  C,
  '',
  Sent<C> & { [reply]?: Reply }
> &
  Following<C, '_REQUEST', Or<Given, 'request', object>> &
  Following<C, '_SUCCESS', Or<Given, 'success', { response: Reply | null }>> &
  Following<C, '_FAILURE', Or<Given, 'failure', { error: unknown }>>;
