import type { AddressData } from "../../../src/address/AddressData";
import type { BankPageEnd } from "../../../src/payment/openBankPage";
import { names } from "../../../src/store/names";
import { RequestState, ScreenState } from "../../../src/store/states";
import type { FoodAdcbCard, FoodPaymentsConfig } from "../FoodCheckoutService";
import type { FoodCheckoutSessionData } from "../FoodCheckoutSessionData";
import type { FoodRestaurantMappedData } from "../FoodRestaurantData";
import type { LastUsedPayment } from "./lastUsedPayment";

/** Which step failed: decides what the error view's button does. */
export const requestErrorType = names(
  "GET_CHECKOUT_FAILED",
  "SET_CUSTOMER_FAILED",
  "SESSION_RESET_FAILED",
  "PLACE_ORDER_FAILED",
  "GET_ORDER_FAILED",
  "ORDER_LOST",
  "COMPLETE_PAYMENT_INTENT_FAILED",
  "PAYMENT_INTENT_PAYMENT_FAILED",
  "PAYMENT_INTENT_UNKNOWN_STATE",
);
export type RequestErrorType = keyof typeof requestErrorType;

/** How the customer wants to pay. */
export interface FoodPaymentChoice {
  /** One of `PaymentMethods`. */
  selectedPaymentMethod?: string;
  paymentCardID?: string;
  paymentCardCVV?: string;
  paymentCardMask?: string;
  /** The card's brand. */
  ccType?: string;
}

export interface FoodCheckoutState extends FoodPaymentChoice {
  requestState: RequestState;
  screenState: ScreenState;
  restaurantData: FoodRestaurantMappedData;
  paymentConfig?: FoodPaymentsConfig;
  /** The basket as the server has answered it last. */
  data?: FoodCheckoutSessionData;
  /** What took the page away. */
  error?: unknown;
  requestErrorType?: RequestErrorType;
  lastUsedPaymentDetails: LastUsedPayment;
  adcbCardDetails?: FoodAdcbCard;
  showCouponCodeSuccessAnim: boolean;
  vipBannerUrl?: string;
  vipUrl?: string;
  /** A payment is being followed: nobody leaves meanwhile. */
  inPaymentFlow: boolean;
  /** There while a payment by loyalty points asks for the bank's code. */
  codeRequest?: { clientSecret: string; finish: (end: BankPageEnd) => void };
  /** A warning lies over the page. */
  isOverlayVisible: boolean;
  /** The address that was confirmed here. */
  address?: AddressData;
}

export const firstState = (restaurantData: FoodRestaurantMappedData): FoodCheckoutState => ({
  requestState: RequestState.DEFAULT,
  screenState: ScreenState.DEFAULT,
  restaurantData,
  lastUsedPaymentDetails: {},
  showCouponCodeSuccessAnim: false,
  inPaymentFlow: false,
  isOverlayVisible: false,
});
