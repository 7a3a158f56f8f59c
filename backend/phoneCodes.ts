import { countries } from "./countries";
import { json, type Routes } from "./http";
import type { Language } from "./words";

/** Country, dial code, and how many digits a national number has, with its area code. */
const dialCodes: [country: string, dialCode: string, digits: number[], areaCodes?: string[]][] = [
  ["AE", "+971", [9], countries.AE.phoneAreaCodes],
  ["SA", "+966", [9], countries.SA.phoneAreaCodes],
  ["EG", "+20", [10], countries.EG.phoneAreaCodes],
  ["BH", "+973", [8]],
  ["KW", "+965", [8]],
  ["OM", "+968", [8]],
  ["QA", "+974", [8]],
  ["JO", "+962", [9], ["77", "78", "79"]],
  ["LB", "+961", [7, 8]],
  ["IQ", "+964", [10]],
  ["MA", "+212", [9]],
  ["TN", "+216", [8]],
  ["DZ", "+213", [9]],
  ["SD", "+249", [9]],
  ["IN", "+91", [10]],
  ["PK", "+92", [10]],
  ["BD", "+880", [10]],
  ["LK", "+94", [9]],
  ["NP", "+977", [10]],
  ["PH", "+63", [10]],
  ["ID", "+62", [9, 10, 11]],
  ["TR", "+90", [10]],
  ["GB", "+44", [10]],
  ["FR", "+33", [9]],
  ["DE", "+49", [10, 11]],
  ["IT", "+39", [9, 10]],
  ["ES", "+34", [9]],
  ["US", "+1", [10]],
  ["ZA", "+27", [9]],
  ["NG", "+234", [10]],
  ["KE", "+254", [9]],
];

/**
 * "+971-50-1234567": dial code, area code and number, however people typed them. Nothing where the digits are too
 * few or too many for the country.
 */
export function readPhone(text: string): string | undefined {
  if (!/^\+?[\d\s().-]+$/.test(text)) return undefined;
  const digits = text.replace(/\D/g, "").replace(/^00/, "");
  const entry = dialCodes.find(([, dialCode]) => digits.startsWith(dialCode.slice(1)));
  if (!entry) return undefined;
  const [, dialCode, lengths, areaCodes = []] = entry;
  // The zero that is dialled at home is no part of the number.
  const number = digits.slice(dialCode.length - 1).replace(/^0+/, "");
  const areaCode = areaCodes.find((code) => number.startsWith(code)) ?? "";
  if (!lengths.includes(number.length) || (areaCodes.length > 0 && !areaCode)) return undefined;
  return [dialCode, ...(areaCode ? [areaCode] : []), number.slice(areaCode.length)].join("-");
}

/** The countries that most customers come from, by their codes. */
export function countryNames(language: Language): Record<string, string> {
  const names = new Intl.DisplayNames([language], { type: "region" });
  return Object.fromEntries(dialCodes.map(([code]) => [code, names.of(code) ?? code]));
}

export const routes: Routes = {
  "GET /_svc/customer-v1/country-phone-codes": ({ country, language }) => {
    const names = countryNames(language);
    const codes = dialCodes.map(([code, dial_code, nsn, area_codes = []]) => ({
      country_code: code,
      dial_code,
      name: names[code] ?? code,
      area_codes,
      nsn,
    }));
    const own = codes.filter((entry) => entry.country_code === country);
    const others = codes.filter((entry) => entry.country_code !== country);
    others.sort((one, other) => one.name.localeCompare(other.name, language));
    return json({ is_country_intl_phones_enabled: true, country_phone_codes: [...own, ...others] });
  },
};
