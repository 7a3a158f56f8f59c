/*
 * Describes instant orders to the shared ordering code, as one object of the kind it works with.
 * Its functions fetch an order's status, translate the status into a common standing, and read the
 * order list and the cart. Requests that take a place pass it on as their options.
 */
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { entriesOf } from "../../../src/ordering/entriesOf";
import { failureNamed } from "../../../src/ordering/failureNamed";
import type { OrderKind } from "../../../src/ordering/OrderKind";
import { appStore } from "../../../src/store/appStore";
import { isRecord } from "../../../src/utils/isRecord";
import { InstantCartActions } from "../cart/InstantCartActions";
import { InstantCartService, isInstantCart } from "../cart/InstantCartService";
import { InstantPlaceOrderStatus } from "../instantConstants";
import { InstantCheckoutService, type InstantOrderStatus } from "./InstantCheckoutService";
import { InstantOrderService } from "./InstantOrderService";

const { PENDING, FAILED } = InstantPlaceOrderStatus;

export const instantOrders: OrderKind<InstantOrderStatus> = {
  name: "instant",
  getStatus: async (orderNr, place) => {
    const { data } = await InstantCheckoutService.getOrderStatus({ orderNr }, place);
    // Without a code nothing is known of the order, as after a lost answer.
    return { data: isRecord(data) && data.statusCode ? data : undefined };
  },
  // The order of the checks matters. FAILED is settled first; any other code but PENDING is either
  // a failure that failureNamed knows or counts as placed. A pending order with a payment token
  // hands it on as the client secret, and without one it is simply pending.
  standingOf: ({ statusCode, paymentIntentToken: clientSecret }) => {
    if (statusCode === FAILED) return "failed";
    if (statusCode !== PENDING) return failureNamed(statusCode) ?? "placed";
    return clientSecret ? { clientSecret } : "pending";
  },
  // An empty message falls through to the status as well.
  reasonOf: ({ paymentErrorMsg, status }) => paymentErrorMsg || status,
  // Number 123 gives a link ending in /orders/tracking/123, no number one ending in /orders.
  linkTo: (orderNumber) =>
    `zarn://quickos.zarn.example/orders${orderNumber ? `/tracking/${orderNumber}` : ""}`,
  // The cart is read only while the customer is in the instant marketplace.
  readBasket: () => {
    if (Marketplace.isInstant()) appStore.dispatch(InstantCartActions.getCartData({}, true));
  },
  pace: 500,
  getPayment: (clientSecret) => InstantCheckoutService.getPaymentIntentStatus({ clientSecret }),
  outlivesPayment: true,
  // Undefined means that no list came, which is not the same as an empty one.
  listOrders: async (place) => {
    const { data } = await InstantOrderService.getOrdersList({}, place);
    return data?.orders ? entriesOf(data.orders) : undefined;
  },
  dateOf: async (orderNr, place) =>
    (await InstantOrderService.getOrderDetails({ orderNr }, place)).data?.placedAt,
  /** An order takes everything out of the cart. */
  askBasket: async (_, place) => {
    const { data } = await InstantCartService.getCartData({}, place);
    // An unreadable answer must not pass for an emptied cart, so it is thrown and not reported as
    // canOrder false.
    if (!isInstantCart(data)) throw new Error("The answer holds no cart");
    return { canOrder: data.items.length > 0 };
  },
};
