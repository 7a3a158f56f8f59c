/*
 * Checks the number, expiry and security code of a new card. The number is stripped of blanks and
 * hyphens and matched to a brand by its first digits; that brand then sets the allowed lengths and
 * the code's length. An empty field is reported as required before its format is judged.
 */
import { I18n } from "../../../src/i18n/I18n";
import { Validation } from "../../../src/kit/Validation";

interface CardBrand {
  start: RegExp;
  lengths: readonly number[];
  codeLength?: number;
}

/**
 * Lengths from `least` to 19: upTo19(16) gives 16, 17, 18, 19.
 */
const upTo19 = (least: number) => Array.from({ length: 20 - least }, (_, index) => least + index);

/**
 * The first match wins, so the broad last entry must stay last: it would also claim numbers
 * starting with 62 or 65.
 */
const brands: readonly CardBrand[] = [
  { start: /^4/, lengths: [13, 16, 18, 19] },
  { start: /^(5[1-5]|222[1-9]|22[3-9]|2[3-6]|27[01]|2720)/, lengths: [16] },
  { start: /^3[47]/, lengths: [15], codeLength: 4 },
  { start: /^3(0[0-5]|[689])/, lengths: [14, 16, 19] },
  { start: /^35(2[89]|[3-8])/, lengths: upTo19(16) },
  { start: /^62/, lengths: upTo19(14) },
  { start: /^(6011|64[4-9]|65)/, lengths: [16, 19] },
  { start: /^(5[0678]|6)/, lengths: upTo19(12) },
];

const digitsOf = (cardNumber: string) => cardNumber.replace(/[\s-]/g, "");
const brandOf = (digits: string) => brands.find(({ start }) => start.test(digits));

function isCardNumber(cardNumber: string): boolean {
  const digits = digitsOf(cardNumber);
  return !!brandOf(digits)?.lengths.includes(digits.length) && !Validation.getCardNumberError(digits);
}

const getEmptyError = (value?: string | null): string =>
  value?.trim() ? "" : I18n.t("ht_add_card_field_required");

/** An expiry such as "05/27", "0527" or "05/2027"; the card is good until that month is over. */
function isValidExpiryDate(expiry: string): boolean {
  const [, month, year] = /^(0[1-9]|1[0-2])\/?(\d{2}|\d{4})$/.exec(expiry) ?? [];
  if (!month || !year) return false;
  // Two digits up to 68 mean 20xx, later ones 19xx: "70" becomes 1970 and has expired.
  const century = year.length === 4 ? 0 : Number(year) > 68 ? 1900 : 2000;
  // Date counts months from 0, so "05/27" gives 1 June 2027, the first moment the card is no
  // longer good. Month 12 rolls over into January.
  return new Date() < new Date(century + Number(year), Number(month));
}

/** What is wrong with the fields of a new card: the text for the customer, or an empty one. */
export const HTCardFieldValidation = {
  getEmptyError,
  isValidExpiryDate,
  getCardNumberError: (cardNumber = ""): string =>
    getEmptyError(cardNumber) ||
    (isCardNumber(cardNumber) ? "" : I18n.t("ht_add_card_validation_card_field")),
  getExpiryDateError: (expiry = ""): string =>
    getEmptyError(expiry) ||
    (isValidExpiryDate(expiry) ? "" : I18n.t("ht_add_card_validation_expiry_date_field")),
  getCVVError(cvv = "", cardNumber = ""): string {
    // Three digits also hold while the card number is empty or of no known brand.
    const length = brandOf(digitsOf(cardNumber))?.codeLength ?? 3;
    const isCode = /^\d+$/.test(cvv) && cvv.length === length;
    return getEmptyError(cvv) || (isCode ? "" : I18n.t("ht_add_card_validation_cvv_field"));
  },
};
