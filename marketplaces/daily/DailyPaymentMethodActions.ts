/*
 * Gives the action types for setting the daily payment method and asking for its status.
 */
import { names } from "../../src/store/names";

export const DailyPaymentMethodActionTypes = names(
  "DAILY_PAYMENT_METHOD_SET",
  "DAILY_PAYMENT_METHOD_SET_SUCCESS",
  "DAILY_PAYMENT_METHOD_SET_FAILURE",
  "DAILY_PAYMENT_METHOD_GET_STATUS",
);
