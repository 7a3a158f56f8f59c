let last: Promise<unknown> = Promise.resolve();

/** Sends the changes of the cart one after another, so that quick fingers end where they meant to. */
export function inTurn<Answer>(send: () => Promise<Answer> | Answer): Promise<Answer> {
  const mine = last.then(send);
  last = mine.catch(() => undefined);
  return mine;
}
