import type { Contact } from "../../../platform";
import { FormUtils } from "../../../src/kit/FormUtils";
import { getNameInitials } from "../../../src/utils/getNameInitials";
import type { MoneyRecentRecipient, MoneyRecipient } from "../MoneyData";
import { wire } from "../wire";

/** Somebody whom the customer can pick. */
export interface ContactEntry extends MoneyRecipient {
  initials: string;
}

interface Country {
  code: string;
  dialCode: string;
}

/** How long a number is that is dialled at home, without its zero and with it. */
const lengths: Readonly<Record<string, readonly number[]>> = { ae: [9, 10], sa: [9, 10], eg: [10, 11] };

const isNational = (number: string, { code }: Country): boolean =>
  lengths[code.toLowerCase()]?.includes(number.length) ?? false;

/** As it is dialled at home. A number from abroad keeps its country, and so is too long. */
function extractNumber(typed: string, country: Country): string {
  const digits = FormUtils.toLatinDigits(typed).replace(/\D/g, "").replace(/^00/, "");
  const dialCode = country.dialCode.replace(/\D/g, "");
  const rest = digits.slice(dialCode.length);
  return dialCode && digits.startsWith(dialCode) && isNational(rest, country) ? rest : digits;
}

export const nameOf = ({ givenName, middleName, familyName }: Contact): string =>
  [givenName, middleName, familyName].flatMap((name) => name?.trim() || []).join(" ");

/** Whom the phone book knows in this country: one entry for each number, however often a contact has it. */
export function phoneBookEntries(contacts: readonly Contact[], country: Country): ContactEntry[] {
  return contacts.flatMap((contact) => {
    const all = (contact.phoneNumbers ?? []).map(({ number }) => extractNumber(number ?? "", country));
    const abroad = all.filter((number) => !isNational(number, country));
    const numbers = all
      .filter((number) => isNational(number, country))
      .map((number) => number.replace(/^0/, ""))
      // The same without its country's code: here it would be a stranger's.
      .filter((number) => !abroad.some((other) => other.endsWith(number)))
      .map((number) => wire.phoneNumber(country.dialCode, number));
    const name = nameOf(contact);
    const initials = getNameInitials(name);
    return [...new Set(numbers)].map((phoneNumber) => ({
      name,
      email: null,
      phoneNumber,
      initials,
      customerCode: null,
    }));
  });
}

export const recentEntry = ({ name = "", ...recipient }: MoneyRecentRecipient): ContactEntry => ({
  ...recipient,
  name,
  initials: getNameInitials(name),
});

/** By a part of the name, or by digits of the number. */
export function findEntries(entries: readonly ContactEntry[], typed: string): readonly ContactEntry[] {
  const text = FormUtils.toLatinDigits(typed).trim().toLowerCase();
  if (!text) return entries;
  const digits = /^[\d\s+()-]+$/.test(text) ? text.replace(/\D/g, "").replace(/^0+/, "") : "";
  return entries.filter(
    ({ name, phoneNumber }) => name.toLowerCase().includes(text) || (digits && phoneNumber?.includes(digits)),
  );
}
