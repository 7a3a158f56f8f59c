/*
 * Turns a customer's cart into an order, and serves the routes that place, show, list and cancel.
 * Placing first checks that the cart is still what the customer saw, then charges, spends credits,
 * stores the order and empties the cart, in that order, so that a refusal thrown on the way leaves
 * the cart in place. Orders live in the book that ordersOf returns, and recordOf turns them into
 * answers. Cancelling just notes the units on the order, from which the amounts to give back are
 * worked out elsewhere.
 */
import { randomInt } from "node:crypto";
import type { GroceryOrderPlaced } from "../../marketplaces/daily/checkout/GroceryCheckoutData";
import type { GroceryOrderList } from "../../marketplaces/daily/orders/GroceryOrderList";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { listOf } from "../addresses/book";
import { amountOf, fils } from "../cart/money";
import { creditsLeft, spendCredits } from "../credits";
import { badRequest, type Call, json, Refusal, type Routes, readFields } from "../http";
import { isMember } from "../membership/members";
import { addressLine } from "../orders/shownAddress";
import { speakTo } from "../pages/pieces";
import { complete, pay, startPayment } from "../payments";
import { groceryCart, missing } from "./answer";
import { type GroceryBasket, groceryBasketOf, tellSoldOut } from "./basket";
import { canBeCancelled, findGroceryOrder, type GroceryOrder, ordersOf } from "./orderBook";
import { recordOf } from "./orderRecord";
import { slotFor } from "./slots";

/** Charges what credits leave over. Cards are known to the bank by now, so it has no questions. */
function charge(call: Call, { nr, basket }: Pick<GroceryOrder, "nr" | "basket">, amount: number) {
  const { paymentMethodCode: method, paymentToken } = basket.payment;
  // The order then carries no payment, and its record tells from the method whether it is paid at
  // the door or settled already.
  if (amount === 0 || method === PaymentMethods.COD) return undefined;
  // Thrown before anything is stored or spent, so the customer can choose a method and try again.
  if (method !== PaymentMethods.CC && method !== PaymentMethods.APPLE_PAY) {
    throw new Refusal(409, { en: "Please choose how to pay.", ar: "يرجى اختيار طريقة الدفع." });
  }
  const payment = startPayment(call, { nr, method, amount, isCvvRequired: false, onPaid: () => undefined });
  if (method === PaymentMethods.CC) complete(call, payment, paymentToken, "");
  // A card that still waits at the bank after complete is paid straight away, and Apple Pay goes
  // this way without the step for cards.
  if (payment.state === "bank" || method === PaymentMethods.APPLE_PAY) pay(call, payment);
  return payment;
}

/** What has changed since the customer saw the cart: others took the last of something, or a price is another one. */
function changeOf(basket: GroceryBasket, total: unknown, call: Call): GroceryOrderPlaced | undefined {
  const say = speakTo(call);
  // Fewer than 5 in stock counts as sold out, whatever quantity the line asks for.
  const gone = basket.lines.filter(({ product }) => product.stock < 5);
  basket.lines = basket.lines.filter((line) => !gone.includes(line));
  // Kept from before groceryCart runs, so that a change to seenCredits during that call shows in
  // the comparison below.
  const { seenCredits } = basket;
  const cart = groceryCart(basket, call);
  // This answer names it itself, but may be lost.
  tellSoldOut(basket, gone);
  // Compared in hundredths, so that fractions in the decimals don't pass for another price.
  const isSame = fils(Number(total)) === fils(cart.orderTotal ?? 0) && seenCredits === basket.seenCredits;
  if (gone.length === 0 && isSame) return undefined;
  return {
    screenType: "resolution",
    message: {
      title:
        gone.length > 0
          ? say("<b>Others were quicker</b>", "<b>سبقك آخرون</b>")
          : say("<b>The total has changed</b>", "<b>تغيّر الإجمالي</b>"),
      description: say(
        "Nothing is ordered yet. Have another look at your cart.",
        "لم يُطلب شيء بعد. ألقِ نظرة أخرى على عربتك.",
      ),
    },
    items: missing(gone, call),
    result: cart,
    options: [{ code: "CONTINUE", value: say("All right", "حسنًا") }],
  };
}

