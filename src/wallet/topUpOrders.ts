import { getDefaultApiError } from "../api/getDefaultApiError";
import { CheckoutStatus } from "../checkout/CheckoutService";
import type { OrderKind, Place, Standing } from "../ordering/OrderKind";
import { present } from "../utils/present";
import { WalletService } from "./WalletService";
import type { WalletTopUpStatusData } from "./WalletTopUpData";
import { WalletTopUpService } from "./WalletTopUpService";

/** Stands for a top-up whose number was lost, but whose credits have arrived. */
const ARRIVED = "credited:";

const standings: Readonly<Record<string, Standing>> = {
  [CheckoutStatus.CONFIRMED]: "placed",
  [CheckoutStatus.PAYMENT_FAILED]: "failed",
  [CheckoutStatus.ERROR]: "failed",
  [CheckoutStatus.INITIATED]: "pending",
  [CheckoutStatus.PAYMENT_PENDING]: "pending",
};

export function standingOf({ status = "", redirect_url: page }: WalletTopUpStatusData): Standing {
  if (status === CheckoutStatus.AUTH_REQUIRED && page) return { page };
  return (Object.hasOwn(standings, status) ? standings[status] : undefined) ?? "unknown";
}

/** A top-up that is over with the first answer needs no number. */
export const numberOf = (answer?: WalletTopUpStatusData | null): string | undefined =>
  answer?.topupNr || (answer && ["placed", "failed"].includes(String(standingOf(answer))) ? "-" : undefined);

/** The newest credits of just this amount, each by its time. */
async function creditsOf(amount: number, place: Place): Promise<string[]> {
  const { data } = await WalletService.getWallet("", place);
  return present(data?.data?.transactions)
    .filter(({ amounts }) => amounts === amount)
    .map(({ occurredAt }) => ARRIVED + String(occurredAt));
}

/** Top-ups of the wallet. One whose answer was lost is known by its credits, for as long as the amount is. */
export const topUpOrders = (amount?: number): OrderKind<WalletTopUpStatusData> => ({
  name: "topUp",
  getStatus: async (number, place) =>
    number.startsWith(ARRIVED)
      ? { data: { status: CheckoutStatus.CONFIRMED } }
      : WalletTopUpService.getCreateTopUpStatus(number, place),
  standingOf,
  reasonOf: (data) => getDefaultApiError({ response: { data } }),
  pace: 1000,
  ...(amount !== undefined && { listNumbers: (place) => creditsOf(amount, place) }),
});
