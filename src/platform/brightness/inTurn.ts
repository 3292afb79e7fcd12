let last: Promise<unknown> = Promise.resolve();

/** Runs each step after all earlier ones, so that a reset never overtakes its raise. A refused step stops no other. */
export function inTurn(...steps: (() => unknown)[]) {
  for (const step of steps) last = last.then(step).catch(() => {});
}
