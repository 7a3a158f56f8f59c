/** The codes of the ways to pay, as the server sends and expects them. */
export const PaymentMethods = Object.freeze({
  COD: "cod",
  CC: "cc_zarnpay",
  APPLE_PAY: "apple_pay",
  /** Credits cover the order, or nothing is chosen yet. */
  NO_PAYMENT: "nopayment",
  ZARN_PAY_WALLET: "zarnpay_wallet",
  VALU: "valu",
  TABBY: "tabby",
  TAMARA: "tamara",
  /** A bank's loyalty points. */
  ADCB_TOUCHPOINTS: "adcb_touchpoints",
});
export type PaymentMethod = (typeof PaymentMethods)[keyof typeof PaymentMethods];
