import { PaymentService } from "../payment/PaymentService";
import { PaymentStatus } from "../store/statuses";
import { pause } from "../utils/pause";

/** What became of the money. */
export type Charge = "taken" | "returned" | "none" | "unknown";

const charges: Readonly<Record<string, Charge>> = {
  [PaymentStatus.PaymentConfirmed]: "taken",
  [PaymentStatus.PaymentCaptured]: "taken",
  [PaymentStatus.SubscriptionConfirmed]: "taken",
  [PaymentStatus.PaymentReversed]: "returned",
  [PaymentStatus.PaymentRefunded]: "returned",
  [PaymentStatus.PaymentCancelled]: "none",
  [PaymentStatus.PaymentRejected]: "none",
  [PaymentStatus.PaymentExpired]: "none",
  [PaymentStatus.PaymentFailed]: "none",
};

/** How long a customer waits to hear of the money, in milliseconds. */
const PATIENCE = 4000;

const secrets = new Map<string, string>();

/** The payments of the orders that were placed since the app started, by their numbers. */
export const giftCardPayments = {
  keep: (orderId: string, clientSecret: string) => void secrets.set(orderId, clientSecret),
  async chargeOf(orderId: string): Promise<Charge> {
    const secret = secrets.get(orderId);
    if (!secret) return "unknown";
    const answer = await Promise.race([
      PaymentService.getStatus(secret).catch(() => undefined),
      pause(PATIENCE).then(() => undefined),
    ]);
    const { status = "" } = answer?.data ?? {};
    return (Object.hasOwn(charges, status) ? charges[status] : undefined) ?? "unknown";
  },
};
