/*
 * Supplies a fixed list of sample contacts in the shape that the app expects from an address book.
 */
import type { Contact } from "../../platform";

/**
 * Everything after the two names is a phone number, so a row may hold several. Some numbers have a
 * country code and some are in local form.
 */
const people: readonly (readonly [givenName: string, familyName: string, ...phones: string[]])[] = [
  ["Ahmed", "Hassan", "+20 100 555 0134"],
  ["أمينة", "المنصوري", "+971 50 555 0112"],
  ["Fatima", "Al Zaabi", "+971 55 555 0178", "055 555 0178"],
  ["فهد", "القحطاني", "+966 50 555 0145"],
  ["Huda", "Salem", "052 555 0163"],
  ["Khalid", "Al Harbi", "+966 55 555 0121"],
  ["Layla", "Mahmoud", "+20 122 555 0187"],
  ["محمد", "عبد الرحمن", "+20 111 555 0109"],
  ["Noura", "Al Suwaidi", "+971 56 555 0154", "04 555 0154"],
  ["Omar", "Farouk", "+20 106 555 0192"],
  ["سارة", "العتيبي", "+966 53 555 0137"],
  ["Yousef", "Al Blooshi", "+971 58 555 0126"],
];

/** A browser has no address book. */
export const contacts = {
  // Ids are positions counted from 1, so a row inserted in the middle changes the ids of those
  // after it.
  getAll: async (): Promise<Contact[]> =>
    people.map(([givenName, familyName, ...phones], index) => ({
      id: String(index + 1),
      givenName,
      familyName,
      phoneNumbers: phones.map((number) => ({ number })),
    })),
};
