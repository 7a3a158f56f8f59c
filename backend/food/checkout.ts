/*
 * Answers the calls of the food checkout, from the customer's choices to the placed and paid
 * order. The handlers in `changes` write choices onto the basket, or pick the address in the
 * address book, and `basketRoutes` turns them into routes. Placing an order works out the session
 * afresh and compares its total with the one the customer saw before anything is placed. A payment
 * is then found by its client secret and goes to the bank's points or to the card.
 */
import type { FoodPaymentsConfig } from "../../marketplaces/food/FoodCheckoutService";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { bookOf, listOf, select } from "../addresses/book";
import { amountOf, fils, worth } from "../cart/money";
import { creditsLeft } from "../credits";
import { customerOf } from "../customer";
import {
  badRequest,
  type Call,
  type Fields,
  isRecord,
  json,
  notFound,
  type Routes,
  readFields,
} from "../http";
import { isMember } from "../membership/members";
import { bannerPicture } from "../pages/pieces";
import { cardsOf } from "../paymentCards";
import { complete, findPayment } from "../payments";
import * as bankPoints from "./bankPoints";
import { type BasketChange, basketRoutes, sessions } from "./basketRoutes";
import { type Basket, basketToOrder, refreshBasket } from "./baskets";
import { preferences } from "./deliveryPreferences";
import { dueFor, place, placedOrder, reopen } from "./placements";
import { sessionAnswer } from "./sessionAnswer";

/**
 * Typed as `unknown` so that `includes` takes the raw value from the request without a cast.
 */
const prepaid: readonly unknown[] = [
  PaymentMethods.CC,
  PaymentMethods.APPLE_PAY,
  PaymentMethods.ADCB_TOUCHPOINTS,
];

/**
 * Anything but the two known words gives undefined, which clears the method; place-order then asks
 * how to pay. "prepaid" with a method outside the list is refused instead.
 */
function readMethod({ paymentMethod, prepaidPaymentMethod }: Fields): string | undefined {
  if (paymentMethod === "postpaid") return PaymentMethods.COD;
  if (paymentMethod !== "prepaid") return undefined;
  if (!prepaid.includes(prepaidPaymentMethod)) throw badRequest();
  return String(prepaidPaymentMethod);
}

/**
 * Puts a merged copy in place of the old wishes, so fields that aren't named stay. A field given
 * as undefined does overwrite, which is how a saved card is dropped when the customer turns to
 * cash.
 */
const wish = (basket: Basket, change: Partial<Basket["wishes"]>) => {
  basket.wishes = { ...basket.wishes, ...change };
};

/**
 * Missing text counts as empty, and other types are refused. Blanks go before the cut, so the 500
 * characters start at the first visible one.
 */
const readText = (value: unknown): string => {
  if (value != null && typeof value !== "string") throw badRequest();
  return (value ?? "").trim().slice(0, 500);
};

const changes: Record<string, BasketChange> = {
  "set-address": (_, { addressCode }, call) => {
    // Looks only in the customer's own list, so an unknown code is not found. The choice is kept
    // in the address book, which is why the basket is not used.
    const address = listOf(call).data?.find((one) => one.addressCode === addressCode);
    if (!address) throw notFound();
    select(bookOf(call), "food", Number(address.id));
  },
  "set-payment-method": (basket, fields, call) => {
    const { paymentTokenCode: card, walletAmount } = fields;
    // The card must be one of the customer's own. Method, card and credits are then replaced
    // together, so a call that leaves out the card or the wallet amount switches it off.
    if (card != null && !cardsOf(call).some(({ id }) => id === card)) throw notFound();
    wish(basket, {
      method: readMethod(fields),
      card: card == null ? undefined : String(card),
      useCredits: Number(walletAmount ?? 0) > 0,
    });
  },
  "set-rider-tip": (basket, { tip }, call) => {
    // `!(tip >= 0)` also catches NaN, which `tip < 0` would let through. The upper limit depends
    // on the country, and both sides are compared in hundredths.
    if (typeof tip !== "number" || !(tip >= 0) || fils(tip) > worth(100, call)) throw badRequest();
    // Kept under the country, so a tip of 50 given in Egypt is not taken for 50 dirhams in the
    // Emirates.
    wish(basket, { tips: { ...basket.wishes.tips, [call.country]: fils(tip) } });
  },
  "set-coupon-code": (basket, { couponCode }) => {
    // An empty code takes the coupon off again.
    wish(basket, { coupon: readText(couponCode).toUpperCase() });
  },
  "set-delivery-preference": (basket, { deliveryPreference }) => {
    if (!isRecord(deliveryPreference)) throw badRequest();
    // Starts from the known codes, so unknown keys are ignored, and only a real `true` counts. The
    // result replaces the whole earlier list.
    const codes = preferences.map(({ code }) => code).filter((code) => deliveryPreference[code] === true);
    wish(basket, { preferences: codes });
  },
  "can-place-order": checkBasket,
  "set-note": (basket, { notes, driverNotes }) => {
    wish(basket, { notes: readText(notes), driverNotes: readText(driverNotes) });
  },
};

