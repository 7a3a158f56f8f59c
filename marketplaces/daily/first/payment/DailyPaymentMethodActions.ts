import type { BankAnswer } from "../../../../src/payment/bankSteps";
import { names } from "../../../../src/store/names";
import type { DailyPaymentMethodData, DailyPaymentMethodRequest } from "./DailyPaymentMethodService";

export const DailyPaymentMethodActionTypes = names(
  "DAILY_PAYMENT_METHOD_SET",
  "DAILY_PAYMENT_METHOD_SET_SUCCESS",
  "DAILY_PAYMENT_METHOD_SET_FAILURE",
);

const types = DailyPaymentMethodActionTypes;

export const DailyPaymentMethodActions = {
  /** Has the shop use this way to pay from now on. */
  setPaymentMethod: (
    payload: DailyPaymentMethodRequest,
    onSuccess?: (answer: DailyPaymentMethodData) => void,
    /** Shows the bank's page. */
    onThreeDSecure?: (page: string, referenceNumber: string) => Promise<BankAnswer>,
    /**
     * Gets an empty text where the customer has given up, and knows why. Only after a refusal everything is as it was.
     */
    onFailure?: (message: string, isRefused: boolean) => void,
  ) => ({ type: types.DAILY_PAYMENT_METHOD_SET, payload, onSuccess, onThreeDSecure, onFailure }),
  paymentMethodSetSuccess: () => ({ type: types.DAILY_PAYMENT_METHOD_SET_SUCCESS }),
  paymentMethodSetFailure: () => ({ type: types.DAILY_PAYMENT_METHOD_SET_FAILURE }),
};
