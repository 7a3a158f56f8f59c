/*
 * Stands between the app and the wallet of the phone: asks whether it can be used, turns an
 * invoice into the rows of the payment sheet, and passes on how the payment ended. The handlers
 * are registered apart from the request, and there is one slot for success and one for failure,
 * shared by the whole app. Whoever wants the outcome must therefore register before the sheet
 * closes, and a later registration takes the place of an earlier one.
 */
import { platform } from "../../platform";
import { I18n } from "../i18n/I18n";
import { Marketplace } from "../marketplace/Marketplace";
import { appStore } from "../store/appStore";
import { amountOf } from "../utils/amountOf";

export interface ApplePayInvoice {
  total: number;
  subtotal?: number;
  discountCoupon?: number;
  discountCredit?: number;
  feePayment?: number;
  feeShipping?: number;
}

interface Subscription {
  remove(): void;
}

let paymentSuccess: ((token: string) => void) | undefined;
let paymentFailure: ((message: string) => void) | undefined;
/** Two fingers open one sheet. */
let isSheetOpen = false;

/**
 * A wallet that rejects the question counts as a no, so callers need no error handling of their
 * own.
 */
const isTrue = (answer: () => Promise<boolean>): Promise<boolean> =>
  answer().then(
    (value) => value === true,
    () => false,
  );

function summaryItems(invoice: ApplePayInvoice) {
  const sum = (name: keyof ApplePayInvoice) => amountOf(invoice[name]);
  const isDaily = Marketplace.getSelectedMarketplace() === "daily";
  // Amounts of 0 are dropped, but the total stays even then and comes last. A subtotal of 100 with
  // a coupon of 10 and a total of 90 gives the rows 100, -10 and 90.
  return [
    ...[
      { label: I18n.t("subtotal"), amount: sum("subtotal") },
      { label: I18n.t("discount"), amount: -sum("discountCoupon") },
      { label: I18n.t("store_credit"), amount: -sum("discountCredit") },
      { label: I18n.t("fee_payment"), amount: sum("feePayment") },
      { label: I18n.t("shipping"), amount: sum("feeShipping") },
    ].filter(({ amount }) => amount),
    { label: isDaily ? "ZARN DAILY" : "Zarn", amount: sum("total") },
  ];
}

/** The phone's wallet. One screen at a time hears how a payment ended. */
export const ApplePayManager = {
  isApplePayAvailable: () => isTrue(() => platform.applePay.isAvailable()),
  isApplePayConfigured: () => isTrue(() => platform.applePay.isConfigured()),
  configureApplePay: () => platform.applePay.configure(),
  /** Goes on where the wallet holds a card; leads the customer to add one otherwise. */
  async initializeApplePay(onReady: () => void): Promise<void> {
    if (await ApplePayManager.isApplePayConfigured()) onReady();
    else ApplePayManager.configureApplePay();
  },
  getCountryCode: () => appStore.getState()?.settings.country.code ?? "",

  /** Opens the payment sheet. */
  async initializePayment(request: {
    invoice: ApplePayInvoice;
    currencyCode: string;
    countryCode?: string;
  }): Promise<void> {
    const { invoice, currencyCode, countryCode = ApplePayManager.getCountryCode() } = request;
    if (isSheetOpen) return;
    isSheetOpen = true;
    try {
      const items = summaryItems(invoice);
      const token = await platform.applePay.show({ currencyCode, countryCode, items });
      // A sheet that closes without a token calls neither handler.
      if (token) paymentSuccess?.(token);
    } catch (error) {
      paymentFailure?.(error instanceof Error ? error.message : String(error));
    } finally {
      // Runs after a failure too; otherwise the flag would stay set and no sheet would open again.
      isSheetOpen = false;
    }
  },

  onPaymentSuccess(handler: (token: string) => void): Subscription {
    paymentSuccess = handler;
    return {
      remove: () => {
        // Removes only its own handler. If another button has registered since, its handler stays.
        if (paymentSuccess === handler) paymentSuccess = undefined;
      },
    };
  },
  onPaymentFailure(handler: (message: string) => void): Subscription {
    paymentFailure = handler;
    return {
      remove: () => {
        if (paymentFailure === handler) paymentFailure = undefined;
      },
    };
  },
  clear(): void {
    paymentSuccess = undefined;
    paymentFailure = undefined;
  },
};
