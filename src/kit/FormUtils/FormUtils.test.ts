/*
 * Checks with tables of inputs how FormUtils splits phone numbers, works out their lengths, reads
 * Arabic digits and groups typed characters.
 */
import { expect, test } from "vitest";
import { FormUtils } from "./FormUtils";

// Hyphens decide the parts where there are some. Without them the number is parsed as a whole and
// gets no area code, and one without a dial code keeps its digits beside an empty countryCode.
test.each([
  ["+971-50-1234567", { countryCode: "+971", areaCode: "50", phone: "1234567" }],
  ["+91-9876543210", { countryCode: "+91", phone: "9876543210" }],
  ["+٩٧١-٥٠-١٢٣٤٥٦٧", { countryCode: "+971", areaCode: "50", phone: "1234567" }],
  ["+971501234567", { countryCode: "+971", phone: "501234567" }],
  ["501234567", { countryCode: "", phone: "501234567" }],
  [undefined, { countryCode: "", phone: "" }],
])("%s falls into its parts", (full, parts) => {
  expect(FormUtils.getPhoneParts(full)).toEqual(parts);
});

// The area code, 2 digits when undefined, is taken off the whole length. The longest given length
// counts, 8 of [7, 8]. With neither lengths nor a known country, 15 less the 2 digits of "+44"
// gives 13.
test.each([
  ["AE", undefined, undefined, undefined, { code: 2, phone: 7 }],
  ["SA", undefined, undefined, undefined, { code: 2, phone: 7 }],
  ["EG", undefined, undefined, undefined, { code: 2, phone: 8 }],
  ["AE", [], "50", "+971", { code: 2, phone: 7 }],
  ["", [7, 8], "", "+961", { code: 0, phone: 8 }],
  ["", [], "", "+44", { code: 0, phone: 13 }],
])("lengths in %s, given %j and area code %s", (country, nsn, areaCode, dialCode, lengths) => {
  expect(FormUtils.getPhoneLengthForCountry(country, nsn, areaCode, dialCode)).toEqual(lengths);
});

test("an amount of an Arabic keyboard is read", () => {
  expect(FormUtils.toLatinDigits("١٢٫٥")).toBe("12.5");
});

// A separator typed last is dropped, so "12/" gives "12".
test.each([
  [4, " ", "41111", "4111 1"],
  [4, " ", "4111-1111 11111111", "4111 1111 1111 1111"],
  [4, " ", "٤١١١١", "4111 1"],
  [2, "/", "122", "12/2"],
  [2, "/", "12/", "12"],
])("groups of %i with %j: %s", (step, character, typed, expected) => {
  expect(FormUtils.addCharacterAtPositions(step, character, "", typed)).toBe(expected);
});
