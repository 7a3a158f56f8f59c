interface Options {
  /** Without one the number keeps the decimals that it has. */
  precision?: number;
  stripZeros?: boolean;
}

/** Moves the decimal point in the text of a number, which binary fractions can't do exactly. */
const shift = (number: number, places: number): number => {
  const [digits, exponent = "0"] = String(number).split("e");
  return Number(`${digits}e${Number(exponent) + places}`);
};

/** "1,234.50"; halves are rounded up. What is no number stays as it is. */
export function formatNumber(input: number | string, { precision, stripZeros }: Options = {}): string {
  const number = Math.abs(Number(input));
  if (input === "" || !Number.isFinite(number)) return String(input);
  const text =
    precision === undefined
      ? String(number)
      : shift(Math.round(shift(number, precision)), -precision).toFixed(precision);
  const [whole = "", decimals = ""] = text.split(".");
  const shown = stripZeros ? decimals.replace(/0+$/, "") : decimals;
  return whole.replace(/\B(?=(\d{3})+$)/g, ",") + (shown && `.${shown}`);
}
