import type { OrderKind, Standing } from "../ordering/OrderKind";
import { withoutNulls } from "../utils/withoutNulls";
import type { GameCardOrderStatus } from "./GameCardData";
import { GameCardsService } from "./GameCardsService";
import { type GameCardOrder, wire } from "./wire";

/** An order that was just made names what pays it. */
export interface PayableOrder extends GameCardOrder {
  clientSecret?: string;
}

const standings: Record<GameCardOrderStatus, Standing> = {
  SUCCESS: "placed",
  FAILED: "failed",
  PAYMENT_PENDING: "pending",
  PURCHASE_PENDING: "paid",
};

function standingOf({ clientSecret, status }: PayableOrder): Standing {
  if (clientSecret) return { clientSecret };
  if (!status) return "pending";
  // A word that the app doesn't know is the server's last one all the same.
  return Object.hasOwn(standings, status) ? standings[status] : "placed";
}

/**
 * Orders of game cards. One whose answer was lost needs no looking for: nobody knows its secret, so it is never paid.
 */
export const gameCardOrders: OrderKind<PayableOrder> = {
  name: "gameCards",
  getStatus: async (orderId) => {
    const { data } = await GameCardsService.getOrderById(wire.question(orderId));
    return { data: withoutNulls(data) };
  },
  standingOf,
  linkTo: () => "/gamecards/orders",
  isSecretToldOnce: true,
  // Ten questions after the first. A lost answer is no more than one of them.
  pace: 3000,
  patience: 30_000,
  mostMisses: 11,
};
