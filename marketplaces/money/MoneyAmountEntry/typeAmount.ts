import { FormUtils } from "../../../src/kit/FormUtils";

/** Where the settings don't say how many digits an amount may have. */
const USUAL_DIGITS = 6;

/** What the keys make of an amount: no zeros before it, and two decimals at most. What doesn't fit changes nothing. */
export function typeAmount(previous: string, typed: string, mostDigits: number): string {
  const text = FormUtils.toLatinDigits(typed)
    .replace(/^0+(?=\d)/, "")
    .replace(/^\./, "0.");
  const [whole = ""] = text.split(".");
  const fits = /^(\d+(\.\d{0,2})?)?$/.test(text) && whole.length <= (mostDigits || USUAL_DIGITS);
  return fits ? text : previous;
}

/** 0 while nothing is typed. */
export const readAmount = (text: string): number => Number(text) || 0;
