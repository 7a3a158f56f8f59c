import { I18n } from "../i18n/I18n";
import { isEmail } from "../utils/isEmail";

const SHORTEST_PASSWORD = 6;
const LONGEST_MESSAGE = 1000;

const isBlank = (value: unknown): boolean => value == null || !String(value).trim();
const withoutBlanks = (text: string): string => text.replace(/\s/g, "");
const isNumber = (text: string): boolean => /^\d+([.]\d+)?$/.test(text.trim());

/** The last digit of a card's number follows from the others. */
const hasCheckDigit = (digits: string): boolean =>
  [...digits].reverse().reduce((sum, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return sum + (value > 9 ? value - 9 : value);
  }, 0) %
    10 ===
  0;

/** Checks of what was typed. Each answers what is wrong with it, or nothing. */
export class Validation {
  static getEmptyError(value?: unknown): string | undefined {
    return isBlank(value) ? I18n.t("validation_empty") : undefined;
  }

  static getNameError(value?: string): string | undefined {
    if (isBlank(value)) return I18n.t("validation_empty");
    // Names of all scripts, such as "Anne-Marie", "O’Neill" and "أبو بكر".
    return /^[\p{L}\p{M}'’.\- ]+$/u.test(value ?? "") ? undefined : I18n.t("validation_name");
  }

  static getEmailError(value?: string): string | undefined {
    if (isBlank(value)) return I18n.t("validation_empty");
    return isEmail(value?.trim() ?? "") ? undefined : I18n.t("validation_email");
  }

  /** Of an old or a new password: how good a new one is, its own indicator says. */
  static getPasswordError(value?: string): string | undefined {
    if (!value) return I18n.t("validation_empty");
    return value.length >= SHORTEST_PASSWORD ? undefined : I18n.t("validation_password");
  }

  static getStreetAddressError(value?: string): string | undefined {
    if (isBlank(value)) return I18n.t("validation_empty");
    return /[\p{L}\p{N}].*[\p{L}\p{N}].*[\p{L}\p{N}]/su.test(value ?? "")
      ? undefined
      : I18n.t("validation_street_address");
  }

  /** An empty field leaves the number open. */
  static getNumberError(value = ""): string | undefined {
    return isBlank(value) || isNumber(value) ? undefined : I18n.t("form_validation_number");
  }

  static getMinMaxError(min = "", max = ""): string | undefined {
    return isNumber(min) && isNumber(max) && Number(min) > Number(max)
      ? I18n.t("form_validation_min_max")
      : undefined;
  }

  static getCardNumberError(value = ""): string | undefined {
    if (isBlank(value)) return I18n.t("validation_empty");
    const digits = value.replace(/\s/g, "");
    return /^\d{13,19}$/.test(digits) && hasCheckDigit(digits) ? undefined : I18n.t("validation_card_number");
  }

  /** Of "MM/YY"; a card is good until its month is over. */
  static getExpiryDateError(value = ""): string | undefined {
    if (isBlank(value)) return I18n.t("validation_empty");
    const [, month, year] = /^(0?[1-9]|1[0-2])\/(\d{2})$/.exec(value.trim()) ?? [];
    if (!month || !year) return I18n.t("validation_expiry_date");
    return new Date(2000 + Number(year), Number(month)) > new Date()
      ? undefined
      : I18n.t("validation_expired");
  }

  static getCVVError(cvv?: string, cardNumber = ""): string | undefined {
    return Validation.getCVVErrorFromType(cvv, /^3[47]/.test(cardNumber) ? "amex" : "");
  }

  /** The brand in small letters or capitals. */
  static getCVVErrorFromType(cvv = "", brand?: string | null): string | undefined {
    if (isBlank(cvv)) return I18n.t("validation_empty");
    const length = brand?.toLowerCase() === "amex" ? 4 : 3;
    return /^\d+$/.test(cvv) && cvv.length === length ? undefined : I18n.t("validation_cvv", { length });
  }

  static getAccountNumberError(value = ""): string | undefined {
    if (isBlank(value)) return I18n.t("validation_empty");
    return /^\d{6,20}$/.test(withoutBlanks(value)) ? undefined : I18n.t("validation_account_number");
  }

  static getSwiftCodeError(value = ""): string | undefined {
    if (isBlank(value)) return I18n.t("validation_empty");
    return /^[a-z]{6}[a-z\d]{2}([a-z\d]{3})?$/i.test(value.trim())
      ? undefined
      : I18n.t("validation_swift_code");
  }

  /** Country, check digits and account: the whole leaves 1 when divided by 97, with letters as numbers. */
  static getIbanError(value = ""): string | undefined {
    if (isBlank(value)) return I18n.t("validation_empty");
    const iban = withoutBlanks(value).toUpperCase();
    const digits = (iban.slice(4) + iban.slice(0, 4)).replace(/[A-Z]/g, (letter) =>
      String(letter.charCodeAt(0) - 55),
    );
    const isRight = /^[A-Z]{2}\d{2}[A-Z\d]{11,30}$/.test(iban) && BigInt(digits) % 97n === 1n;
    return isRight ? undefined : I18n.t("validation_iban");
  }

  /** Century, date of birth, and seven digits more. */
  static getEgyptNationalIdError(value = ""): string | undefined {
    if (isBlank(value)) return I18n.t("validation_empty");
    return /^[23]\d{2}(0[1-9]|1[0-2])(0[1-9]|[12]\d|3[01])\d{7}$/.test(withoutBlanks(value))
      ? undefined
      : I18n.t("validation_national_id");
  }

  /** Of a text that may be empty. */
  static getMaxLengthError(value: string | null | undefined, count: number): string | undefined {
    return (value ?? "").length <= count ? undefined : I18n.t("validation_max_length", { count });
  }

  static getRatingError(value?: number | null): string | undefined {
    return value ? undefined : I18n.t("validation_empty");
  }

  /** Both answers are good: yes is true or 1, no is false or 0. */
  static getYesNoQuestionError(value?: unknown): string | undefined {
    return [true, 1, false, 0].some((answer) => answer === value) ? undefined : I18n.t("validation_empty");
  }

  /** Of what a customer writes to a seller. */
  static getSellerMessagesError(text = ""): string | undefined {
    if (isBlank(text)) return I18n.t("validation_empty");
    return text.length <= LONGEST_MESSAGE
      ? undefined
      : I18n.t("validation_seller_message", { count: LONGEST_MESSAGE });
  }
}
