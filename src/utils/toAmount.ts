/** An amount from the server as a number, which may be a text such as "1,250.50". Nothing where there is none: 0 would be untrue. */
export function toAmount(amount: unknown): number | undefined {
  const number = Number.parseFloat(String(amount).replaceAll(",", ""));
  return Number.isFinite(number) ? number : undefined;
}
