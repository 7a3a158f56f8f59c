import { Validation } from "../../../src/kit/Validation";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { RequestState } from "../../../src/store/states";
import { present } from "../../../src/utils/present";
import type { FoodCheckoutState } from "./FoodCheckoutState";

/** There is something to order, and nothing about it is being changed. */
export const isOrderable = ({ data, requestState }: FoodCheckoutState): boolean =>
  requestState !== RequestState.LOADING && present(data?.items).length > 0;

/** Whether all is there that an order needs. Apple Pay has a button of its own. */
export function isPlaceOrderButtonEnabled(state: FoodCheckoutState): boolean {
  const { data = {}, selectedPaymentMethod, paymentConfig, adcbCardDetails } = state;
  if (!isOrderable(state)) return false;
  const { orderPaymentAmount = 0 } = data;
  switch (selectedPaymentMethod) {
    case PaymentMethods.COD:
    case PaymentMethods.NO_PAYMENT:
      return true;
    case PaymentMethods.CC:
      return (
        Boolean(state.paymentCardID) &&
        (!data.paymentRequireCvv || !Validation.getCVVErrorFromType(state.paymentCardCVV, state.ccType))
      );
    case PaymentMethods.ADCB_TOUCHPOINTS: {
      const { min_touchpoints_amount: min = Number.POSITIVE_INFINITY, max_touchpoints_amount: max = 0 } =
        paymentConfig ?? {};
      return (
        Boolean(adcbCardDetails?.adcbTokenCode) &&
        orderPaymentAmount >= min &&
        orderPaymentAmount <= max &&
        orderPaymentAmount <= (adcbCardDetails?.balance ?? 0)
      );
    }
    default:
      return false;
  }
}
