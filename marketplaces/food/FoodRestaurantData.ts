import type { FoodDeliveryType } from "./FoodCheckoutSessionData";
import type { FoodDiscountData } from "./FoodDiscountData";
import type { BuyXGetY, FoodMenuData, FoodMenuItemsMap } from "./FoodMenuData";
import type { FoodMenuModifiersMap } from "./FoodMenuModifierData";
import type { FoodPastOrderData } from "./FoodPastOrderData";

export interface FoodSchedulingInfo {
  /** The times of each day: {"2026-03-04": ["12:30"]}. */
  slots?: Readonly<Record<string, readonly string[]>>;
  /** In minutes. */
  slotSize?: number;
  selectorTitle?: string;
  selectorSubtitle?: string;
}

/** A box over the menu, for whatever the restaurant wants to say. */
export interface FoodTopBoxInfo {
  /** With mark-up. */
  message?: string;
  preImageUrl?: string;
  preImageHeight?: number;
  postImageUrl?: string;
  postImageHeight?: number;
  buttonText?: string;
  buttonLink?: string;
}

export interface FoodFlashDeals {
  endAt?: string;
  titleColor?: string;
  highlightColor?: string;
  bgColor?: string;
  timerColor?: string;
  timerBgColor?: string;
}

/** A restaurant with its menu, its offers and the customer's open basket, for one place, way and time of delivery. */
export interface FoodRestaurantData {
  outletCode?: string;
  name?: string;
  /** Keys of the picture service. */
  images?: readonly string[];
  address?: string;
  location?: { lat?: number; lng?: number };
  /** For calls by customers who collect their order. */
  phone?: string;
  ratingScore?: number;
  minutesToDeliver?: string | number;
  priceRange?: string;
  cuisines?: readonly string[];
  /** In kilometres. */
  customerDistance?: number;
  isFavorite?: boolean;
  isAcceptingOrders?: boolean;
  /** Why it takes no orders. */
  closeMsg?: string;
  minOrder?: number;
  deliveryType?: FoodDeliveryType;
  scheduleAt?: string | null;
  schedulingInfo?: FoodSchedulingInfo;
  checkoutSessionCode?: string;
  guestCheckoutSessionCode?: string;
  deliveryFee?: number;
  longDistanceFee?: number;
  deliveryInfo?: { source?: string };
  /** There where somebody else's riders bring the food. */
  externalLogisticsCode?: string;
  misc?: {
    flashDeals?: FoodFlashDeals;
    serviceGuarantee?: { iconUrl?: string };
    topBoxInfo?: FoodTopBoxInfo;
  };
  discounts?: readonly FoodDiscountData[];
  menuCode?: string;
  menu?: FoodMenuData;
  orderAgain?: readonly FoodPastOrderData[];
  /** With mark-up, as all texts of the membership. */
  vipNudgeMessage?: string;
  vipInfoMessage?: string;
  vipNudgeUrl?: string;
  topBoxInfo?: FoodTopBoxInfo;
  itemExclusionTitle?: string;
  itemExclusionDescription?: string;
  disclaimerMessage?: string;
}

/** A restaurant as its page hands it on, with what its menu is looked up by. */
export interface FoodRestaurantMappedData {
  restaurant: FoodRestaurantData;
  menuItemsMap: FoodMenuItemsMap;
  menuModifiersMap: FoodMenuModifiersMap;
}

/** What comes free with which dish, by item code. */
export type BuyXGetYDiscountsMap = Readonly<Record<string, BuyXGetY | undefined>>;
