import type { GroceryOrderData } from "../checkout/GroceryCheckoutData";

/** An order as the list shows it. */
export interface GroceryListedOrder extends GroceryOrderData {
  /** When it was placed, as ISO text. */
  createdAt?: string;
  /** What was in it can be put into the cart again. */
  canReorder?: boolean;
}

export interface GroceryOrderList {
  /** The newest first. */
  orders?: readonly (GroceryListedOrder | null)[] | null;
  totalPages?: number;
}
