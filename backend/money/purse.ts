/*
 * Holds the credits of each account in memory, one purse per country, and turns its entries into
 * what the app is shown. A purse is made on first use: one demo customer gets an invented year of
 * movements and requests, the others start empty. purseOf hands out the stored object itself, so
 * whoever changes its sum, movements or requests changes them for later calls too. Sums stay in
 * hundredths throughout and become amounts only in shownMovement and shownRequest.
 */
import { randomInt } from "node:crypto";
import type { MoneyCreditsRequestData, MoneyTransactionData } from "../../marketplaces/money/MoneyData";
import { type Account, accountOf } from "../accounts";
import { amountOf, inShop } from "../cart/money";
import { dateText } from "../clock";
import type { Call } from "../http";
import type { Payment } from "../payments";
import type { Country } from "../words";
import { type Friend, friends, written } from "./friends";

/**
 * A transfer that waits for its code expires after ten minutes, or moves on to TOPUP_PENDING if a
 * card has to pay a part. PENDING turns into SUCCESS after three minutes. These changes are made
 * when the movements are read, not by a timer.
 */
type Status =
  | "SUCCESS"
  | "PENDING"
  | "VERIFICATION_REQUIRED"
  | "TOPUP_PENDING"
  | "EXPIRED"
  | "FAILED"
  | "TOPUP_EXPIRED"
  | "TOPUP_FAILED";

/** Somebody at the other end, with an account or without. */
export interface Party extends Partial<Omit<Friend, "name">> {
  /** As the customer knows them. */
  name: string;
  /** Their phone number or e-mail address. */
  contact: string;
}

/** Credits that moved, or are to move. */
export interface Movement {
  code: string;
  type: "sent" | "received" | "topup";
  /** In hundredths. */
  sum: number;
  status: Status;
  /**
   * In milliseconds. Confirming and settling a transfer set it again, so the waiting times count
   * from the latest step and not from the first.
   */
  at: number;
  /**
   * Left out for top-ups, which have nobody at the other end.
   */
  party?: Party;
  message?: string;
  /** That of a top-up, or of what a transfer lacked. */
  payment?: Payment;
  /** What the transfer answers. */
  request?: CreditsRequest;
}

/**
 * A transfer that answers a request keeps this very object, so settling it can mark the request as
 * accepted. Copies would break that, and the search for an earlier answer to the same request.
 */
export interface CreditsRequest {
  code: string;
  type: "sent" | "received";
  sum: number;
  status: "PENDING" | "ACCEPTED" | "REJECTED";
  at: number;
  party: Party;
  message?: string;
}

export interface Purse {
  /** In hundredths. */
  sum: number;
  /** The newest first, as the requests are. */
  movements: Movement[];
  requests: CreditsRequest[];
}

/**
 * The upper bound is exclusive, so the number runs from 10000000 to 98999999 and has eight digits
 * in each case.
 */
export const newCode = (letters: string): string => `${letters}${randomInt(10_000_000, 99_000_000)}`;

const hour = 60 * 60 * 1000;
const day = 24 * hour;

const partyOf = (friend: Friend): Party => ({ ...friend, contact: written(friend.phoneNumber) });

const notes: readonly (string | undefined)[] = [
  "Dinner on Friday",
  undefined,
  "هدية عيد ميلاد ريم",
  "Taxi to the airport",
  undefined,
  "Cinema tickets",
];

