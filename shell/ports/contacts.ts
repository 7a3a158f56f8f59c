import type { Contact } from "../../platform";

const people: readonly (readonly [name: string, phone: string, email?: string])[] = [
  ["Ahmed Hassan", "+20 100 555 0134", "ahmed.hassan@mail.example"],
  ["أمينة المنصوري", "+971 50 555 0112"],
  ["Fatima Al Zaabi", "+971 55 555 0178", "fatima@mail.example"],
  ["فهد القحطاني", "+966 50 555 0145"],
  ["Huda Salem", "+971 52 555 0163"],
  ["Khalid Al Harbi", "+966 55 555 0121", "khalid.harbi@mail.example"],
  ["Layla Mahmoud", "+20 122 555 0187"],
  ["محمد عبد الرحمن", "+20 111 555 0109"],
  ["Noura Al Suwaidi", "+971 56 555 0154", "noura@mail.example"],
  ["Omar Farouk", "+20 106 555 0192"],
  ["سارة العتيبي", "+966 53 555 0137"],
  ["Yousef Al Blooshi", "+971 58 555 0126", "yousef@mail.example"],
];

/** A browser has no address book. */
export const contacts = {
  getAll: async (): Promise<Contact[]> =>
    people.map(([name, phone, email], index) => ({
      id: String(index + 1),
      name,
      phoneNumbers: [phone],
      emails: email ? [email] : [],
    })),
};
