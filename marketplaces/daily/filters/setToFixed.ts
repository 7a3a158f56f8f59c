/** "12", or "2.5": with one decimal where there are any. */
export const setToFixed = (value: number): string =>
  Number.isInteger(value) ? String(value) : value.toFixed(1);
