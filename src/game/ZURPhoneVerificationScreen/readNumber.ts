import { FormUtils } from "../../kit/FormUtils";

const international = /^(\+|00)/;

/** Not a number of another country, nor a dial code that is still being typed. */
export const isNumber = (text: string): boolean => text !== "" && !international.test(text);

/**
 * What follows the dial code, of a number as it is typed or pasted: "+971 50 123 4567", "00971501234567" and
 * "0501234567" are "501234567".
 */
export function readNumber(typed: string, dialCode: string, longest: number): string {
  const text = FormUtils.toLatinDigits(typed).replace(/[\s()-]/g, "");
  const own = dialCode.replace(/\D/g, "");
  if (own && international.test(text)) {
    const whole = text.replace(international, "");
    return whole.startsWith(own) ? whole.slice(own.length).replace(/^0+/, "").slice(0, longest) : text;
  }
  const number = text.replace(/^0/, "");
  if (number.length === longest) return number;
  // The zero that is dialled at home needs room until the rest is there.
  return text.slice(0, text.startsWith("0") ? longest + 1 : longest);
}
