import type { CountryPhoneCode } from "../../account/CustomerService";
import type { CountrySettings } from "../../marketplace/settings";
import { FormUtils } from "../FormUtils";

export type HomeCountry = Pick<CountrySettings, "code" | "dialCode" | "phoneAreaCodes">;

export type CountryEntry = Pick<CountryPhoneCode, "dial_code" | "name" | "nsn"> &
  Partial<Pick<CountryPhoneCode, "area_codes">>;

export interface Phone {
  selectedDialCode: string;
  phoneAreaCode: string;
  availableAreaCodes: readonly string[];
  /** Empty where the area code is typed with the number. */
  phoneWithoutCodes: string;
  nsn: unknown;
}

export const joinPhone = ({ selectedDialCode, phoneAreaCode, phoneWithoutCodes }: Phone): string =>
  [selectedDialCode, ...(phoneAreaCode ? [phoneAreaCode] : []), phoneWithoutCodes].join("-");

const digitsOf = (text: string) => String(text).replace(/\D/g, "");

/** Some write "971" for "+971". What is reported keeps the spelling of the settings or of the server's list. */
const isSameDialCode = (one: string, other: string): boolean => digitsOf(one) === digitsOf(other);

function maxLength(phone: Phone, home: HomeCountry): number {
  const { selectedDialCode, phoneAreaCode, nsn } = phone;
  const country = isSameDialCode(selectedDialCode, home.dialCode) ? home.code : "";
  return FormUtils.getPhoneLengthForCountry(country, nsn, phoneAreaCode, selectedDialCode).phone;
}

/** The code that a number on file has is always among those offered. */
const offer = (areaCode: string, codes: readonly string[]) =>
  areaCode && !codes.includes(areaCode) ? [areaCode, ...codes] : codes;

/** Takes the area code off a whole national number; nothing when it has none of those offered. */
function placeWhole(phone: Phone, national: string, home: HomeCountry): Phone | undefined {
  const codes = phone.availableAreaCodes;
  const areaCode = codes.find((code) => national.startsWith(code)) ?? "";
  if (codes.length > 0 && !areaCode) return undefined;
  const placed = { ...phone, phoneAreaCode: areaCode, phoneWithoutCodes: national.slice(areaCode.length) };
  const room = maxLength(placed, home);
  const fits = areaCode ? placed.phoneWithoutCodes.length === room : national.length <= room;
  return fits ? placed : undefined;
}

/** Who types the number as it is dialled at home, "050 111 2233", needs room for all of it. */
const beginsWhole = (phone: Phone, digits: string, home: HomeCountry): boolean =>
  phone.availableAreaCodes.some(
    (code) => digits.startsWith(`0${code}`) && digits.length <= 1 + code.length + maxLength(phone, home),
  );

export function startPhone(
  initialValue: string | undefined,
  withAreaCode: boolean,
  home: HomeCountry,
): Phone {
  const { countryCode, areaCode = "", phone: number } = FormUtils.getPhoneParts(initialValue);
  const isAtHome = !countryCode || isSameDialCode(countryCode, home.dialCode);
  const selectedDialCode = isAtHome ? home.dialCode : countryCode;
  const codes = isAtHome ? home.phoneAreaCodes : [];
  const empty = { selectedDialCode, phoneAreaCode: "", phoneWithoutCodes: "", nsn: [] };
  if (!withAreaCode) return { ...empty, availableAreaCodes: [], phoneWithoutCodes: areaCode + number };

  const phone = { ...empty, availableAreaCodes: offer(areaCode, codes) };
  if (!initialValue) return { ...phone, phoneAreaCode: codes[0] ?? "" };
  const withParts = { ...phone, phoneAreaCode: areaCode, phoneWithoutCodes: number };
  return areaCode ? withParts : (placeWhole(phone, number, home) ?? withParts);
}

/** What the server's list says of the country of a number on file. */
export function describeCountry(
  phone: Phone,
  countries: readonly CountryEntry[],
  withAreaCode: boolean,
): Phone {
  const entry = countries.find(({ dial_code }) => isSameDialCode(dial_code, phone.selectedDialCode));
  const codes = withAreaCode ? (entry?.area_codes ?? []) : [];
  return { ...phone, availableAreaCodes: offer(phone.phoneAreaCode, codes), nsn: entry?.nsn ?? [] };
}

/** The typed number stays. */
export function chooseCountry(phone: Phone, entry: CountryEntry, withAreaCode: boolean): Phone {
  const codes = withAreaCode ? (entry.area_codes ?? []) : [];
  return {
    ...phone,
    selectedDialCode: entry.dial_code,
    availableAreaCodes: codes,
    phoneAreaCode: codes[0] ?? "",
    nsn: entry.nsn ?? [],
  };
}

/**
 * Takes what was typed into the number. A whole number, pasted or filled in by the phone, is spread over
 * the parts; what doesn't fit or belongs to a country that can't be chosen changes nothing.
 */
export function typePhone(
  phone: Phone,
  typed: string,
  context: { home: HomeCountry; countries: readonly CountryEntry[]; withAreaCode: boolean },
): Phone {
  const { home, countries, withAreaCode } = context;
  const latin = FormUtils.toLatinDigits(typed);
  const digits = digitsOf(latin);
  // The zero that is dialled at home is no part of the number.
  const number = phone.phoneAreaCode ? digits : digits.replace(/^0+/, "");
  const isInternational = /^\s*\+/.test(latin);
  if (!isInternational && number.length <= maxLength(phone, home)) {
    return { ...phone, phoneWithoutCodes: number };
  }

  const whole = FormUtils.readWholePhone(latin, phone.selectedDialCode);
  if (!whole || isSameDialCode(whole.countryCode, phone.selectedDialCode)) {
    const placed = whole && placeWhole(phone, whole.phone, home);
    // A number that was too long already can be shortened.
    const isShorter = !isInternational && digits.length < phone.phoneWithoutCodes.length;
    const isTaken = isShorter || beginsWhole(phone, digits, home);
    return placed ?? (isTaken ? { ...phone, phoneWithoutCodes: digits } : phone);
  }
  const entry = countries.find(({ dial_code }) => isSameDialCode(dial_code, whole.countryCode));
  return (entry && placeWhole(chooseCountry(phone, entry, withAreaCode), whole.phone, home)) ?? phone;
}