function place(call: Call): GroceryOrderPlaced {
  const basket = groceryBasketOf(call);
  const address = listOf(call).data?.find((one) => one?.defaultShipping);
  if (!address) throw badRequest("Please choose where to deliver.", "يرجى اختيار عنوان التوصيل.");
  if (basket.lines.length === 0) throw new Refusal(409, { en: "Your cart is empty.", ar: "عربتك فارغة." });
  if (basket.isAuto) throw badRequest();
  // Takes sold-out lines off the cart even though it orders nothing, so the next attempt starts
  // from what is left.
  const change = changeOf(basket, readFields(call).total, call);
  if (change) return change;

  const { orderTotal = 0, paymentDetails } = groceryCart(basket, call);
  const left = fils(paymentDetails?.orderPaymentAmount ?? 0);
  // Credits pay what the charge leaves open: a total of 80 with 50 to charge uses 30, and no more
  // than the customer still has.
  const creditsUsed = Math.min(fils(orderTotal) - left, creditsLeft(call));
  // Copies the basket, since the customer's own is emptied below, and settles membership and
  // credits as they are now, because later sums are worked out from this copy.
  const order = {
    nr: `D${randomInt(10_000_000, 100_000_000)}`,
    placedAt: Date.now(),
    basket: { ...basket, isMembers: isMember(call), payment: { ...basket.payment, creditsUsed } },
    slot: slotFor(basket.slotCode, false, call.country),
    address: { address: addressLine(address, call), phone: address.phone },
    cancelled: [],
    complaints: [],
    refunded: 0,
  };
  const payment = charge(call, order, left);
  // A refused order is still stored and the cart still emptied, but its credits aren't spent.
  if (payment?.state !== "refused") spendCredits(call, creditsUsed);
  // At the front, as the list is paged with the newest first.
  ordersOf(call).unshift({ ...order, payment });
  // Changes the basket in place and gives it new arrays, so the order's copy keeps its lines. The
  // chosen way to pay stays for the next cart.
  Object.assign(basket, { lines: [], coupon: "", slotCode: "", news: [] });
  return { orderNr: order.nr, screenType: "normal" };
}

const pageSize = 10;

function cancel(call: Call): void {
  const { orderNr, itemNrs, reasonCode } = readFields(call);
  const order = findGroceryOrder(call, orderNr);
  // Repeated numbers are dropped, because worthOf counts units and would take a doubled one for
  // two.
  const units = Array.isArray(itemNrs) ? [...new Set(itemNrs.map(String))] : [];
  if (units.length === 0 || typeof reasonCode !== "string") throw badRequest();
  // All or nothing: one unit that is already packed, cancelled or missing turns down the whole
  // request.
  if (!units.every((unit) => unit.startsWith(`${order.nr}-`) && canBeCancelled(order, unit))) {
    throw new Refusal(409, { en: "Some of it is packed already.", ar: "تم تجهيز بعضه بالفعل." });
  }
  order.cancelled = [...order.cancelled, ...units];
}

export const routes: Routes = {
  "GET /_svc/payments-public/config": (call) => json({ zarnCreditsBalance: amountOf(creditsLeft(call)) }),

  "POST /_svc/order/order/place": (call) => json(place(call)),
  "POST /_svc/order/order/get": (call) =>
    json(recordOf(findGroceryOrder(call, readFields(call).orderNr), call)),
  "POST /_svc/order/order/list": (call) => {
    // Pages count from 1, so page 3 starts at 20. A missing, zero or unreadable number gives the
    // first page.
    const start = (Math.max(1, Number(readFields(call).pageNr) || 1) - 1) * pageSize;
    const orders = ordersOf(call);
    return json({
      orders: orders.slice(start, start + pageSize).map((order) => recordOf(order, call)),
      totalPages: Math.ceil(orders.length / pageSize),
    } satisfies GroceryOrderList);
  },
  "POST /_svc/order/order/cancel-items": (call) => {
    cancel(call);
    return json({});
  },
};
