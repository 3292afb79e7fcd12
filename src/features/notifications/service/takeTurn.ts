let last: Promise<unknown> = Promise.resolve();

/** Runs a push's storage steps after those of all earlier ones: side by side they'd give an order two notifications. */
export function takeTurn<Result>(steps: () => Promise<Result>) {
  const turn = last.then(steps);
  last = turn.catch(() => {});
  return turn;
}
