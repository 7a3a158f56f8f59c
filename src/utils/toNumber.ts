/** An amount as the server says it, which may be a text such as "1,250.50". Not a number where there is none: 0 would be untrue. */
export const toNumber = (amount: unknown): number => Number.parseFloat(String(amount).replaceAll(",", ""));
