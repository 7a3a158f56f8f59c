/*
 * Describes grocery orders to the shared ordering code: how an order is read and judged, where its
 * page is, how earlier orders are listed and whether the cart can still be ordered. The readers
 * that take a `place` pass it on to their service unchanged.
 */
import { GroceryAnalytics } from "../../../src/analytics/GroceryAnalytics";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { entriesOf } from "../../../src/ordering/entriesOf";
import type { OrderKind } from "../../../src/ordering/OrderKind";
import { appStore } from "../../../src/store/appStore";
import { GroceryPlaceOrderStatus } from "../../../src/store/statuses";
import { present } from "../../../src/utils/present";
import { GroceryCartActions } from "../GroceryCartActions";
import { GroceryCartService, isGroceryCart } from "../GroceryCartService";
import { GroceryOrderService } from "../orders/GroceryOrderService";
import type { GroceryOrderData } from "./GroceryCheckoutData";
import { GroceryCheckoutService } from "./GroceryCheckoutService";

const { CANCELLED, FAILED } = GroceryPlaceOrderStatus;

/** With its number an order is placed. Its payment goes on by itself, and the confirmation tells how. */
export const groceryOrders: OrderKind<GroceryOrderData> = {
  name: "groceries",
  getStatus: async (orderNr, place) => {
    try {
      return await GroceryCheckoutService.getOrderStatus(orderNr, place);
    } catch (error) {
      // The error is tracked and then thrown again, so the caller still learns that the read
      // failed.
      GroceryAnalytics.trackOrderError("get_order", { orderNr }, error);
      throw error;
    }
  },
  standingOf: ({ orderNr, paymentDetails }) => {
    // The number is checked first: without one, even a FAILED payment gives "unknown". With one, a
    // missing payment status gives "placed".
    if (!orderNr) return "unknown";
    const code = paymentDetails?.statusCodePayment;
    return code === CANCELLED || code === FAILED ? "failed" : "placed";
  },
  reasonOf: ({ paymentDetails }) => paymentDetails?.statusPayment,
  linkTo: (orderNumber) =>
    `zarn://daily.zarn.example${orderNumber ? `/account/orders/${orderNumber}` : "/orders"}`,
  readBasket: () => {
    if (Marketplace.isGrocery()) appStore.dispatch(GroceryCartActions.getCartData(true));
  },
  pace: 1000,
  listOrders: async (place) => {
    // Reads page 1 alone. A missing list gives undefined, which differs from an empty list of
    // orders.
    const { orders } = (await GroceryOrderService.getOrders(1, place)).data;
    return orders ? entriesOf(orders) : undefined;
  },
  /** An order takes everything out of the cart. */
  askBasket: async (_, place) => {
    const { data } = await GroceryCartService.getCartData(undefined, place);
    // Throwing keeps an unreadable answer from passing for an empty cart, which would mean that
    // the order went through.
    if (!isGroceryCart(data)) throw new Error("The answer holds no cart");
    return { canOrder: present(data.items).length > 0 };
  },
};
