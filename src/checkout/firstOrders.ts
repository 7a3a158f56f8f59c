/*
 * Describes three kinds of first-generation orders, from the cart, trade-in and daily, in the
 * common form of an OrderKind. Each kind says how to ask for an order's status, how to read the
 * answer and where to find earlier orders. The first kind is the base: trade-in overrides parts of
 * it, and daily picks out a few.
 */
import { failureNamed } from "../ordering/failureNamed";
import type { OrderKind, Standing } from "../ordering/OrderKind";
import { present } from "../utils/present";
import type { PlaceOrderResponse } from "./CheckoutData";
import { CheckoutRequestConfig } from "./CheckoutRequestConfig";
import { CheckoutService, CheckoutStatus } from "./CheckoutService";
import { dateOf, listDailyOrders, listOrders, ordersLink, readCart } from "./orderList";

/**
 * Turns a server's status into the next step. INITIATED with clientSecret "S" gives {
 * clientSecret: "S" }, a payment to complete; without one it gives "begun". A status that is not
 * listed and names no failure stays "unknown", so it is never taken for a refusal.
 */
function standingOf({ status, redirect, clientSecret }: PlaceOrderResponse): Standing {
  switch (status) {
    case CheckoutStatus.CONFIRMED:
      return "placed";
    case CheckoutStatus.PAYMENT_FAILED:
    case CheckoutStatus.ERROR:
      return "failed";
    case CheckoutStatus.AUTH_REQUIRED:
      return redirect ? { page: redirect } : "unknown";
    case CheckoutStatus.INITIATED:
      return clientSecret ? { clientSecret } : "begun";
    case CheckoutStatus.PAYMENT_PENDING:
      return clientSecret ? { clientSecret } : "pending";
    default:
      return failureNamed(status) ?? "unknown";
  }
}

export const orderOptions = (cvv = "") => {
  const { checkoutSessionHeader, checkoutCvvHeader } = CheckoutRequestConfig;
  return { headers: { ...checkoutSessionHeader(), ...checkoutCvvHeader(cvv) } };
};

/** The orders of the first-generation checkout. Its questions carry the card's code. */
export const firstOrders = (cvv?: string): OrderKind<PlaceOrderResponse> => ({
  name: "firstCheckout",
  // The options come after place, so their headers replace any that place brings along.
  getStatus: (orderNumber, place) =>
    CheckoutService.getPlaceOrderStatus(orderNumber, { ...place, ...orderOptions(cvv) }),
  standingOf,
  reasonOf: ({ error, message }) => error || message,
  linkTo: () => ordersLink,
  readBasket: readCart,
  pace: 1000,
  listOrders,
  dateOf,
  // An empty preview serves as the question: one item or more means that there is still something
  // to order. It carries no card code.
  askBasket: async (_, place) => {
    const { data } = await CheckoutService.orderPreview({}, false, { ...place, ...orderOptions() });
    return { canOrder: present(data?.items).length > 0 };
  },
});

/** What comes in exchange for an old device stands beside the cart. */
export const tradeInOrders = (cvv?: string): OrderKind<PlaceOrderResponse> => ({
  ...firstOrders(cvv),
  name: "tradeIn",
  // This and askBasket must stay below the spread to win. Otherwise the cart would be asked about
  // a device that isn't in it.
  getStatus: (orderNumber, place) =>
    CheckoutService.getTradeInPlaceOrderStatus(orderNumber, { ...place, ...orderOptions(cvv) }),
  askBasket: undefined,
});

/** Groceries' first generation is asked the same way, and can't be asked what is in a basket. */
export function dailyOrders(cvv?: string): OrderKind<PlaceOrderResponse> {
  const { getStatus, reasonOf, pace } = firstOrders(cvv);
  return {
    name: "daily",
    getStatus,
    // Processing counts as placed here only; standingOf has no case of its own for it.
    standingOf: (order) =>
      order.status === CheckoutStatus.PAYMENT_PROCESSING ? "placed" : standingOf(order),
    reasonOf,
    // Order N1 adds "/N1" to the path; without a number the link leads to the list.
    linkTo: (orderNumber) =>
      `zarn://daily.zarn.example/account/orders${orderNumber ? `/${orderNumber}` : ""}`,
    readBasket: readCart,
    pace,
    listOrders: listDailyOrders,
  };
}
