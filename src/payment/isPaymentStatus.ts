import { PaymentStatus } from "../store/statuses";

/** A payment that ended without a word leaves its status as the only reason. */
export const isPaymentStatus = (message: string): boolean =>
  Object.values<string>(PaymentStatus).includes(message);
