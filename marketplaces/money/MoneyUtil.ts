/*
 * Turns the status of a request or a transaction into a translated text and a colour, and builds
 * the screen options that Money's screens start from. Each kind of status has a table of its own,
 * and textIn and colorIn are bound to one table at a time to make the four lookups. The tables
 * hold translation keys, not texts, so the language is the one in use at the time of the call.
 */
import type { ScreenOptions } from "../../platform";
import { I18n } from "../../src/i18n/I18n";
import MoneyThemeManager from "./theme/MoneyTheme";

export const MoneyRequestStatus = {
  ACCEPTED: "ACCEPTED",
  REJECTED: "REJECTED",
  PENDING: "PENDING",
} as const;

/**
 * A status added here needs an entry in the transactions table too, or its text and colour come
 * out empty.
 */
export const MoneyTransactionStatus = {
  SUCCESS: "SUCCESS",
  PENDING: "PENDING",
  VERIFICATION_REQUIRED: "VERIFICATION_REQUIRED",
  TOPUP_PENDING: "TOPUP_PENDING",
  EXPIRED: "EXPIRED",
  FAILED: "FAILED",
  TOPUP_EXPIRED: "TOPUP_EXPIRED",
  TOPUP_FAILED: "TOPUP_FAILED",
} as const;

/**
 * The text is a key for I18n, the colour a finished value.
 */
type Look = [text: string, color: string];
const done = "#38AE04";
const waiting = "#F3AC30";
const ended = "#FF5454";

/**
 * The key's type admits undefined, so that a missing status can be looked up like any other.
 */
const requests = new Map<string | undefined, Look>([
  [MoneyRequestStatus.ACCEPTED, ["money_transaction_accepted", done]],
  [MoneyRequestStatus.REJECTED, ["money_transaction_rejected", ended]],
  [MoneyRequestStatus.PENDING, ["money_pending", waiting]],
]);

/**
 * Eight statuses share three looks: VERIFICATION_REQUIRED reads as pending, for one, and
 * TOPUP_EXPIRED as failed.
 */
const transactions = new Map<string | undefined, Look>([
  [MoneyTransactionStatus.SUCCESS, ["money_success", done]],
  [MoneyTransactionStatus.PENDING, ["money_pending", waiting]],
  [MoneyTransactionStatus.VERIFICATION_REQUIRED, ["money_pending", waiting]],
  [MoneyTransactionStatus.TOPUP_PENDING, ["money_pending", waiting]],
  [MoneyTransactionStatus.EXPIRED, ["money_failed", ended]],
  [MoneyTransactionStatus.FAILED, ["money_failed", ended]],
  [MoneyTransactionStatus.TOPUP_EXPIRED, ["money_failed", ended]],
  [MoneyTransactionStatus.TOPUP_FAILED, ["money_failed", ended]],
]);

/**
 * An unknown status finds no entry, so the empty array leaves text undefined and the result is an
 * empty string; I18n is never asked for a missing key.
 */
const textIn = (looks: typeof requests) => (status: string | undefined) => {
  const [text] = looks.get(status) ?? [];
  return text ? I18n.t(text) : "";
};
const colorIn = (looks: typeof requests) => (status: string | undefined) => looks.get(status)?.[1] ?? "";

/** What Money's screens share in looks. */
export const MoneyUtil = {
  /** Dark signs on the header's ground; the tabs stay only where they are asked for. */
  getDefaultScreenOptions: (hasBottomTabs = false): ScreenOptions => ({
    statusBar: { style: "dark", backgroundColor: MoneyThemeManager.colors.moneyHeaderBackground() },
    ...(!hasBottomTabs && { bottomTabs: { visible: false } }),
  }),
  /** Empty for a status that isn't one of a request. */
  getMoneyRequestStatusText: textIn(requests),
  getMoneyRequestStatusColor: colorIn(requests),
  getMoneyTransactionStatusText: textIn(transactions),
  getMoneyTransactionStatusColor: colorIn(transactions),
};
