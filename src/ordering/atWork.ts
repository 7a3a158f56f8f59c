/** What is about to be ordered, and the orders on their way: a second press, here or elsewhere, doesn't order as well. */
export const atWork = new Set<string>();
