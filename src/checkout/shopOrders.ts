/*
 * Describes the general shop's orders to code that works with any OrderKind. The raw status is
 * translated into a Standing, while fetching, listing and reading the cart are handed to the
 * checkout's service and helpers.
 */
import { failureNamed } from "../ordering/failureNamed";
import type { OrderKind, Standing } from "../ordering/OrderKind";
import { present } from "../utils/present";
import { CheckoutService } from "./CheckoutService";
import type { CheckoutV2OrderStatusData } from "./CheckoutSessionData";
import { dateOf, listOrders, ordersLink, readCart } from "./orderList";
import { orderNumberIn, resolutionOf } from "./resolutions";

const pending = ["pending", "payment_pending", "initiated"];
const failed = ["failed", "payment_failed", "error"];

/** A status that the app doesn't know is one of an order that is on its way; without any nothing is known. */
function standingOf({ status, clientSecret }: CheckoutV2OrderStatusData): Standing {
  // Compared in lower case, so "PENDING" and "pending" are one status; anything but a string
  // counts as none.
  const name = typeof status === "string" ? status.toLowerCase() : "";
  if (!name) return "unknown";
  // A client secret takes the place of the plain "pending", so the caller gets it together with
  // the standing.
  if (pending.includes(name)) return clientSecret ? { clientSecret } : "pending";
  return failed.includes(name) ? "failed" : (failureNamed(name) ?? "placed");
}

/** The general shop's orders. */
export const shopOrders: OrderKind<CheckoutV2OrderStatusData> = {
  name: "shop",
  getStatus: CheckoutService.getOrderStatus,
  standingOf,
  reasonOf: ({ paymentErrorMsg, statusMessage }) => paymentErrorMsg || statusMessage,
  linkTo: () => ordersLink,
  readBasket: readCart,
  pace: 500,
  outlivesPayment: true,
  listOrders,
  dateOf,
  // Never rejects for a failed request: it then answers that nothing can be ordered, with the
  // order number if the error's resolution holds one.
  askBasket: async (_, place) => {
    try {
      const { data } = await CheckoutService.getSession({}, place);
      return { canOrder: present(data?.shipments).length > 0 };
    } catch (error) {
      return { canOrder: false, orderNumber: orderNumberIn(resolutionOf(error)) };
    }
  },
};
