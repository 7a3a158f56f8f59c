/** Whether no orders are taken any more for a time that could be ordered for until `orderEnd`. */
export const hasPassed = (orderEnd: string | undefined): boolean => Date.parse(orderEnd ?? "") <= Date.now();

/**
 * The delivery time that a customer counts on: what they saw last before it passed. Whatever changes the cart may bring
 * another time after that, which nobody has asked for.
 */
export const agreedTime = <Slot>(before: Slot, now: Slot, orderEndOf: (slot: Slot) => string | undefined) =>
  hasPassed(orderEndOf(before)) ? before : now;
