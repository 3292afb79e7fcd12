/** Makes a queue: each task begins when all that were handed in before it have ended, however they did. */
export function takeTurns() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    const turn = last.then(task);
    last = turn.catch(() => {});
    return turn;
  };
}