/** A year of a customer with friends, and what waits for her answer today. */
function past(country: Country): Purse {
  // Taken once, so that the distances between all entries are exact.
  const now = Date.now();
  // Index 0 is the newest, in keeping with the order in which later movements are put in front.
  const movements = Array.from({ length: 27 }, (_, index): Movement => {
    const type = (["sent", "received", "sent", "topup", "received"] as const)[index % 5] ?? "sent";
    // The first is 20 hours old, the second 11.3 days older, and the last, at index 26, close to
    // 295 days old.
    const at = now - 20 * hour - index * 11.3 * day;
    // Older entries get lower numbers: index 0 ends in 210550, index 1 in 208679.
    const code = `${type === "topup" ? "TP" : "TR"}${48_210_550 - index * 1871}`;
    const sum = inShop([35, 120, 60, 200, 45, 15, 80][index % 7] ?? 50, country);
    const friend = friends[(index * 3) % friends.length];
    // Every fifth entry from index 3 on is a top-up, so index 8 is one, and it is the one that
    // failed.
    if (type === "topup" || !friend) {
      return { code, type: "topup", sum, at, status: index === 8 ? "TOPUP_FAILED" : "SUCCESS" };
    }
    // Somebody who refuses credits can still have sent some, so only the sent ones fail.
    const status = friend.habit === "refuses" && type === "sent" ? "FAILED" : "SUCCESS";
    return { code, type, sum, at, status, party: partyOf(friend), message: notes[index % notes.length] };
  });
  const ask = (
    [type, status]: [CreditsRequest["type"], CreditsRequest["status"]],
    who: number,
    dirhams: number,
    hours: number,
    message?: string,
  ): CreditsRequest[] => {
    // An unknown position gives an empty list, which vanishes when the lists are spread below.
    const friend = friends[who];
    if (!friend) return [];
    // Older requests have lower codes here too: 2 hours give 31775010.
    const code = `RQ${31_775_204 - hours * 97}`;
    const at = now - hours * hour;
    return [{ code, type, status, sum: inShop(dirhams, country), at, party: partyOf(friend), message }];
  };
  // The balance is set on its own and isn't worked out from the movements. The requests are listed
  // by rising age in hours, which puts the newest first.
  return {
    sum: inShop(640, country),
    movements,
    requests: [
      ...ask(["received", "PENDING"], 0, 45, 2, "Lunch on Thursday"),
      ...ask(["received", "PENDING"], 7, 900, 9, "Our weekend in Fujairah"),
      ...ask(["received", "PENDING"], 5, 150, 21, "كتب الجامعة"),
      ...ask(["sent", "PENDING"], 1, 60, 30, "Concert tickets"),
      ...ask(["sent", "ACCEPTED"], 3, 80, 130),
      ...ask(["received", "REJECTED"], 2, 500, 300, "Can you help me out?"),
      ...ask(["sent", "REJECTED"], 4, 25, 520, "Parking"),
      ...ask(["received", "ACCEPTED"], 6, 35, 700, "Coffee for everyone"),
    ],
  };
}

/** Each country has its own money. */
const purses = new WeakMap<Account, Partial<Record<Country, Purse>>>();

export function purseOf(call: Call): Purse {
  const account = accountOf(call);
  const own = purses.get(account) ?? {};
  purses.set(account, own);
  const isLayla = account.customer.email === "layla@mail.example";
  // The purse is filled only once per country. Later calls find the same object with all that has
  // happened since.
  own[call.country] ??= isLayla ? past(call.country) : { sum: 0, movements: [], requests: [] };
  return own[call.country] as Purse;
}

/** "Dec 24, 2026, 4:22 PM" */
const parts = {
  day: "numeric",
  month: "short",
  year: "numeric",
  hour: "numeric",
  minute: "2-digit",
} as const;

/**
 * A top-up and a transfer carry their code under different names, and only a transfer tells who
 * was at the other end. A missing message becomes an empty text.
 */
export const shownMovement = (movement: Movement, call: Call): MoneyTransactionData => {
  const { code, type, status, at, sum, party, message } = movement;
  return {
    type,
    status,
    date: dateText(at, call, parts),
    amount: amountOf(sum),
    ...(type === "topup"
      ? { topupCode: code }
      : { transferCode: code, name: party?.name, contact: party?.contact, message: message ?? "" }),
  };
};

export const shownRequest = (request: CreditsRequest, call: Call): MoneyCreditsRequestData => ({
  transferRequestCode: request.code,
  transferCode: null,
  type: request.type,
  status: request.status,
  date: dateText(request.at, call, parts),
  amount: amountOf(request.sum),
  name: request.party.name,
  contact: request.party.contact,
  message: request.message ?? "",
});
