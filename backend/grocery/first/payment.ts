/*
 * Sets the customer's default payment method by way of a small payment that has to succeed first.
 * The POST route starts that payment and answers with its state, and the GET route reports on it
 * later, for instance after a visit to the bank. Both share one answer format, and the choice is
 * written only from the onPaid callback.
 */
import type {
  DailyPaymentMethodData,
  DailyPaymentMethodRequest,
} from "../../../marketplaces/daily/first/payment/DailyPaymentMethodService";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { customerOf } from "../../customer";
import { badRequest, type Call, json, type Routes, readFields } from "../../http";
import { complete, findPayment, type Payment, pay, paymentStatus, startPayment } from "../../payments";
import { choicesOf } from "./choices";

const { CC, APPLE_PAY, COD } = PaymentMethods;

const statuses = {
  new: "initiated",
  bank: "auth_required",
  pending: "payment_pending",
  paid: "confirmed",
  refused: "payment_failed",
} as const;

const answer = (payment: Payment, { language }: Call) =>
  json({
    status: statuses[payment.state],
    reference: payment.secret,
    redirect: paymentStatus(payment).redirect_url,
    error: payment.reason?.[language],
  } satisfies DailyPaymentMethodData);

/** How the first generation's groceries are paid from now on. */
export const routes: Routes = {
  "POST /_svc/customer-v1/customer/payment-method/default": (call) => {
    customerOf(call);
    const request: Partial<DailyPaymentMethodRequest> = readFields(call);
    const { payment_method: method = "", id_customer_token: cardId, cvv } = request;
    // A missing method has become an empty string above and is turned down here too, before any
    // payment starts.
    if (method !== CC && method !== APPLE_PAY && method !== COD) throw badRequest();
    const choices = choicesOf(call);
    // A card's bank is asked for one coin, which goes back at once.
    const payment = startPayment(call, {
      nr: "Zarn Daily",
      method,
      amount: 100,
      isCvvRequired: method === CC,
      // Until the payment is paid, the earlier choice stays in force, so a refused card does not
      // replace one that works.
      onPaid: () => {
        choices.payment = { method, cardId };
      },
    });
    // Only a card needs its id and CVV checked and may have to go to the bank.
    if (method === CC) complete(call, payment, cardId, cvv);
    else pay(call, payment);
    return answer(payment, call);
  },
  "GET /_svc/customer-v1/customer/paymentcards/subscription/*": (call) =>
    answer(findPayment(call, call.rest), call),
};
