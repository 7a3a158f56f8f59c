/*
 * Checks how text becomes the parts of a phone and how the parts become one text again. The tests
 * start a phone with `startPhone`, feed text to `typePhone` where something is typed, and compare
 * what `joinPhone` makes of it. The cases cover typing, pasting in several spellings, refused
 * text, and numbers on file that do not fit the lists.
 */
import { expect, test } from "vitest";
import { joinPhone, startPhone, typePhone } from "./phone";

const emirates = { code: "AE", dialCode: "+971", phoneAreaCodes: ["50", "55"] };
/** As servers write it that have no plus signs. */
const plain = { ...emirates, dialCode: "971" };
const egypt = { code: "EG", dialCode: "+20", phoneAreaCodes: ["10", "11"] };
/**
 * `nsn` agrees with the count of digits after the dial code: 9 for 50 and 1234567 together, 10 for
 * the Indian number, which has no area code.
 */
const countries = [
  { dial_code: "+971", name: "United Arab Emirates", area_codes: ["50", "55"], nsn: [9] },
  { dial_code: "+962", name: "Jordan", area_codes: ["77", "79"], nsn: [9] },
  { dial_code: "+91", name: "India", nsn: [10] },
];

/**
 * `text` is the whole new content of the number box, not one key press, so a long `from` can be
 * replaced by a shorter paste.
 */
function type({ from = "", text = "", home = emirates, withAreaCode = true, known = countries }) {
  const phone = startPhone(from, withAreaCode, home);
  return joinPhone(typePhone(phone, text, { home, countries: known, withAreaCode }));
}

// 055 123 4567 loses its spaces and the 0 dialled at home, 55 is found among the area codes, and
// 1234567 is left. A paste that fits no known country or area code changes nothing: +971 4 is
// refused because 4 is not listed. A number that is already too long may go from 9 digits to 8,
// though 7 is the limit, so that the customer can delete his way back.
test.each([
  ["typed", { text: "123" }, "+971-50-123"],
  ["typed in Arabic digits", { text: "١٢٣٤٥٦٧" }, "+971-50-1234567"],
  ["one digit too many", { from: "+971-50-1234567", text: "12345678" }, "+971-50-1234567"],
  ["pasted as dialled at home", { text: "055 123 4567" }, "+971-55-1234567"],
  ["pasted with its dial code", { text: "+971 55 123 4567" }, "+971-55-1234567"],
  ["pasted with the dial code's zeros", { text: "00971551234567" }, "+971-55-1234567"],
  ["pasted in Arabic digits", { text: "+٩٧١٥٥١٢٣٤٥٦٧" }, "+971-55-1234567"],
  ["pasted from another country", { text: "+962 79 123 4567" }, "+962-79-1234567"],
  ["pasted from one without area codes", { text: "+91 98765 43210" }, "+91-9876543210"],
  ["pasted from one that is not served", { from: "+971-50-12", text: "+44 7911 123456" }, "+971-50-12"],
  ["pasted while other countries are off", { text: "+962791234567", known: [] }, "+971-50-"],
  ["a landline among mobile numbers", { from: "+971-50-12", text: "+971 4 123 4567" }, "+971-50-12"],
  ["Egyptian", { home: egypt, text: "01112345678" }, "+20-11-12345678"],
  [
    "as dialled at home, where dial codes have no plus",
    { home: plain, text: "0551112233" },
    "971-55-1112233",
  ],
  ["filled in, where dial codes have no plus", { home: plain, text: "+971551112233" }, "971-55-1112233"],
  [
    "that gets shorter, but is still too long",
    { from: "+971-50-123456789", text: "12345678" },
    "+971-50-12345678",
  ],
  ["pasted over a longer one", { from: "+971-50-1234567890", text: "551112233" }, "+971-55-1112233"],
  ["with the area code in the same box", { withAreaCode: false, text: "501234567" }, "+971-501234567"],
  ["with the zero dialled at home", { withAreaCode: false, text: "0501234567" }, "+971-501234567"],
])("a number %s", (_name, typed, expected) => {
  expect(type(typed)).toBe(expected);
});

// Both spellings of the dial code must count as the same country, or a number would be foreign in
// its own shop and lose the list of area codes.
test.each([
  ["+971-55-1234567", plain, "971-55-1234567"],
  ["971-55-1234567", emirates, "+971-55-1234567"],
])("%s is spelt as the settings do, and a number of their country", (value, home, expected) => {
  const phone = startPhone(value, true, home);
  expect(joinPhone(phone)).toBe(expected);
  expect(phone.availableAreaCodes).toEqual(home.phoneAreaCodes);
});

test("a number that is typed as it is dialled at home ends in its parts", () => {
  const context = { home: emirates, countries, withAreaCode: true };
  let phone = startPhone("", true, emirates);
  // Ten keys one after another: the 0 and the 55 are typed while 50 is preset, and must end as
  // area code 55 with 1112233.
  for (const digit of "0551112233") phone = typePhone(phone, phone.phoneWithoutCodes + digit, context);
  expect(joinPhone(phone)).toBe("+971-55-1112233");
  // One more digit on a full number gives back the same object, not an equal one; the phone input
  // relies on that identity to report nothing.
  expect(typePhone(phone, `${phone.phoneWithoutCodes}4`, context)).toBe(phone);
});

// A number on file is kept even where it does not fit: area code 4 is not listed, yet must
// survive. Without its second hyphen 551234567 is split after 55, and a number without a dial code
// takes the home's.
test.each([
  ["", true, "+971-50-"],
  ["+971-55-1234567", true, "+971-55-1234567"],
  ["+971-4-1234567", true, "+971-4-1234567"],
  ["+971-551234567", true, "+971-55-1234567"],
  ["+971-55-1234567", false, "+971-551234567"],
  ["-55-1234567", true, "+971-55-1234567"],
  ["+91-9876543210", true, "+91-9876543210"],
])("a number on file, %s, keeps its digits", (value, withAreaCode, expected) => {
  const phone = startPhone(value, withAreaCode, emirates);
  expect(joinPhone(phone)).toBe(expected);
  // The picker offers this list, so a code that is kept, such as 4, must stand in it too. The
  // Indian number has no area code and skips the check.
  if (phone.phoneAreaCode) expect(phone.availableAreaCodes).toContain(phone.phoneAreaCode);
});
