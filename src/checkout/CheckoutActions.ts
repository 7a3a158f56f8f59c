import type { ResolutionData } from "../cart/CartData";
import type { BankAnswer } from "../payment/bankSteps";
import type { PaymentIntentRequest } from "../payment/PaymentService";
import { names } from "../store/names";
import type { CheckoutOrderInfo, OrderPreviewData, PlaceOrderResponse, ZarnPayWallet } from "./CheckoutData";

export const CheckoutActionTypes = names(
  "CHECKOUT_ORDER_PREVIEW",
  "CHECKOUT_ORDER_PREVIEW_SUCCESS",
  "CHECKOUT_ORDER_PREVIEW_RESOLUTION",
  "CHECKOUT_ORDER_PREVIEW_FAILURE",
  "CHECKOUT_SET_PAYMENT_METHOD",
  "CHECKOUT_SET_SHIPPING_METHOD",
  "CHECKOUT_PLACE_ORDER",
  "CHECKOUT_PLACE_ORDER_SUCCESS",
  "CHECKOUT_PLACE_ORDER_FAILURE",
  "CHECKOUT_GET_PLACE_ORDER_STATUS",
  "CHECKOUT_GET_ZARN_PAY_WALLET",
  "CHECKOUT_GET_ZARN_PAY_WALLET_SUCCESS",
  "CHECKOUT_GET_ZARN_PAY_WALLET_FAILURE",
  "CHECKOUT_CLEAR",
  "PAYMENT_GET_STATUS",
);
const types = CheckoutActionTypes;

export type OnOrderPlaced = (order: PlaceOrderResponse) => void;

/** Shows the bank's page for an order and says how it ended: after "left" the customer has given up for now. */
export type OnThreeDSecure = (page: string, orderNumber: string) => Promise<BankAnswer>;

/** The screen that orders. */
export interface OrderVisit {
  onSuccess?: OnOrderPlaced;
  onThreeDSecure?: OnThreeDSecure;
  /** Says no once the customer has left it. */
  isHere?: () => boolean;
  /** No order is open any more: its end has been told elsewhere. */
  onNothing?: () => void;
}

/** One payment from its first request to its end. */
export interface PaymentContext extends Omit<PaymentIntentRequest, "orderNumber">, OrderVisit {
  orderNumber: string;
  isTradeIn: boolean;
  /** The same for the page that a payment leads to. */
  onRedirect?: (page: string, payment: PaymentContext) => Promise<BankAnswer>;
}

/** Nobody knows what became of an order: the server is being asked, or can be asked again. */
export type OrderDoubt = "sought" | "open";

export const CheckoutActions = {
  orderPreview: (
    orderInfo: CheckoutOrderInfo,
    dismissMessages?: boolean,
    getPaymentCards?: boolean,
    /** What is shown stays while the answer is awaited. */
    isReloading?: boolean,
  ) => ({ type: types.CHECKOUT_ORDER_PREVIEW, orderInfo, dismissMessages, getPaymentCards, isReloading }),
  orderPreviewSuccess: (orderPreviewData: OrderPreviewData & Pick<CheckoutOrderInfo, Eligibility>) => ({
    type: types.CHECKOUT_ORDER_PREVIEW_SUCCESS,
    orderPreviewData,
  }),
  orderPreviewResolution: (orderPreviewData: ResolutionData) => ({
    type: types.CHECKOUT_ORDER_PREVIEW_RESOLUTION,
    orderPreviewData,
  }),
  orderPreviewFailure: (message: string) => ({ type: types.CHECKOUT_ORDER_PREVIEW_FAILURE, message }),

  setPaymentMethod: (paymentMethod: string) => ({ type: types.CHECKOUT_SET_PAYMENT_METHOD, paymentMethod }),
  /** Without one the choice is cleared. */
  setShippingMethod: (shippingMethod?: string) => ({
    type: types.CHECKOUT_SET_SHIPPING_METHOD,
    shippingMethod,
  }),

  placeOrder: (
    orderInfo: CheckoutOrderInfo,
    cvv: string,
    onSuccess?: OnOrderPlaced,
    onThreeDSecure?: OnThreeDSecure,
    tenorMonth?: number,
    onRedirect?: PaymentContext["onRedirect"],
    isHere?: OrderVisit["isHere"],
  ) => ({
    type: types.CHECKOUT_PLACE_ORDER,
    orderInfo,
    cvv,
    onSuccess,
    onThreeDSecure,
    tenorMonth,
    onRedirect,
    isHere,
  }),
  placeOrderSuccess: () => ({ type: types.CHECKOUT_PLACE_ORDER_SUCCESS }),
  placeOrderFailure: (
    message: string,
    {
      title,
      shouldGoToCart = false,
      doubt,
      unpaidOrder,
    }: { title?: string; shouldGoToCart?: boolean; doubt?: OrderDoubt; unpaidOrder?: string },
  ) => ({
    type: types.CHECKOUT_PLACE_ORDER_FAILURE,
    title,
    message,
    shouldGoToCart,
    doubt,
    unpaidOrder,
  }),
  getPaymentStatus: (payment: PaymentContext) => ({ ...payment, type: types.PAYMENT_GET_STATUS }),
  /**
   * Without `onThreeDSecure` the order is asked about once: nobody is there to wait for it, or to see a page. An empty
   * number stands for the order that was left open.
   */
  getPlaceOrderStatus: (
    orderNumber: string,
    cvv: string,
    onSuccess?: OnOrderPlaced,
    onThreeDSecure?: OnThreeDSecure,
    isTradeIn = false,
    isHere?: OrderVisit["isHere"],
    onNothing?: OrderVisit["onNothing"],
  ) => ({
    type: types.CHECKOUT_GET_PLACE_ORDER_STATUS,
    orderNumber,
    cvv,
    onSuccess,
    onThreeDSecure,
    isTradeIn,
    isHere,
    onNothing,
  }),

  getZarnPayWallet: (onSuccess?: () => void) => ({ type: types.CHECKOUT_GET_ZARN_PAY_WALLET, onSuccess }),
  getZarnPayWalletSuccess: (zarnPayWallet: ZarnPayWallet) => ({
    type: types.CHECKOUT_GET_ZARN_PAY_WALLET_SUCCESS,
    zarnPayWallet,
  }),
  getZarnPayWalletFailure: () => ({ type: types.CHECKOUT_GET_ZARN_PAY_WALLET_FAILURE }),
  clear: () => ({ type: types.CHECKOUT_CLEAR }),
};

type Eligibility = "paymentMethodEligibilityData";
