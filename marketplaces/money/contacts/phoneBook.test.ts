/*
 * Checks how typed phone numbers become entries for one country, how names are put together and
 * how a search matches them.
 */
import { expect, test } from "vitest";
import { findEntries, nameOf, phoneBookEntries } from "./phoneBook";

const emirates = { code: "AE", dialCode: "+971" };
/**
 * The code is in lower case here and in upper case above; the lookup of lengths takes both.
 */
const egypt = { code: "eg", dialCode: "+20" };
const contact = (...numbers: string[]) => ({ id: "1", phoneNumbers: numbers.map((number) => ({ number })) });

// In the first row all three spellings come down to 505550112 and so to one entry. In the fourth,
// 0555550121 is dropped because the foreign 966555550121 ends with the same nine digits. Kuwait
// has no lengths listed, so nothing counts there.
test.each([
  [
    "however it was typed, once",
    emirates,
    ["+971 50 555 0112", "050-5550112", "00971505550112"],
    ["+971505550112"],
  ],
  ["with Arabic digits", emirates, ["٠٥٠ ٥٥٥ ٠١١٢"], ["+971505550112"]],
  ["not from abroad, and not half", emirates, ["+20 100 555 0134", "+966 55 555 0121", "5550112", ""], []],
  [
    "not as a stranger's at home, when it is one from abroad",
    emirates,
    ["+966 55 555 0121", "055 555 0121"],
    [],
  ],
  [
    "as long as its country has them",
    egypt,
    ["0100 555 0134", "+20 111 555 0109", "055501123"],
    ["+201005550134", "+201115550109"],
  ],
  ["nowhere else", { code: "KW", dialCode: "+965" }, ["512345678"], []],
])("a number counts %s", (_, country, typed, found) => {
  expect(phoneBookEntries([contact(...typed)], country).map(({ phoneNumber }) => phoneNumber)).toEqual(found);
});

// Duplicates are removed within one contact, not between contacts.
test("two people may share a number, and somebody may have no name", () => {
  const entries = phoneBookEntries([contact("0505550112"), contact("0505550112")], emirates);
  expect(entries).toHaveLength(2);
  expect(entries[0]).toMatchObject({ name: "", initials: "", customerCode: null });
  expect(
    nameOf({ id: "1", phoneNumbers: [], givenName: " Omar ", middleName: "", familyName: "Farouk" }),
  ).toBe("Omar Farouk");
});

test("people are found by name or number", () => {
  const entries = phoneBookEntries(
    [
      { ...contact("0505550112"), givenName: "أمينة" },
      { ...contact("0555550178"), givenName: "Fatima" },
    ],
    emirates,
  );
  // "055 555" is searched as 55555, without spaces and leading zero, and so is found in
  // +971555550178.
  const find = (text: string) => findEntries(entries, text).map(({ name }) => name);
  expect([find("fat"), find("055 555"), find("أمي"), find("+97150"), find("zz")]).toEqual([
    ["Fatima"],
    ["Fatima"],
    ["أمينة"],
    ["أمينة"],
    [],
  ]);
});