const paymentsConfig = (call: Call): FoodPaymentsConfig => {
  customerOf(call);
  return {
    available_payment_methods: [
      PaymentMethods.CC,
      PaymentMethods.APPLE_PAY,
      // The bank is at home in the Emirates.
      ...(call.country === "AE" ? [PaymentMethods.ADCB_TOUCHPOINTS] : []),
    ],
    zarn_credits_balance: amountOf(creditsLeft(call)),
    min_touchpoints_amount: 30,
    max_touchpoints_amount: 1000,
  };
};

/**
 * Has to stay a function declaration: `changes` names it further up while the module loads, where
 * a constant would not exist yet.
 */
function checkBasket({ lines, restaurant }: Basket): void {
  if (lines.length === 0) throw badRequest("Your basket is empty.", "سلتك فارغة.");
  if (!restaurant.isOpen) throw badRequest("The restaurant has closed.", "أغلق المطعم.");
}

/**
 * Each check comes before `place`, so a refused call orders nothing. The session is worked out
 * here and not taken from the request, because the total may have moved since the customer saw it.
 */
function placeOrder(call: Call) {
  const { sessionCode, orderPaymentAmount } = readFields(call);
  const basket = basketToOrder(call, sessionCode);
  checkBasket(basket);
  const session = sessionAnswer(basket, call);
  // A strict comparison, so a missing sum or one sent as text is refused as well.
  if (orderPaymentAmount !== session.orderPaymentAmount) {
    throw badRequest("The total has changed. Please look again.", "تغيّر الإجمالي. يرجى المراجعة.");
  }
  if (!session.paymentMethodCode) throw badRequest("How do you want to pay?", "كيف تريد الدفع؟");
  place(call, basket);
  return json({ data: placedOrder(call, basket.orderNr) });
}

const intent = (call: Call) => findPayment(call, readFields(call).clientSecret);

export const routes: Routes = {
  [`${sessions}/reset`]: (call) => {
    const basket = refreshBasket(call, readFields(call).sessionCode);
    // Reopening comes before the answer is built, so the answer shows the basket as open and
    // without its order number.
    reopen(call, basket);
    return json({ data: sessionAnswer(basket, call) });
  },
  [`${sessions}/place-order`]: placeOrder,
  [`${sessions}/get-order`]: (call) => json({ data: placedOrder(call, readFields(call).orderNr) }),
  ...basketRoutes(changes, sessionAnswer),
  [`${sessions}/get-payments-config`]: (call) => json(paymentsConfig(call)),
  [`${sessions}/complete-payment-intent`]: (call) => {
    const payment = intent(call);
    const { idCustomerToken, cvv, adcbTokenCode } = readFields(call);
    if (payment.method === PaymentMethods.ADCB_TOUCHPOINTS) {
      bankPoints.askBank(call, payment, adcbTokenCode, dueFor(call, payment));
    } else complete(call, payment, idCustomerToken, cvv);
    // Built after either branch has run, so it tells the new state of the payment.
    return json(bankPoints.intentOf(call, payment));
  },
  [`${sessions}/get-payment-intent`]: (call) => json(bankPoints.intentOf(call, intent(call))),
  ...bankPoints.routes,
  /** What the membership is advertised with. */
  "GET /_svc/mp-food-api-catalog/api/touchpoints": (call) => {
    // Any value other than "account" counts as the cart. The answer has just that one key, and for
    // members it is empty.
    const page = call.query.get("pages") === "account" ? "account" : "cart";
    const bannerImageUrl = bannerPicture("members-save", "strip", call);
    return json(isMember(call) ? {} : { [page]: { bannerImageUrl, linkUrl: "/zarnone" } });
  },
};
