/** What a customer has asked for and doesn't see yet. On a slow phone links and the code of screens take their time. */
const due = new Set<Promise<unknown>>();

export const arrivals = {
  expect<Answer>(arrival: Promise<Answer>): Promise<Answer> {
    due.add(arrival);
    // Whoever asked for it hears of a failure; what nobody hears tells the phone that code is missing.
    return arrival.finally(() => due.delete(arrival));
  },
  areDue: (): boolean => due.size > 0,
};
