import { unwrap, type Wrapped } from "../../../src/api/unwrap";
import { I18n } from "../../../src/i18n/I18n";
import type { OrderEnd, OrderKind, Place, Standing } from "../../../src/ordering/OrderKind";
import { isPaymentStatus } from "../../../src/payment/isPaymentStatus";
import { isRecord } from "../../../src/utils/isRecord";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { InstantPostOrderTipStatus } from "../instantConstants";
import { InstantOrderService } from "../orders/InstantOrderService";
import { InstantOrderTrackingService } from "../orders/InstantOrderTrackingService";
import { instantOrders } from "../orders/instantOrders";
import type { TippedOrder } from "./InstantPostOrderTip";

const { NEW, PENDING, DONE, FAILED } = InstantPostOrderTipStatus;
/** How long a tip that was just confirmed may still be called new, or what the one before it has come to. */
const SETTLING = 3000;

/** The order with its rider, who is there from the ride on; nothing where the server says something else. */
export function readTippedOrder(answer: { data: unknown }): TippedOrder | undefined {
  const { data } = unwrap(answer as { data: Wrapped<TippedOrder | null> });
  const order = isRecord(data) ? withoutNulls<TippedOrder>(data) : undefined;
  return order?.rider ? order : undefined;
}

function textsOf(end: OrderEnd<unknown>): [title: string, text: string] {
  if (end.end === "placed") return [I18n.t("instant_tip_paid_title"), I18n.t("instant_tip_paid")];
  if (end.end === "open" && end.isPayable) {
    return [I18n.t("instant_tip_unpaid_title"), I18n.t("instant_tip_unpaid")];
  }
  if (end.end === "open" || end.end === "doubtful") {
    return [I18n.t("instant_tip_open_title"), I18n.t("instant_tip_open")];
  }
  const reason = "message" in end && !isPaymentStatus(end.message) ? end.message : "";
  return [I18n.t("instant_tip_failed_title"), reason || I18n.t("instant_tip_failed")];
}

interface Options {
  /** The page that follows the order has its own record of it. */
  isTracking?: boolean;
  /** Gets whatever the server tells of the order. */
  onUpdate?: (order: TippedOrder) => void;
}

/** The tip that a rider gets once the order is placed. Each order has one, which goes by the order's number. */
export function tipOrders({ isTracking = false, onUpdate }: Options = {}): OrderKind<TippedOrder> {
  const getStatus = async (orderNr: string, place: Place) => {
    const answer = isTracking
      ? await InstantOrderTrackingService.trackOrder({ orderNr, withCustomerAddress: false }, place)
      : await InstantOrderService.getOrderDetails({ orderNr }, place);
    const order = readTippedOrder(answer);
    if (order) onUpdate?.(order);
    return { data: order };
  };
  const standingOf = ({ rider = {} }: TippedOrder, since: number): Standing => {
    const { tipStatus, postOrderTipDetails } = rider;
    const clientSecret = postOrderTipDetails?.paymentIntentToken;
    if (tipStatus === DONE) return "placed";
    if (tipStatus === NEW || tipStatus === FAILED) {
      return Date.now() - since < SETTLING ? "pending" : "failed";
    }
    if (tipStatus !== PENDING) return "unknown";
    return clientSecret ? { clientSecret } : "pending";
  };
  return {
    name: "instantTip",
    getStatus,
    standingOf,
    reasonOf: ({ rider }) => rider?.tipStatusMsg,
    textsOf,
    linkTo: instantOrders.linkTo,
    pace: 500,
    getPayment: instantOrders.getPayment,
    outlivesPayment: true,
    askBasket: async ({ basket: orderNumber = "" }, place) => {
      const { data } = await getStatus(orderNumber, place);
      if (!data) throw new Error("The answer holds no order");
      const { tipStatus } = data.rider ?? {};
      // A tip that failed before may be the one that was tried again.
      const canOrder = tipStatus === NEW || tipStatus === FAILED;
      return canOrder ? { canOrder } : { canOrder, orderNumber };
    },
  };
}
