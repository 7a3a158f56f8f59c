/*
 * Sends each step of a food order, from the basket to the payment, as a POST to its own path under
 * the session endpoint. `ask` builds such a call from a path name, and `change` narrows it to
 * calls that answer with the whole basket. Some service methods are these calls themselves and
 * take the request body; others take plain arguments and build the body first. Nothing is kept
 * here between calls, so the caller holds the session code and passes it on.
 */
import { AnalyticsZAT } from "../../src/analytics/AnalyticsZAT";
import { hasAddressCode } from "../../src/marketplace/requestContext";
import type { AdcbEncryptedCard } from "../../src/payment/encryptPaymentCard";
import type { PaymentIntentStatusData } from "../../src/payment/PaymentService";
import { type FoodAnswer, foodOrdering, postFood } from "./FoodApi";
import type {
  FoodCheckoutSessionData,
  FoodDeliveryType,
  FoodSessionItemRequest,
} from "./FoodCheckoutSessionData";
import type { FoodPaymentMethodType } from "./FoodConstants";
import type { FoodRestaurantData } from "./FoodRestaurantData";

export interface FoodCreateSessionRequest {
  menuCode?: string;
  /** The menu's `version`. */
  menuVersion?: string | number;
  /**
   * With the menu and outlet codes, everything here is optional to the compiler, so a forgotten
   * field shows up only in the server's answer.
   */
  outletCode?: string;
  items?: readonly FoodSessionItemRequest[];
  addressCode?: string;
  addressKey?: string;
  /** Where there is no address. */
  addressLat?: number;
  addressLng?: number;
  deliveryType?: FoodDeliveryType;
  scheduleAt?: string | null;
  /** The guest's basket that the customer takes over after signing in. */
  guestCheckoutSessionCode?: string;
}

/** A basket after a change that also changes what the restaurant offers. */
export interface FoodSessionAndOutlet {
  /**
   * Both parts come in one answer and belong together: a basket kept beside the old outlet details
   * could disagree with them.
   */
  sessionDetails: FoodCheckoutSessionData;
  outletDetails: FoodRestaurantData;
}

export interface FoodPlacedOrder {
  /**
   * Identifies the order in `getOrder` and `registerVipInterest`, which take no session code.
   */
  orderNr?: string;
  /** One of `FoodCheckoutOrderStatus`. */
  orderStatusCode?: string;
  orderTotal?: number;
  /** There once the payment can be completed. */
  paymentClientSecret?: string;
}

/**
 * The fields keep the server's snake case, unlike the rest of the types here, because nothing
 * renames them on the way.
 */
export interface FoodPaymentsConfig {
  available_payment_methods?: readonly string[];
  zarn_credits_balance?: number;
  min_touchpoints_amount?: number;
  max_touchpoints_amount?: number;
}

/** A card whose loyalty points pay for food. */
export interface FoodAdcbCard {
  /**
   * Comes at the end of a chain: `addAdcbCard` gives an `adcbTokenizationCode`, `verifyAdcbCard`
   * trades it and the one-time code for this token, and `completePaymentIntent` accepts it. The
   * two codes have similar names but aren't interchangeable.
   */
  adcbTokenCode?: string;
  maskedCardNumber?: string;
  touchPoints?: number;
  balance?: number;
}

interface InSession {
  sessionCode: string;
}

/**
 * Takes the path name first and the body later, so `ask("add-item")` is a ready function that
 * posts to `/_svc/mp-food-api-mpzarn/session/add-item`. `Answer` is only a promise to the
 * compiler; the response isn't checked against it.
 */
const ask =
  <Body extends object, Answer>(name: string) =>
  (body: Body) =>
    postFood<Answer>(`${foodOrdering}/session/${name}`, body);

/** A change of the basket, answered with the whole of it. */
const change = <Body extends object>(name: string) => ask<Body, FoodAnswer<FoodCheckoutSessionData>>(name);

const readSession = change<InSession>("details");
const readGuestSession = change<InSession>("guest/details");
const reset = change<InSession>("reset");
/**
 * Accepts only true or false. The service method of the same name converts first, so `{ leavedoor:
 * null, dontring: true }` goes out as `{ leavedoor: false, dontring: true }`.
 */
const setDeliveryPreference = change<InSession & { deliveryPreference: Readonly<Record<string, boolean>> }>(
  "set-delivery-preference",
);
const setRiderTip = change<InSession & { tip: number }>("set-rider-tip");
const setCouponCode = change<InSession & { couponCode: string }>("set-coupon-code");
const canPlaceOrder = change<InSession>("can-place-order");
/**
 * Answers with the order and not with the basket, hence `ask` instead of `change`.
 */
