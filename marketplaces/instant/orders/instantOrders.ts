import type { OrderKind } from "../../../src/ordering/OrderKind";
import { isRecord } from "../../../src/utils/isRecord";
import { present } from "../../../src/utils/present";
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
  standingOf: ({ statusCode, paymentIntentToken: clientSecret }) => {
    if (statusCode === FAILED) return "failed";
    if (statusCode !== PENDING) return "placed";
    return clientSecret ? { clientSecret } : "pending";
  },
  reasonOf: ({ paymentErrorMsg, status }) => paymentErrorMsg || status,
  linkTo: (orderNumber) => `zarn://quickos.zarn.example/orders/tracking/${orderNumber}`,
  pace: 500,
  outlivesPayment: true,
  listNumbers: async (place) => {
    const { data } = await InstantOrderService.getOrdersList({}, place);
    return data?.orders ? present(data.orders).map(({ orderNr }) => orderNr) : undefined;
  },
  /** An order takes everything out of the cart. */
  askBasket: async (_, place) => {
    const { data } = await InstantCartService.getCartData({}, place);
    if (!isInstantCart(data)) throw new Error("The answer holds no cart");
    return { canOrder: data.items.length > 0 };
  },
};
