import type { CheckoutWarning } from "../../src/basket/CheckoutWarning";
import type { FoodPaymentMethodType } from "./FoodConstants";
import type { FoodVipPopupData } from "./vip/FoodVipPopupData";
import type { FoodVipProgressData } from "./vip/FoodVipProgressData";

/**
 * The chosen options: for each choice how many of which option. A choice goes by its code, or, when it belongs to an
 * option, by the path that leads to it: "CHOICE/OPTION/CHOICE".
 */
export type FoodModifierMap = Readonly<Record<string, Readonly<Record<string, number>>>>;

/** A dish on its way into the basket. */
export interface FoodSessionItemRequest {
  itemCode: string;
  qty: number;
  modifiers?: FoodModifierMap;
  /** What is written on the cake. */
  notes?: string;
  /** The line that this one replaces. */
  itemHash?: string;
}

/** A line of the basket: a dish has one for each way in which it is wanted. */
export interface FoodSessionItem extends FoodSessionItemRequest {
  itemHash: string;
}

/** A warning that is shown once. Title and message have mark-up. */
export interface FoodWarningData extends CheckoutWarning {
  reloadOutletDetails?: boolean;
}

/** Something that the rider can do or leave. */
export interface FoodDeliveryPreferenceItem {
  /** "leavedoor" and "dontring" have icons of their own. */
  code: string;
  name: string;
  /** Null where it can't be chosen. */
  value?: boolean | null;
}

/** How the restaurant's food reaches the customer. */
export type FoodDeliveryType = "default" | "self_pickup";

/** A basket, which the server keeps and prices. Every change is answered with the whole of it. */
export interface FoodCheckoutSessionData {
  /** Of the basket of a customer with an address, else that of a guest. */
  checkoutSessionCode?: string;
  guestCheckoutSessionCode?: string;
  outletCode?: string;
  items?: readonly FoodSessionItem[];
  deliveryType?: FoodDeliveryType;
  /** Local time without a zone; nothing for as soon as possible. */
  scheduleAt?: string | null;
  /** There once the basket has become an order. */
  orderNr?: string;
  /** One of `FoodCheckoutOrderStatus`. */
  orderStatusCode?: string;

  orderSubtotal?: number;
  /** After the discounts of the dishes; 0 where there are none. */
  orderSubtotalDiscounted?: number;
  /** Discounts may have a minus. */
  orderDiscountSubtotal?: number;
  orderDeliveryFee?: number;
  orderDiscountDelivery?: number;
  orderServiceFee?: number;
  orderDiscountService?: number;
  orderSmallOrderFee?: number;
  orderLongDistanceFee?: number;
  orderRiderTip?: number;
  /** Credits that are used. */
  walletAmount?: number;
  /** What is left to pay. */
  orderPaymentAmount?: number;
  orderTotal?: number;
  /** What comes back as credits once the food has arrived. */
  orderCashback?: number;

  /** What the fees are for, with mark-up. */
  deliveryFeeInfo?: string;
  serviceFeeInfo?: string;
  longDistanceFeeInfo?: string;
  longDistanceKey?: string;
  longDistanceRange?: string;
  isDeliveryFeeHighlighted?: boolean;
  orderSummaryInfo?: string;

  paymentMethodCode?: FoodPaymentMethodType;
  prepaidPaymentMethodCode?: string;
  paymentRequireCompletion?: boolean;
  paymentRequireCvv?: boolean;
  paymentClientSecret?: string;
  /** Why this basket can't be paid in cash, or only in cash. */
  postpaidDenialMessage?: string;
  prepaidDenialMessage?: string;
  /** Not applied when it has an error. */
  couponInfo?: { code?: string; successMessage?: string; errorMessage?: string };

  deliveryPreferences?: readonly FoodDeliveryPreferenceItem[];
  /** To the restaurant, and to the rider. */
  notes?: string;
  driverNotes?: string;

  generated?: {
    checkoutWarningPopup?: FoodWarningData;
    vipNudgePopup?: FoodVipPopupData;
    vipProgressBar?: FoodVipProgressData;
    schedulingDisclaimerMessage?: string;
    nudgeMessage?: string;
    nudgeSuccessMessage?: string;
    vipNudgeMessage?: string;
    vipInfoMessage?: string;
    /** By the offer's code. */
    discountsNudgeMessages?: Readonly<Record<string, string>>;
    tipDisclaimerMessage?: string;
  };
}
