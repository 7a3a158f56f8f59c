/*
 * Describes top-ups and transfers as kinds of orders, so that the shared ordering code can follow
 * them until they end. Each kind reads a status from its service, translates it into a standing
 * and picks the texts for the outcome. A transfer also clears its record in `moveCredits` once its
 * end has been told.
 */
import { I18n } from "../../src/i18n/I18n";
import { Marketplace } from "../../src/marketplace/Marketplace";
import type { OrderEnd, OrderKind, Standing } from "../../src/ordering/OrderKind";
import { appStore } from "../../src/store/appStore";
import { isRecord } from "../../src/utils/isRecord";
import { withoutNulls } from "../../src/utils/withoutNulls";
import type { MoneyTopupStatusData, MoneyTransferStatusData } from "./MoneyData";
import { MoneyInfoActions } from "./MoneyInfoActions";
import { MoneySendCreditsService } from "./MoneySendCreditsService";
import { MoneyTopupCreditsService } from "./MoneyTopupCreditsService";
import { MoneyTransactionStatus } from "./MoneyUtil";
import { settle } from "./moveCredits";

const { PENDING, SUCCESS, TOPUP_PENDING, VERIFICATION_REQUIRED } = MoneyTransactionStatus;

/** Whatever waits is asked about again every two seconds, eleven times. */
const MOST_CHECKS = 11;
/**
 * 11 checks at 2000 ms each make a patience of 22000 ms. Both numbers have to change together, or
 * the count no longer holds.
 */
export const waiting = { pace: 2000, patience: MOST_CHECKS * 2000 };

interface Followed {
  status?: string;
}

/** An answer without a status tells as little as none. */
const readStatus = <Data extends Followed>({ data }: { data: Data }): { data?: Data } =>
  isRecord(data) && data.status ? { data: withoutNulls(data) } : {};

/**
 * Takes the translation keys for the title, for a failure and for an unclear end. The order number
 * goes into the title.
 */
const textsOf =
  (name: string, failure: string, doubt: string) =>
  (end: OrderEnd<unknown>): [title: string, text: string] | undefined => {
    // Without a number there is nothing to name, so no texts are given.
    if (!("orderNumber" in end)) return undefined;
    if (end.end === "open" && end.isPayable) {
      return [I18n.t(name, { number: end.orderNumber }), I18n.t("money_unpaid")];
    }
    const sentences: Partial<Record<typeof end.end, string>> = {
      placed: "money_arrived",
      open: "money_payment_processing_description",
      doubtful: doubt,
    };
    // Ends that aren't listed above, a failure among them, get the failure text.
    const sentence = sentences[end.end] ?? failure;
    return [I18n.t(name, { number: end.orderNumber }), I18n.t(sentence)];
  };

const shared = {
  ...waiting,
  mostMisses: MOST_CHECKS,
  linkTo: () => "zarn://money.zarn.example/history/transactions",
  /** The balance, that is. */
  readBasket: () => {
    // The answer goes to Money's part of the store, so it is asked for only while Money is
    // selected.
    if (Marketplace.isMoney()) appStore.dispatch(MoneyInfoActions.fetchInfo());
  },
};

/** Credits that a card adds, once it has been charged for the secret. */
export const topUps = (clientSecret?: string | null): OrderKind<MoneyTopupStatusData> => ({
  ...shared,
  name: "moneyTopUp",
  isSecretToldOnce: true,
  getStatus: async (code) => readStatus(await MoneyTopupCreditsService.getTopupStatus(code)),
  standingOf: ({ status }): Standing => {
    if (status === SUCCESS) return "placed";
    // Here any status but success and pending counts as failed, also one that is new to this code.
    if (status !== PENDING) return "failed";
    return clientSecret ? { clientSecret } : "pending";
  },
  textsOf: textsOf("money_topup_number", "money_transaction_failed_message", "money_topup_doubtful"),
});

/** Credits on their way to somebody. A card may have to pay first what the balance lacks. */
export const transfers = (clientSecret?: string | null): OrderKind<MoneyTransferStatusData> => ({
  ...shared,
  name: "moneyTransfer",
  getStatus: async (code) => readStatus(await MoneySendCreditsService.getTransferCreditsStatus(code)),
  standingOf: ({ status }): Standing => {
    if (status === SUCCESS) return "placed";
    // The secret is handed on only while the top-up is awaited. A transfer that is merely pending
    // needs no card, even if a secret is there.
    if (status === TOPUP_PENDING) return clientSecret ? { clientSecret } : "pending";
    return status === PENDING || status === VERIFICATION_REQUIRED ? "pending" : "failed";
  },
  textsOf: textsOf("money_transfer_number", "money_transfer_failed_message", "money_transfer_doubtful"),
  onTold: (end) => {
    // An arrival also clears other records of the same transfer key, a failure only the one with
    // this code. Any other end keeps the record, so the next equal transfer is looked up first.
    if (end.end === "placed" || end.end === "failed") void settle(end.orderNumber, end.end === "placed");
  },
});
