import type { GroceryOrderItem, GroceryReason, UnitNumber } from "../checkout/GroceryCheckoutData";

/** An order that a complaint may be about. */
export interface GroceryComplainableOrder {
  orderNr: string;
  /** What a complaint may name: `qty` and `itemNrs` leave out what one was about before. */
  orderItems?: readonly GroceryOrderItem[] | null;
  /** The day on which it came, as it is shown. */
  deliveryDate?: string;
  /** Those that were filed before. */
  complaints?: readonly { complaintNr?: string; itemNrs?: readonly UnitNumber[] }[] | null;
}

/** Answers for all orders, and for a single one, which then comes first. */
export interface GroceryOrderComplaintData {
  complainableOrders?: readonly (GroceryComplainableOrder | null)[] | null;
  complaintReasons?: readonly (GroceryReason | null)[] | null;
}

export interface GroceryComplaintItem {
  /** The units that something is wrong with. */
  itemNrs: readonly UnitNumber[];
  reasonCode: string;
}

export interface GroceryRefundAttempt {
  isEligibleForAutoRefund?: boolean;
  title?: string;
  description?: string;
}
