import { uuid } from "../utils/uuid";

/** The headers of the checkout's requests. One id holds a visit of the checkout together, whatever happens in it. */
export class CheckoutRequestConfig {
  static xCheckoutSession: string | null = null;

  static initCheckoutSession(): void {
    CheckoutRequestConfig.xCheckoutSession = uuid();
  }

  static destroyCheckoutSession(): void {
    CheckoutRequestConfig.xCheckoutSession = null;
  }

  static checkoutSessionHeader(): Record<string, string> {
    const id = CheckoutRequestConfig.xCheckoutSession;
    return id ? { "X-Checkout-Session": id } : {};
  }

  static checkoutCvvHeader(cvv?: string): Record<string, string> {
    return cvv ? { "x-cvv": cvv } : {};
  }
}
