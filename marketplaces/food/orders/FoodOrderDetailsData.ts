import type { FoodCheckoutSessionData, FoodModifierMap } from "../FoodCheckoutSessionData";
import type { FoodMenuItemData } from "../FoodMenuData";
import type { FoodOrderRatingData } from "../FoodOrderRatingData";
import type { FoodMyOrderData } from "./FoodMyOrderData";

/** A line of a placed order. */
export interface FoodOrderedItem {
  itemCode: string;
  qty?: number;
  /** Of one. */
  price?: number;
  modifiers?: FoodModifierMap;
  notes?: string;
}

/** What is no longer said of a basket once it is an order. */
type OnlyOfBaskets =
  | keyof FoodMyOrderData
  | "checkoutSessionCode"
  | "guestCheckoutSessionCode"
  | "deliveryPreferences"
  | "walletAmount";

/** A placed order in full, with the sums that its basket came to. */
export interface FoodOrderDetailsData
  extends Omit<FoodCheckoutSessionData, OnlyOfBaskets>,
    Omit<FoodMyOrderData, "items"> {
  /** As the customer knows it. */
  orderRef?: string;
  items?: readonly FoodOrderedItem[];
  /** In minutes. */
  schedulingSlotSize?: number;
  /** The ordered dishes and their options. */
  menuInfo?: { items?: readonly FoodMenuItemData[] };
  creditCardType?: string;
  creditCardMask?: string;
  /** With a minus. */
  orderWalletAmount?: number;
  deliveryPreferenceInfo?: readonly { name?: string; choice?: boolean }[];
  addressCode?: string;
  addressVersion?: string | number;
  failedErrorMsg?: string;
  rating?: FoodOrderRatingData;
  isVipCustomer?: boolean;
  estimate?: { isDelayed?: boolean };
}
