/** At which step a payment came to nothing. */
export const HTPaymentErrors = {
  NONE: "",
  CREATE_CLIENT_SECRET_FAILED: "CREATE_CLIENT_SECRET_FAILED",
  GET_PAYMENT_INTENT_FAILED: "GET_PAYMENT_INTENT_FAILED",
  COMPLETE_PAYMENT_INTENT_FAILED: "COMPLETE_PAYMENT_INTENT_FAILED",
  PAYMENT_SUBSCTIPTION_STATUS_FAILED: "PAYMENT_SUBSCTIPTION_STATUS_FAILED",
  PAYMENT_INTENT_PAYMENT_FAILED: "PAYMENT_INTENT_PAYMENT_FAILED",
  PAYMENT_INTENT_UNKNOWN_STATE: "PAYMENT_INTENT_UNKNOWN_STATE",
  /** What the customer reads whichever it was. */
  GENERIC_MESSAGE: "If the issue persists, please reach out to us",
} as const;
export type HTPaymentErrors = (typeof HTPaymentErrors)[keyof typeof HTPaymentErrors];
