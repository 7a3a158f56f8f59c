import type { HTOrderData } from "./HTOrderData";

const endings = new Set(["returned", "rejected", "canceled", "failed", "delivered"]);

/** Nothing comes of an order any more but another one like it. */
export const isOver = ({ orderStatusCode = "" }: Pick<HTOrderData, "orderStatusCode">): boolean =>
  endings.has(orderStatusCode);
