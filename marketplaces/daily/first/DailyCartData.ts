import type { PlaceOrderResponse, ShippingPreference } from "../../../src/checkout/CheckoutData";

/** A wish about the delivery: `INSTANT` and its like. */
export interface DailyShippingPreference extends ShippingPreference {
  /** What it adds to the order. */
  priceDifference?: number;
}

/** A time that groceries can come at. */
export interface DailySlot {
  /** "2026-12-25", and the day in words. */
  deliveryDate?: string;
  deliveryDateParam?: string;
  deliveryTimeSlotCode?: string;
  /** Such as "10:00 – 12:00". */
  deliveryTimeSlotName?: string;
  /** False where others were quicker. */
  isAvailable?: boolean;
}

/** What is delivered together: when it comes, and what the shop says about it. `message` has mark-up. */
export interface DailySlotData extends DailySlot {
  isChangeAllowed?: boolean;
  /** Until then the shop holds the time, or waits with an order of its own. */
  deliverySlotExpires?: string;
  /** What the group costs. */
  deliverySlotSubtotal?: number;
  deliverySlotHeader?: { icon?: string; message?: string; bgColor?: string } | null;
  deliverySlotMessage?: {
    icon?: string;
    message?: string;
    bgColor?: string;
    shippingPreference?: DailyShippingPreference | null;
  } | null;
}

/** By the group's number. */
export type DailySlotGroups = Readonly<Record<number, DailySlotData | null | undefined>>;

export interface DailyPaymentMethod {
  code?: string;
  /** It can be charged for later orders, too. */
  isSubscribable?: boolean;
  fee?: number;
}

export interface DailyPaymentCard {
  id?: string;
  ccType?: string;
  ccMasked?: string;
  isCvvRequired?: boolean;
}

export interface DailyShippingTracker {
  showShippingTracker?: boolean;
  /** From this value on the delivery is free. */
  freeShippingMin?: number;
  remainingAmountForFreeShipping?: number;
}

/** Explains the delivery fee. `content` has mark-up. */
export interface DailyDeliveryModalInfo {
  title?: string;
  content?: string;
}

/** How it stands with an order, and the order itself once it is placed. */
export interface DailyOrderAnswer extends Omit<PlaceOrderResponse, "shippingPreferences"> {
  shippingPreferences?: readonly DailyShippingPreference[];
  deliverySlotGroup?: DailySlotGroups;
}
