import { getDefaultApiError } from "../api/getDefaultApiError";
import { CheckoutStatus } from "../checkout/CheckoutService";
import { getFormattedPrice } from "../i18n/getFormattedPrice";
import { I18n } from "../i18n/I18n";
import type { OrderEnd, OrderEntry, OrderKind, Place, Standing } from "../ordering/OrderKind";
import { appStore } from "../store/appStore";
import { amountOf } from "../utils/amountOf";
import { present } from "../utils/present";
import { toAmount } from "../utils/toAmount";
import { WalletService } from "./WalletService";
import type { WalletTopUpStatusData } from "./WalletTopUpData";
import { WalletTopUpService } from "./WalletTopUpService";

/** Stands for a top-up whose number was lost, but whose credits have arrived. */
const ARRIVED = "credited:";

const standings: Readonly<Record<string, Standing>> = {
  [CheckoutStatus.CONFIRMED]: "placed",
  [CheckoutStatus.PAYMENT_FAILED]: "failed",
  [CheckoutStatus.ERROR]: "failed",
  [CheckoutStatus.INITIATED]: "begun",
  [CheckoutStatus.PAYMENT_PENDING]: "pending",
};

function standingOf({ status = "", redirect_url: page }: WalletTopUpStatusData): Standing {
  if (status === CheckoutStatus.AUTH_REQUIRED && page) return { page };
  return (Object.hasOwn(standings, status) ? standings[status] : undefined) ?? "unknown";
}

/** A top-up that is over with the first answer needs no number. */
export const numberOf = (answer?: WalletTopUpStatusData | null): string | number | undefined =>
  answer?.topupNr || (answer && ["placed", "failed"].includes(String(standingOf(answer))) ? "-" : undefined);

/** The newest credits of just this amount, each by its time. */
async function creditsOf(amount: number, place: Place): Promise<OrderEntry[] | undefined> {
  const { data } = await WalletService.getWallet("", place);
  const credits = data?.data?.transactions;
  if (!credits) return undefined;
  return present(credits)
    .filter(({ amounts }) => toAmount(amounts) === amount)
    .map(({ occurredAt }) => ({ orderNumber: ARRIVED + String(occurredAt), madeAt: occurredAt }));
}

/** Each amount is a top-up of its own: as the basket that an order is remembered with it tells them apart. */
export const basketOf = (amount: number | string): string => String(amountOf(amount));

/** How a top-up has ended, in words. */
export function textsOf(end: OrderEnd<unknown>, amount?: number): [title: string, text: string] {
  const currencyName = appStore.getState()?.settings.country.currencyName ?? "";
  const price = amount ? getFormattedPrice(amount, currencyName) : "";
  switch (end.end) {
    case "placed":
      return [I18n.t("top_up_arrived_title"), I18n.t("top_up_arrived", { amount: price })];
    case "none":
      return [I18n.t("top_up_failed_title", { amount: price }), I18n.t("top_up_none")];
    case "open":
      if (end.isPayable) return [I18n.t("top_up_unpaid_title"), I18n.t("top_up_unpaid", { amount: price })];
      return [I18n.t("top_up_open_title"), I18n.t("top_up_open", { amount: price })];
    case "doubtful":
      return [I18n.t("top_up_open_title"), I18n.t("top_up_doubtful", { amount: price })];
    case "declined":
      return [I18n.t("top_up_failed_title", { amount: price }), getDefaultApiError(end.error)];
    default:
      return [I18n.t("top_up_failed_title", { amount: price }), end.message];
  }
}

/** Top-ups of the wallet. One whose answer was lost is known by its credits. */
export function topUpOrders(amount?: number): OrderKind<WalletTopUpStatusData> {
  return {
    name: "topUp",
    getStatus: async (number, place) =>
      number.startsWith(ARRIVED)
        ? { data: { status: CheckoutStatus.CONFIRMED } }
        : WalletTopUpService.getCreateTopUpStatus(number, place),
    standingOf,
    reasonOf: (data) => getDefaultApiError({ response: { data } }),
    textsOf: (end) => textsOf(end, amount),
    pace: 1000,
    // The bank may take its time, and nobody sees the payment before the credits.
    latestArrival: 300_000,
    ...(amount && { listOrders: (place) => creditsOf(amount, place) }),
  };
}
