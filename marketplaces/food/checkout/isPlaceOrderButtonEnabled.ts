import { Validation } from "../../../src/kit/Validation";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { RequestState } from "../../../src/store/states";
import { amountOf } from "../../../src/utils/amountOf";
import { present } from "../../../src/utils/present";
import type { FoodCheckoutState } from "./FoodCheckoutState";
import { pointsDenial } from "./FoodPaymentMethod/offeredMethods";

/** There is something to order, and nothing about it is being changed. */
export const isOrderable = ({ data, requestState }: FoodCheckoutState): boolean =>
  requestState !== RequestState.LOADING && present(data?.items).length > 0;

/** Whether all is there that an order needs. Apple Pay has a button of its own. */
export function isPlaceOrderButtonEnabled(state: FoodCheckoutState): boolean {
  const { data = {}, selectedPaymentMethod, adcbCardDetails } = state;
  if (!isOrderable(state)) return false;
  switch (selectedPaymentMethod) {
    case PaymentMethods.COD:
    case PaymentMethods.NO_PAYMENT:
      return true;
    case PaymentMethods.CC:
      return (
        Boolean(state.paymentCardID) &&
        (!data.paymentRequireCvv || !Validation.getCVVErrorFromType(state.paymentCardCVV, state.ccType))
      );
    case PaymentMethods.ADCB_TOUCHPOINTS:
      return (
        Boolean(adcbCardDetails?.adcbTokenCode) &&
        !pointsDenial(state) &&
        amountOf(data.orderPaymentAmount) <= amountOf(adcbCardDetails?.balance)
      );
    default:
      return false;
  }
}
