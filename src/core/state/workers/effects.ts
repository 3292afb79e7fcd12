import type { TakeableChannel, Task } from 'redux-saga';
import * as effects from 'redux-saga/effects';
import type { ActionOf, ActionType, AppAction } from '../Actions';
import type { RootState } from '../RootState';

/*
 * What a worker does, each as a step: `const count = yield* read(getCount)`. A bare `yield` would lose the type of
 * what comes back, and `put` takes only actions that somebody has declared.
 */

export type Step<Result = void> = Generator<unknown, Result>;

/** What a function or a worker comes to. */
type Outcome<Returned> = Returned extends Generator<unknown, infer Result> ? Result : Awaited<Returned>;
type Work<Args extends unknown[], Returned> = (...args: Args) => Returned;

function* step<Result = void>(effect: unknown): Step<Result> {
  return (yield effect) as Result;
}

/** What the selector gives, or the whole state. */
export function read(): Step<RootState>;
export function read<Value>(selector: (state: RootState) => Value): Step<Value>;
export function read(selector: (state: RootState) => unknown = state => state): Step<unknown> {
  return step(effects.select(selector));
}

export const put = (action: AppAction) => step(effects.put(action));

/** Waits for the next action of one of the types. */
export const take = <Type extends ActionType>(types: Type | Type[]) =>
  step<ActionOf<Type>>(effects.take(types));
/** Waits for what a channel brings next. The worker ends when the channel is closed. */
export const takeFrom = <Value>(channel: TakeableChannel<Value>) => step<Value>(effects.take(channel));

/** Waits for a function's promise, or for a worker's end. */
export const call = <Args extends unknown[], Returned>(work: Work<Args, Returned>, ...args: Args) =>
  step<Outcome<Returned>>(effects.call(work, ...args));

/** Goes on at once. The worker that forks ends what it has forked when it is cancelled. */
export const fork = <Args extends unknown[]>(work: Work<Args, unknown>, ...args: Args) =>
  step<Task>(effects.fork(work, ...args));

export const cancel = (task: Task) => step(effects.cancel(task));
/** Ends the worker itself. */
export const leave = () => step(effects.cancel());
export const delay = (ms: number) => step<true>(effects.delay(ms));
export const all = (steps: Step<unknown>[]) => step(effects.all(steps));

/** The result of the step that ends first, in its place. The others are cancelled. */
export const race = <Results extends unknown[]>(steps: { [Place in keyof Results]: Step<Results[Place]> }) =>
  step<Partial<Results>>(effects.race(steps));
