import type { DailyPaymentMethod } from "../DailyCartData";

/** The days of a weekly delivery in `dy` (Monday is 0), those of a monthly one in `dt`; every `nt`-th time. */
export interface DailySubscriptionDays {
  dy?: readonly number[];
  dt?: readonly number[];
  nt?: number;
}

export interface DailySubscriptionRequest {
  /** Absent where the customer changes what is subscribed. */
  offerCode?: string;
  quantity: number;
  subData: DailySubscriptionDays;
  subType: string;
}

/** What a subscription saves. */
export interface DailySubscriptionDiscountData {
  /** Percentages, in rising order. */
  stages?: readonly number[];
  title?: string;
  /** With mark-up. */
  message?: string;
}

/** What a product's page says about having it by itself. */
export interface DailySubscriptionOffer {
  is_subscribable?: boolean;
  /** It can be had once with a delivery of the coming week. */
  is_schedulable?: boolean;
  sub_discount?: DailySubscriptionDiscountData;
}

/** One product and how it is delivered again and again. */
export interface DailySubscriptionInfo {
  sku?: string;
  quantity?: number;
  quantityMin?: number;
  quantityMax?: number;
  subType?: string;
  /** Empty while the product is not subscribed. */
  subData?: DailySubscriptionDays;
  subDiscount?: DailySubscriptionDiscountData;
  /** About the coming deliveries, with mark-up. */
  deliveryMessage?: string;
  /** The next delivery. */
  deliverySlot?: { deliveryDate?: string; deliveryDateParam?: string; deliveryTimeSlotName?: string };
}

/** What products look like, by their sku. */
export type DailySkuEnricher = Readonly<Record<string, { imageKey?: string; title?: string } | undefined>>;

/** A coming day on which a product may be brought once. */
export interface DailyScheduleDay {
  /** "2026-12-25", and its short name. */
  deliveryDate?: string;
  deliveryDateParam?: string;
  /** How many come on that day already. */
  quantity?: number;
  quantityMax?: number;
}

/** So many in all, on each of these days. */
export interface DailyScheduleRequest {
  days: readonly { deliveryDate: string; quantity: number }[];
}

export interface DailySubscriptionSkuData {
  /** Empty where the product can only be scheduled. */
  subProduct?: DailySubscriptionInfo;
  /** The days on which it may be brought once. */
  subWeek?: readonly DailyScheduleDay[];
  skuEnricher?: DailySkuEnricher;
  paymentMethod?: {
    selectedPaymentMethod?: string;
    /** Says that a method is missing. */
    message?: string;
    validPaymentMethods?: readonly DailyPaymentMethod[];
  };
}

export interface DailyNextScheduleData {
  is_next_delivery?: boolean;
  data?: { msgTitle?: string; msgContent?: string };
}

/** "week" has the coming days, "calendar" a month, "product" what is subscribed. */
export type DailySubscriptionView = "week" | "calendar" | "product";

/** A product in the delivery of one day. */
export interface DailyOneDayItem {
  sku?: string;
  quantity?: number;
  quantityMax?: number;
  /** Of one, and what it costs this time. */
  price?: number;
  salePrice?: number;
  subDiscount?: DailySubscriptionDiscountData;
  /** With mark-up. */
  message?: string;
  isChangeAllowed?: boolean;
}

/** A change of one product in the delivery of one day; the answer is of this view. */
export interface DailyOneDayRequest {
  deliveryDate: string;
  view: DailySubscriptionView;
  quantity?: number;
}

export interface DailyDeliveryTime {
  code?: string;
  name?: string;
  isChangeAllowed?: boolean;
}

export interface DailyDeliveryAddress {
  addressCode?: string;
  streetAddress?: string;
  area?: string;
  isChangeAllowed?: boolean;
}

export interface DailySubscriptionDay {
  /** "2026-12-25", and its short name. */
  deliveryDate?: string;
  deliveryDateParam?: string;
  count?: number;
  subs?: readonly DailyOneDayItem[];
  preferences?: { deliveryTimeSlot?: DailyDeliveryTime; address?: DailyDeliveryAddress };
  /** Until then the day can still be changed. */
  editingExpires?: string;
}

/** By what the customer is reminded; a channel that is absent is not offered. */
export interface DailyNotifications {
  email?: boolean;
  sms?: boolean;
  /** Messages on the phone. */
  pn?: boolean;
}

/** What holds for all subscriptions. */
export interface DailySubscriptionPreferences {
  address?: DailyDeliveryAddress;
  deliveryTimeSlot?: DailyDeliveryTime;
  notifications?: DailyNotifications;
  selectedPaymentMethod?: string;
  card?: { ccMasked?: string; ccType?: string };
  validPaymentMethods?: readonly DailyPaymentMethod[];
  availableCredit?: number;
}

export interface DailySubscriptionPause {
  startDate?: string;
  endDate?: string;
  reasonCode?: string;
  /** False before it begins. */
  isActive?: boolean;
}

export interface DailyPauseReason {
  code?: string;
  name?: string;
}

export interface DailySubscriptionCalendar {
  /** From 1 to 12. */
  month?: number;
  year?: number;
  dateMin?: string;
  dateMax?: string;
  subsDates?: Readonly<Record<string, DailySubscriptionDay | undefined>>;
}

/** Which of these are there depends on the view. */
export interface DailySubscriptionsData {
  skuEnricher?: DailySkuEnricher;

  subsProduct?: readonly DailySubscriptionInfo[];
  subCount?: number;
  /** Subscriptions come to this address. */
  isSubEnabled?: boolean;
  preferences?: DailySubscriptionPreferences;
  subPause?: DailySubscriptionPause;
  subPauseModalData?: { reasons?: readonly DailyPauseReason[] };

  subsWeek?: readonly DailySubscriptionDay[];

  subsCalendar?: DailySubscriptionCalendar;
}

export interface DailySubscriptionSlot {
  code?: string;
  name?: string;
  isAvailable?: boolean;
}

export interface DailySubscriptionSlotRequest {
  deliveryTimeSlotCode: string;
  /** Changes that day alone; otherwise `isPreference` changes all that are to come. */
  deliveryDate?: string;
  isPreference?: boolean;
}
