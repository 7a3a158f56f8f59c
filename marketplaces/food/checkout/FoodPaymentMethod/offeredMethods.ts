/*
 * Builds the list of payment methods for the checkout from its state. A method that is denied
 * stays in the list with its reason, so that it can be shown as disabled, while one that isn't
 * available is filtered out. The denial for bank points is worked out here from the limits and the
 * amount due; the others are taken from the basket's data as they are.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import type { PictureSource } from "../../../../src/theme/Icons";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../src/utils/amountOf";
import { present } from "../../../../src/utils/present";
import { toAmount } from "../../../../src/utils/toAmount";
import type { FoodCheckoutState } from "../FoodCheckoutState";

export interface OfferedMethod {
  /**
   * Compared with the entries of `available_payment_methods`, so both have to use the same
   * spelling.
   */
  code: string;
  icon: () => PictureSource;
  title: string;
  /** Why it can't be chosen for this basket. */
  denial?: string;
}

/** Bank points pay amounts within limits, and none where the server names no limits. */
export function pointsDenial({ paymentConfig, data }: FoodCheckoutState): string | undefined {
  const min = toAmount(paymentConfig?.min_touchpoints_amount);
  const max = toAmount(paymentConfig?.max_touchpoints_amount);
  // A minimum of 0 is a valid limit, but a maximum of 0 counts as none, hence the two different
  // checks.
  if (min === undefined || !max) return I18n.t("food_adcb_unavailable");
  const due = amountOf(data?.orderPaymentAmount);
  // Both limits are inclusive. With 50 and 1000, an amount of 49 is too low, 50 and 1000 pass, and
  // 1001 is too high.
  if (due < min) return I18n.t("food_adcb_minimum_denial_message", { amount: min });
  return due > max ? I18n.t("food_adcb_maximum_denial_message", { amount: max }) : undefined;
}

/** The ways to pay this basket, in the order in which they are shown. Credits that pay all of it leave none. */
export function offeredMethods(state: FoodCheckoutState, isApplePayAvailable: boolean): OfferedMethod[] {
  const { data = {}, paymentConfig, selectedPaymentMethod } = state;
  // Both conditions are needed: without a wallet amount the methods are listed even if
  // `NO_PAYMENT` is still selected.
  if (selectedPaymentMethod === PaymentMethods.NO_PAYMENT && amountOf(data.walletAmount)) return [];
  const { icons } = ThemeManager;
  const available = present(paymentConfig?.available_payment_methods);
  const { prepaidDenialMessage, postpaidDenialMessage, deliveryType } = data;
  const isCollected = deliveryType === "self_pickup";
  const methods: OfferedMethod[] = [
    {
      code: PaymentMethods.CC,
      icon: icons.foodCardPaymentCheckout,
      title: I18n.t("food_pay_with_card"),
      denial: prepaidDenialMessage,
    },
    {
      code: PaymentMethods.APPLE_PAY,
      icon: icons.applePay,
      title: I18n.t("apple_pay"),
      denial: prepaidDenialMessage,
    },
    {
      code: PaymentMethods.COD,
      icon: icons.foodCashPaymentCheckout,
      title: I18n.t(isCollected ? "food_pay_with_cash_pickup" : "food_pay_with_cash"),
      denial: postpaidDenialMessage,
    },
    {
      code: PaymentMethods.ADCB_TOUCHPOINTS,
      icon: icons.adcb,
      title: I18n.t("food_adcb_touchpoints"),
      denial: pointsDenial(state),
    },
  ];
  // Cash stays whatever the configuration names, and only its denial can disable it. Apple Pay
  // needs both the configuration and the device: if cards and Apple Pay are configured but the
  // device lacks the latter, cards and cash remain.
  return methods.filter(
    ({ code }) =>
      code === PaymentMethods.COD ||
      (available.includes(code) && (code !== PaymentMethods.APPLE_PAY || isApplePayAvailable)),
  );
}
