export type InTurn = <Result>(work: () => Promise<Result>) => Promise<Result>;

/** Makes a function that runs work one after another, each once the one before has ended, however it did. */
export function inTurn(): InTurn {
  let last: Promise<unknown> = Promise.resolve();
  return (work) => {
    const mine = last.then(work);
    last = mine.catch(() => undefined);
    return mine;
  };
}
