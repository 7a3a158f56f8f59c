import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import type { FoodCheckoutSessionData } from "../FoodCheckoutSessionData";
import { FoodPaymentMethodType } from "../FoodConstants";

const { POSTPAID, PREPAID, NO_PAYMENT } = FoodPaymentMethodType;

const types: Readonly<Record<string, FoodPaymentMethodType>> = {
  [PaymentMethods.COD]: POSTPAID,
  [PaymentMethods.CC]: PREPAID,
  [PaymentMethods.APPLE_PAY]: PREPAID,
  [PaymentMethods.ADCB_TOUCHPOINTS]: PREPAID,
  [PaymentMethods.NO_PAYMENT]: NO_PAYMENT,
};

/** A basket knows only kinds of payment. */
export const mapPaymentMethodToFoodPaymentMethodCode = (method = ""): FoodPaymentMethodType | undefined =>
  Object.hasOwn(types, method) ? types[method] : undefined;

/** The method itself, where the kind alone doesn't say it. */
export const mapPaymentMethodToFoodPrepaidPaymentMethodCode = (method?: string): string | undefined =>
  mapPaymentMethodToFoodPaymentMethodCode(method) === PREPAID ? method : undefined;

/** What is selected once the server has answered how the basket is paid. */
export function selectMethod(
  selected: string | undefined,
  { paymentMethodCode, prepaidPaymentMethodCode }: FoodCheckoutSessionData,
): string | undefined {
  if (mapPaymentMethodToFoodPaymentMethodCode(selected) === paymentMethodCode) return selected;
  switch (paymentMethodCode) {
    case NO_PAYMENT:
      return PaymentMethods.NO_PAYMENT;
    case POSTPAID:
      return PaymentMethods.COD;
    case PREPAID:
      return prepaidPaymentMethodCode;
    default:
      return undefined;
  }
}
