/*
 * Fits this marketplace's orders to the `OrderKind` interface, by which ordering code can follow
 * them without knowing the services behind. Status answers are read from the server, then sorted
 * into a standing and put into words by separate functions. `basketKeyOf` and `askBasket` share
 * one format, the store code, a space and the session code, and have to change together.
 */
import { entriesOf } from "../../../src/ordering/entriesOf";
import { failureNamed } from "../../../src/ordering/failureNamed";
import type { OrderKind } from "../../../src/ordering/OrderKind";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { getWebAppUrl } from "../baseUrls";
import { HTBasketService } from "../basket/HTBasketService";
import { heldIn, showBasket } from "../basket/StoreBasket";
import { OrderStatus } from "../codes";
import { getValuesByStatus } from "../utils/getValuesByStatus";
import type { HTOrderData } from "./HTOrderData";
import { HTOrderService } from "./HTOrderService";

const { FAILED, REJECTED } = OrderStatus;
/**
 * The type lets `undefined` in, so that an order without a status code can be looked up as well.
 */
const off = new Set<string | undefined>([FAILED, REJECTED]);

/** A basket as `placeOrder` remembers it. The server finds it by its store. */
export const basketKeyOf = (storeCode: string, sessionCode: string): string => `${storeCode} ${sessionCode}`;

/** Orders at the stores around the corner. What charges them has been agreed with the bank before. */
export const hastioOrders: OrderKind<HTOrderData> = {
  name: "hastio",
  getStatus: async (orderNr) => {
    const { data } = await HTOrderService.orderDetails({ orderNr });
    return { data: withoutNulls(data.data) };
  },
  // These two codes come first, then whatever `failureNamed` recognises. A code that neither knows
  // counts as placed.
  standingOf: ({ orderStatusCode }) =>
    off.has(orderStatusCode) ? "failed" : (failureNamed(orderStatusCode) ?? "placed"),
  reasonOf: ({ customerStatusCode }) => getValuesByStatus(customerStatusCode).descriptionText,
  // "HT1" gives `screen=order_tracking&order_nr=HT1`, no number gives `screen=orders`. The
  // encoding keeps an "&" within a number from starting another parameter.
  linkTo: (orderNumber) => {
    const page = orderNumber ? `order_tracking&order_nr=${encodeURIComponent(orderNumber)}` : "orders";
    return `${getWebAppUrl()}/?screen=${page}`;
  },
  pace: 5000,
  // An answer without a list gives `undefined`, which differs from an empty list of orders.
  listOrders: async () => {
    const { data } = await HTOrderService.orderHistory({ page: 1, limit: 10 });
    return data.data?.orders ? entriesOf(data.data.orders) : undefined;
  },
  /** An order closes its basket. */
  askBasket: async ({ basket = "" }) => {
    // "noor s1" becomes the store "noor" and the session "s1". A space within either code would
    // break this.
    const [storeCode = "", sessionCode] = basket.split(" ");
    const { basket: held } = heldIn(await HTBasketService.fetch({ storeCode })).data;
    // The same session code means that the basket is still the one remembered. Otherwise
    // `showBasket` gets what the server holds for the store now.
    const canOrder = held?.checkoutSessionCode === sessionCode;
    if (!canOrder) showBasket(storeCode, held);
    return { canOrder };
  },
};
