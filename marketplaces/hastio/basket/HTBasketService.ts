import { toPath } from "../../../src/api/toPath";
import { HTMPBaseUrl } from "../baseUrls";
import { getHT, postHT } from "../HTApi";
import type { HTBasketData, HTCheckoutWarning, HTHomeActiveData, HTPlaceOrderData } from "./HTBasketData";

interface Session {
  sessionCode: string;
}

export interface HTPaymentChoice extends Session {
  paymentMethodCode: "prepaid";
  creditCardMask?: string;
  /** Of the saved card, or what the phone's own wallet gave. */
  paymentToken?: string;
  walletAmount?: number;
}

/** A card, or a phone's wallet, that may be charged for orders. */
export interface HTSubscription {
  paymentToken: string;
}

export const HTBasketService = {
  fetch: (body: { storeCode: string }) => postHT<HTBasketData | null>("v1/session/active", body),

  fetchHomeActive: () => getHT<HTHomeActiveData>("v1/order/homepage"),

  create: (body: { productCode: string; storeCode: string }) =>
    postHT<HTBasketData>("v1/session/create", body),

  addProductsToCart: (body: Session & { products: readonly { productCode: string; qty: number }[] }) =>
    postHT<HTBasketData>("v1/session/add-product", body),

  editCartProduct: (body: Session & { productCode: string; qty: number }) =>
    postHT<HTBasketData>("v1/session/edit-product", body),

  /** The only call that names another address than the selected one, and as the address book has it. */
  editCartAddress: (body: Session, addressKey: string) =>
    postHT<HTBasketData>("v1/session/edit-address", body, {
      baseURL: HTMPBaseUrl.getUrl().baseURL,
      headers: { "x-address-key": addressKey },
    }),

  editPayment: (body: HTPaymentChoice) => postHT<HTBasketData>("v1/session/edit-payment", body),

  placeOrder: (body: Session & { total?: number }) => postHT<HTPlaceOrderData>("v1/order/place-order", body),

  /** An empty code removes the one that is there. */
  applyCoupon: (body: Session & { couponCode: string }) => postHT<unknown>("v1/session/apply-coupon", body),

  applyRiderTip: (body: Session & { riderTip: number }) =>
    postHT<HTBasketData>("v1/session/edit-rider-tip", body),

  validateCart: (body: Session) =>
    postHT<{ checkoutWarningPopup?: HTCheckoutWarning }>("/v1/session/validate", body),

  createSubscription: (body: { paymentToken: string }) =>
    postHT<{ subscriptionCode: string; clientSecret: string }>("v1/payment/subscription/create", body),

  getSubscriptionsList: () => postHT<readonly HTSubscription[]>("v1/payment/subscription/list", {}),

  checkSubscriptionStatus: (body: { subscriptionCode: string }) =>
    postHT<{ status: string }>("v1/payment/subscription/status", body),

  /** Has the customer told when a busy store takes orders again. */
  notifyStoreAvailability: (body: { storeCode: string }) => postHT<unknown>("store/notification/busy", body),

  reOrder: (body: { orderNr: string }) => postHT<HTBasketData>("v1/session/reorder", body),

  getOrderVatInvoiceToken: (orderNr: string) => getHT<string>(toPath`v1/order/vat-invoice-token/${orderNr}`),
};
