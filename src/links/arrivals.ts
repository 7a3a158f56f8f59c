/** What a customer has asked for and doesn't see yet. On a slow phone links and the code of screens take their time. */
const due = new Set<Promise<unknown>>();

export const arrivals = {
  expect<Answer>(arrival: Promise<Answer>): Promise<Answer> {
    due.add(arrival);
    const end = () => void due.delete(arrival);
    arrival.then(end, end);
    return arrival;
  },
  areDue: (): boolean => due.size > 0,
};
