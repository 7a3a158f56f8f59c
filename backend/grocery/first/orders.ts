/*
 * Turns the visitor's cart into an order, starts its payment and reports how that stands. Placing
 * first refreshes the cart and checks it; a cart that cannot be ordered yet gets a screen leading
 * back to it. Otherwise the order is stored, then paid, and its goods leave the cart once it is
 * paid or pending. The status route finds the stored order again and builds its answer through the
 * same functions.
 */
import type { DailyOrderAnswer } from "../../../marketplaces/daily/first/DailyCartData";
import type { ResolutionData } from "../../../src/cart/CartData";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { cartAnswer } from "../../cart/answer";
import { basketOf, refresh } from "../../cart/basket";
import { fils } from "../../cart/money";
import { spendCredits } from "../../credits";
import { customerOf } from "../../customer";
import { type BackendAnswer, type Call, json, notFound, readFields } from "../../http";
import { newOrderNumber } from "../../orders";
import { speakTo } from "../../pages/pieces";
import { complete, pay, paymentStatus, startPayment } from "../../payments";
import { choicesOf } from "./choices";
import { type FirstOrder, firstOrdersOf, keepFirstOrder } from "./placed";

/**
 * What falls through to the last return is neither paid, refused nor at the bank, in practice a
 * pending order. It carries the full answer just as a paid one does, while a refused or redirected
 * order sends only what the next step needs.
 */
function statusOf(order: FirstOrder, call: Call): DailyOrderAnswer {
  const { state, reason, answer } = order;
  if (state === "paid") return { ...answer, status: "confirmed" };
  if (state === "refused") return { status: "payment_failed", error: reason?.[call.language] };
  if (state === "bank") return { status: "auth_required", redirect: paymentStatus(order).redirect_url };
  return {
    ...answer,
    status: "payment_processing",
    message: speakTo(call)(
      "Your bank is still checking the payment. We pack your groceries meanwhile.",
      "لا يزال البنك يراجع الدفع، ونجهز مشترياتك في هذه الأثناء.",
    ),
  };
}

const answerOf = (order: FirstOrder, call: Call): BackendAnswer =>
  json({ orderNr: order.nr, ...statusOf(order, call) });

const notYet = (message: string, label: string): BackendAnswer =>
  json({
    screenType: "resolution",
    message,
    actions: [{ action: "goto-cart", label, style: "emphasis" }],
  } satisfies ResolutionData);

/** Orders what is in the first generation's cart, to where and by when the cart says. */
export function placeFirstOrder(call: Call): BackendAnswer {
  customerOf(call);
  const say = speakTo(call);
  const basket = basketOf(call);
  const choices = choicesOf(call);
  // Taken as text before refresh, which may change the lines in place. If [["a",2]] has become
  // [["a",1]] afterwards, the order stops and the customer looks again.
  const before = JSON.stringify(basket.lines.map(({ offer, quantity }) => [offer, quantity]));
  refresh(basket, call.country);
  const cart = cartAnswer(basket, call);
  const back = say("Back to the cart", "العودة إلى العربة");
  // Checked before the comparison, so a cart that refresh has emptied is called empty, not
  // changed.
  if (basket.lines.length === 0) return notYet(say("Your cart is empty.", "عربتك فارغة."), back);
  if (before !== JSON.stringify(basket.lines.map(({ offer, quantity }) => [offer, quantity]))) {
    return notYet(
      say("Something sold out a moment ago. Please look again.", "نفد أحد المنتجات للتو. يرجى المراجعة."),
      back,
    );
  }
  const { selectedPaymentMethod: method, address, invoice, card } = cart;
  if (!address) return notYet(say("Where shall we deliver?", "إلى أين نوصل طلبك؟"), back);
  if (!method) return notYet(say("Choose how you want to pay first.", "اختر طريقة الدفع أولًا."), back);

  const credits = fils(invoice?.discountCredit ?? 0);
  // Remembered now, because the payment may finish much later: offers added to the cart in the
  // meantime are not in this list and stay.
  const bought = basket.lines.map(({ offer }) => offer);
  // The take function is handed over as onPaid and is also called below for a pending order. This
  // flag lets the second call do nothing, so credits are spent once.
  let isTaken = false;
  const take = (payer: Call) => {
    if (isTaken) return;
    isTaken = true;
    spendCredits(payer, credits);
    // The bank's page knows nothing of carts: this is the one that was ordered.
    basket.lines = basket.lines.filter(({ offer }) => !bought.includes(offer));
    basket.coupon = "";
    choices.useCredits = false;
  };
  const street = [address.streetAddress, address.area].filter(Boolean).join(say(", ", "، "));
  const order: FirstOrder = startPayment(call, {
    nr: newOrderNumber(),
    method,
    amount: method === PaymentMethods.COD ? 0 : fils(invoice?.total ?? 0),
    isCvvRequired: card?.isCvvRequired ?? false,
    onPaid: take,
    placedAt: Date.now(),
    answer: {
      invoice,
      items: cart.items,
      shippingAddress: { ...address, address: street },
      paymentMethodCode: method,
      cardType: card?.ccType,
      cardMask: card?.ccMasked?.slice(-4),
      isPhoneVerified: address.isPhoneVerified,
      shippingPreferences: cart.shippingPreferences?.filter(({ status }) => status === "active"),
      deliverySlotGroup: cart.deliverySlotGroup,
    },
  });
  // Stored before paying, so that firstOrderStatus finds the order even if it is refused or waits
  // for the bank.
  keepFirstOrder(call, order);
  const { paymentId } = readFields(call);
  // Cash on delivery has amount 0, as has an order that credits cover in full, so both go straight
  // to pay. Apple Pay does so only with a payment id; the rest goes through complete with the
  // card's details.
  if (order.amount === 0 || (method === PaymentMethods.APPLE_PAY && paymentId)) pay(call, order);
  else complete(call, order, paymentId, call.headers["x-cvv"]);
  // It is packed while the bank makes up its mind.
  if (order.state === "pending") take(call);
  return answerOf(order, call);
}

export function firstOrderStatus(call: Call): BackendAnswer {
  // Fetching the orders also lets time pass on them, so asking again can show a newer state. Only
  // orders of the current account are searched.
  const order = firstOrdersOf(call).find(({ nr }) => nr === call.rest);
  if (!order) throw notFound();
  return answerOf(order, call);
}
