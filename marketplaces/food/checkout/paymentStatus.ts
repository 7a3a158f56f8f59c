import type { StatusGroup } from "../../../src/payment/followPayment";
import { PaymentStatus, FoodPaymentStatus as Status } from "../../../src/store/statuses";

const groups: Readonly<Record<string, StatusGroup>> = {
  [Status.CONFIRMED]: "paid",
  [Status.PAYMENT_CONFIRMED]: "paid",
  [PaymentStatus.PaymentCaptured]: "paid",
  [Status.AUTH_REQUIRED]: "redirect",
  [Status.PAYMENT_READY_TO_REDIRECT]: "redirect",
  [Status.PAYMENT_PENDING]: "pending",
};

/** What nobody knows ends the payment. Whether the customer may try again is the server's to say. */
export const groupOfPayment = (status = ""): StatusGroup =>
  (Object.hasOwn(groups, status) ? groups[status] : undefined) ?? "refused";
