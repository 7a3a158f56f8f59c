import type { OrderKind, Standing } from "../ordering/OrderKind";
import { withoutNulls } from "../utils/withoutNulls";
import { wire } from "../wallet/wire";
import type { GiftCardOrder } from "./GiftCardData";
import { GiftCardsService } from "./GiftCardsService";

/** An order that was just made names what pays it. */
export interface PayableOrder extends GiftCardOrder {
  client_secret?: string;
}

const standings: Record<ReturnType<typeof wire.orderStatus>, Standing> = {
  completed: "placed",
  pending: "pending",
  failed: "failed",
};

/**
 * Orders of gift cards. One whose answer was lost needs no looking for: nobody knows its secret, so it is never paid.
 */
export const giftCardOrders: OrderKind<PayableOrder> = {
  name: "giftCards",
  getStatus: async (orderId, place) => {
    const { data } = await GiftCardsService.fetchOrderDetails(orderId, place);
    return { data: withoutNulls(data?.data) };
  },
  standingOf: (order) =>
    order.client_secret ? { clientSecret: order.client_secret } : standings[wire.orderStatus(order)],
  linkTo: (orderId) => orderId && `/gift-cards/orders/${orderId}`,
  isSecretToldOnce: true,
  pace: 2000,
  patience: 16_000,
};
