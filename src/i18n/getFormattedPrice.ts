import { I18n } from "./I18n";

const NO_BREAK_SPACE = "\u00a0";

/** "AED 5.00" or "- AED 5.00", the currency last where the text runs right to left. */
export function getFormattedPrice(
  amount: number | string,
  unit: string,
  precision = 2,
  stripZeros = false,
): string {
  const format = (I18n.isRTL() ? ["%n", "%u"] : ["%u", "%n"]).join(NO_BREAK_SPACE);
  const text = I18n.toCurrency(amount, { unit, format, precision, strip_insignificant_zeros: stripZeros });
  return text.replace(/^-/, "- ");
}
