/*
 * Splits what a basket costs into the credits that cover part of it and the amount still due, then
 * tells the app which kind of payment fits that amount. Sums stay in hundredths until amountOf
 * turns them into what the app reads. At most one payment code applies, and none does while no
 * method is chosen or cash is over its limit.
 */
import type { FoodCheckoutSessionData } from "../../marketplaces/food/FoodCheckoutSessionData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { amountOf, priceWords, worth } from "../cart/money";
import { creditsLeft } from "../credits";
import { signedInCustomer } from "../customer";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import type { Basket } from "./baskets";

/** How a basket that comes to so much, in hundredths, is paid. */
export function paymentAnswer({ wishes }: Basket, total: number, call: Call): FoodCheckoutSessionData {
  const { method, useCredits } = wishes;
  // Capped at the total, so the amount due doesn't drop below zero: 3000 in credits against 2000
  // leaves 0 due.
  const credits = useCredits && signedInCustomer(call) ? Math.min(creditsLeft(call), total) : 0;
  const due = total - credits;
  const mostInCash = worth(500, call);
  const words = priceWords(mostInCash, call.country);
  const isTooMuch = due > mostInCash;
  const isPrepaid = due > 0 && method !== undefined && method !== PaymentMethods.COD;
  return {
    walletAmount: amountOf(credits),
    orderPaymentAmount: amountOf(due),
    ...(isTooMuch && {
      postpaidDenialMessage: speakTo(call)(`Cash up to ${words.en}`, `الدفع نقدًا حتى ${words.ar}`),
    }),
    ...(credits > 0 && due === 0 && { paymentMethodCode: "nopayment" }),
    ...(due > 0 && method === PaymentMethods.COD && !isTooMuch && { paymentMethodCode: "postpaid" }),
    ...(isPrepaid && {
      paymentMethodCode: "prepaid",
      prepaidPaymentMethodCode: method,
    }),
    paymentRequireCompletion: isPrepaid,
    paymentRequireCvv: method === PaymentMethods.CC && due > worth(200, call),
  };
}
