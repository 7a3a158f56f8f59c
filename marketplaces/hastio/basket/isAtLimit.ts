/** Whether no more of a product can be ordered. A basket may hold more than that: the limit can sink. */
export const isAtLimit = (qty: number, maxQty = 0): boolean => maxQty > 0 && qty >= maxQty;