const placeOrder = ask<InSession & { orderPaymentAmount?: number }, FoodAnswer<FoodPlacedOrder>>(
  "place-order",
);
const getOrder = ask<{ orderNr: string }, FoodAnswer<FoodPlacedOrder>>("get-order");
/**
 * Typed without the `FoodAnswer` record, as are the payment intent calls: the payload is the
 * response's `data` itself, not `data.data`.
 */
const getPaymentsConfig = ask<object, FoodPaymentsConfig>("get-payments-config");
const getPaymentIntent = ask<{ clientSecret: string }, PaymentIntentStatusData>("get-payment-intent");
const registerVipInterest = ask<{ orderNr: string }, unknown>("register-vip-interest");

/** The basket, the order that it becomes, and its payment. */
export const FoodCheckoutService = {
  async getCheckoutSession(sessionCode: string) {
    // Stops before any request is sent. As the method is async, the caller gets a rejected promise
    // and not an exception at the call.
    if (!sessionCode) {
      AnalyticsZAT.track("empty_sessionCode");
      throw new Error("Empty sessionCode");
    }
    // The same code is read from `details` when the request context has an address code, else from
    // `guest/details`. The choice is made anew at each call, so it follows a change of address.
    return (hasAddressCode() ? readSession : readGuestSession)({ sessionCode });
  },
  createCheckoutSession: change<FoodCreateSessionRequest>("create"),
  addItemToCheckoutSession: change<InSession & FoodSessionItemRequest>("add-item"),
  addItemsToCheckoutSession: change<InSession & { items: readonly FoodSessionItemRequest[] }>("add-items"),
  /** 0 removes the line. */
  setSessionItemQuantity: change<InSession & { itemHash: string; qty: number }>("set-item-quantity"),
  resetCheckoutSession: (sessionCode: string) => reset({ sessionCode }),
  setDeliveryType: ask<InSession & { deliveryType: FoodDeliveryType }, FoodAnswer<FoodSessionAndOutlet>>(
    "set-delivery-type",
  ),
  /** Null for as soon as possible. */
  setSchedule: ask<InSession & { scheduleAt: string | null }, FoodAnswer<FoodSessionAndOutlet>>(
    "set-schedule",
  ),
  setAddress: change<InSession & { addressCode: string; addressKey?: string }>("set-address"),

  setPaymentMethod: change<
    InSession & {
      walletAmount?: number;
      creditCardMask?: string;
      paymentMethod?: FoodPaymentMethodType;
      prepaidPaymentMethod?: string;
      /** The saved card's id. */
      paymentTokenCode?: string;
    }
  >("set-payment-method"),
  setRiderTip: (sessionCode: string, tip: number) => setRiderTip({ sessionCode, tip }),
  /** An empty text removes the coupon. */
  setCouponCode: (sessionCode: string, couponCode: string) => setCouponCode({ sessionCode, couponCode }),
  /** A preference that can't be chosen may be null. */
  setDeliveryPreference: (sessionCode: string, preferences: Readonly<Record<string, unknown>>) =>
    setDeliveryPreference({
      sessionCode,
      deliveryPreference: Object.fromEntries(
        Object.entries(preferences).map(([code, value]) => [code, Boolean(value)]),
      ),
    }),
  setNote: change<InSession & { notes: string; driverNotes: string }>("set-note"),

  canPlaceOrder: (sessionCode: string) => canPlaceOrder({ sessionCode }),
  // The amount is optional and passed on as given; nothing here compares it with the basket's
  // `orderPaymentAmount`.
  placeOrder: (sessionCode: string, orderPaymentAmount?: number) =>
    placeOrder({ sessionCode, orderPaymentAmount }),
  getOrder: (orderNr: string) => getOrder({ orderNr }),

  // The empty object is there because `postFood` requires a body even where there is nothing to
  // say.
  getPaymentsConfig: () => getPaymentsConfig({}),
  completePaymentIntent: ask<
    {
      clientSecret: string;
      paymentMethodCode: string;
      applePayToken?: unknown;
      cvv?: string;
      /** The saved card's id. */
      idCustomerToken?: string;
      adcbTokenCode?: string;
    },
    PaymentIntentStatusData
  >("complete-payment-intent"),
  // The client secret names the payment here as it does in completing it and in both one-time code
  // calls, so the same one has to be kept throughout.
  getPaymentIntent: (clientSecret: string) => getPaymentIntent({ clientSecret }),
  paymentOtp: ask<{ clientSecret: string; otpCode: string }, PaymentIntentStatusData>("payment-otp"),
  paymentOtpResend: ask<{ clientSecret: string }, unknown>("payment-otp-resend"),
  addAdcbCard: ask<AdcbEncryptedCard, { adcbTokenizationCode?: string }>("add-adcb-card"),
  verifyAdcbCard: ask<{ adcbTokenizationCode: string; otpCode: string }, FoodAdcbCard>("verify-adcb-card"),

  registerVipInterest: (orderNr: string) => registerVipInterest({ orderNr }),
};
