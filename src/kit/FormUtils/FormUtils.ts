import { isSupportedCountry, parsePhoneNumberFromString } from "libphonenumber-js";
import mobileExamples from "libphonenumber-js/mobile/examples";
import { AddressTypes } from "../../marketplace/AddressTypes";

export interface PhoneParts {
  /** With its plus sign. */
  countryCode: string;
  areaCode?: string;
  phone: string;
}

const AREA_CODE_LENGTH = 2;
/** No number of any country is longer, its dial code included. */
const LONGEST_NUMBER = 15;

const digitsOf = (text: string) => text.replace(/\D/g, "");

export class FormUtils {
  static readonly TYPE_LATLNG = AddressTypes.LATLNG;
  static readonly TYPE_COLLECTION = AddressTypes.COLLECTION;
  static readonly TYPE_GIFT = AddressTypes.GIFT;

  /** Arabic keyboards have digits, and a decimal point, of their own. */
  static toLatinDigits(text: string): string {
    return text.replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) & 15)).replaceAll("٫", ".");
  }

  /** Of a full number: dial code, area code and number, or dial code and number, joined by hyphens. */
  static getPhoneParts(fullPhone?: string | null): PhoneParts {
    const text = FormUtils.toLatinDigits(fullPhone ?? "").trim();
    const parts = text.split("-");
    if (parts.length === 1) {
      return FormUtils.readWholePhone(text) ?? { countryCode: "", phone: digitsOf(text) };
    }
    const [countryCode = "", areaCode = "", ...rest] = parts;
    return rest.length ? { countryCode, areaCode, phone: rest.join("") } : { countryCode, phone: areaCode };
  }

  /**
   * A number as people write and copy it: "+971 50 123 4567", "00971501234567" or "050 123 4567". Without
   * a dial code of its own it is one of the given.
   */
  static readWholePhone(text: string, dialCode = ""): PhoneParts | undefined {
    const latin = FormUtils.toLatinDigits(text).trim().replace(/^00/, "+");
    const number = parsePhoneNumberFromString(latin, { defaultCallingCode: digitsOf(dialCode) });
    return number && { countryCode: `+${number.countryCallingCode}`, phone: number.nationalNumber };
  }

  /**
   * How many digits a mobile number has, before and after its area code. `nsn` are the lengths of whole
   * national numbers that the server gives for a country.
   */
  static getPhoneLengthForCountry(
    countryIsoCode: string,
    nsn?: unknown,
    areaCode?: string,
    dialCode?: string,
  ): { code: number; phone: number } {
    const given = (Array.isArray(nsn) ? nsn : [nsn]).map(Number).filter((length) => length > 0);
    const example = isSupportedCountry(countryIsoCode) ? mobileExamples[countryIsoCode] : undefined;
    const whole = given.length
      ? Math.max(...given)
      : (example?.length ?? LONGEST_NUMBER - digitsOf(dialCode ?? "").length);
    const code = areaCode === undefined ? AREA_CODE_LENGTH : areaCode.length;
    return { code, phone: whole - code };
  }

  /** Puts a separator between groups of what was typed: card numbers by 4, expiry dates by 2. */
  static addCharacterAtPositions(step: number, character: string, _previous: string, next: string): string {
    const typed = FormUtils.toLatinDigits(next).replace(/[^\p{L}\p{N}]/gu, "");
    // None stands at the end, where it would be in the way of deleting.
    return (typed.match(new RegExp(`.{1,${step}}`, "gu")) ?? []).join(character);
  }
}
