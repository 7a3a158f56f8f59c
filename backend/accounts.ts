import { randomInt } from "node:crypto";
import type { CustomerData } from "../src/marketplace/WhoamiData";
import { localDay } from "./clock";
import { type Call, signInNeeded } from "./http";
import { readPhone } from "./phoneCodes";
import { perVisitor } from "./visits";
import type { Country } from "./words";

export interface Account {
  /** What the app is told; the same object for as long as the account is there. */
  customer: CustomerData;
  password?: string;
  /** Numbers that the customer has proved to be theirs. */
  phones: string[];
}

function open(customer: CustomerData): Account {
  const id = `C${randomInt(10_000_000, 100_000_000)}`;
  const phone = customer.primaryPhoneNumber;
  return {
    customer: { id, languageCode: "en", ...customer },
    phones: phone ? [phone] : [],
  };
}

/** Layla has a number in each country. */
const laylasNumbers: Record<Country, string> = {
  AE: "+971-50-2345678",
  SA: "+966-50-2345678",
  EG: "+20-10-02345678",
};

/** Each visitor has a world of their own, in which Layla is a customer already. */
const worlds = perVisitor((): { accounts: Account[]; current?: Account } => ({
  accounts: [
    {
      ...open({
        email: "layla@mail.example",
        firstName: "Layla",
        lastName: "Haddad",
        joinDate: "2023-03-14",
        primaryPhoneNumber: laylasNumbers.AE,
      }),
      password: "sunny-day-7",
      phones: Object.values(laylasNumbers),
    },
  ],
}));

/** The form in which an account is known by an address or a number; nothing where it is neither. */
export function readIdentifier(value: unknown): string | undefined {
  if (typeof value !== "string") return undefined;
  const text = value.trim();
  return /^[^\s@]+@[^\s@]+\.[^\s@.]+$/.test(text) ? text.toLowerCase() : readPhone(text);
}

export const isPhone = (identifier: string) => identifier.startsWith("+");

export const findAccount = (call: Call, identifier: string): Account | undefined =>
  worlds(call).accounts.find(
    ({ customer }) => customer.email === identifier || customer.primaryPhoneNumber === identifier,
  );

export function openAccount(call: Call, customer: CustomerData, password?: string): Account {
  const joinDate = localDay(call.country);
  const account = { ...open({ languageCode: call.language, joinDate, ...customer }), password };
  worlds(call).accounts.push(account);
  return account;
}

export function signIn(call: Call, account: Account): void {
  worlds(call).current = account;
}

export function signOut(call: Call): void {
  worlds(call).current = undefined;
}

export function closeAccount(call: Call): void {
  const world = worlds(call);
  world.accounts = world.accounts.filter((account) => account !== world.current);
  world.current = undefined;
}

export const currentAccount = (call: Pick<Call, "visit">): Account | undefined => worlds(call).current;

/** Until Layla chooses another number, she is known by that of the country where she shops. */
export function settleIn(call: Call): void {
  const customer = currentAccount(call)?.customer;
  if (customer && Object.values(laylasNumbers).includes(customer.primaryPhoneNumber ?? "")) {
    customer.primaryPhoneNumber = laylasNumbers[call.country];
  }
}

/** That of the signed-in customer; anybody else is asked to sign in. */
export function accountOf(call: Call): Account {
  const account = currentAccount(call);
  if (!account) throw signInNeeded();
  return account;
}

/** Where a code reaches the signed-in customer: who has signed up by phone may have no mailbox. */
export function mailboxOf(call: Call): string {
  const { email, primaryPhoneNumber } = accountOf(call).customer;
  return email || primaryPhoneNumber || "";
}
