import { present } from "../../src/utils/present";
import type { MoneyCreditsRequestData, MoneyRecentRecipient, MoneyTransactionData } from "./MoneyData";

type List<Entry> = readonly (Entry | null)[] | null | undefined;

/** Goes to POST transactions/history and transfer_request/history. */
export interface MoneyHistoryPage {
  /** From 1. */
  pageNo: number;
  perPage: number;
}
export type MoneyTransactions = List<MoneyTransactionData>;
export type MoneyRequests = List<MoneyCreditsRequestData>;
export type MoneyRecents = List<MoneyRecentRecipient>;

/** Goes to POST transfer/verify/otp. */
export interface MoneyVerification {
  transferCode: string;
  otp: string;
}

export interface MoneyFaq {
  question?: string;
  answer?: string;
}
export type MoneyFaqs = List<MoneyFaq>;

const perPage = 20;

/**
 * Where the service leaves names and shapes to the app, they are chosen here and nowhere else. Whoever adapts the app
 * to another server changes this table; docs/server/money.md lists it.
 */
export const wire = {
  /** "+971501234567", from a dial code and a national number. */
  phoneNumber: (dialCode: string, number: string): string => `+${`${dialCode}${number}`.replace(/\D/g, "")}`,

  /** How many digits the code has that confirms a transfer. */
  codeLength: 6,
  verification: (transferCode: string, otp: string): MoneyVerification => ({ transferCode, otp }),

  historyPage: (pageNo: number): MoneyHistoryPage => ({ pageNo, perPage }),
  /** A page that isn't full is the last one. */
  pageOf: <Entry>(list: List<Entry>, pageNo: number) => ({
    entries: present(list),
    totalPages: list?.length === perPage ? undefined : pageNo,
  }),

  /** Where the settings don't say how many recent recipients there are to be. */
  recentsCount: 10,
};
