/*
 * Answers the requests about orders that have been placed: listing and tracking them, cancelling,
 * answering a store's proposals, paying again and issuing an invoice. Each handler finds the order
 * in the caller's own book, and those that depend on its state ask stageOf first, since time alone
 * may have moved it on. Changes are made on the stored order itself, so the next request sees
 * them.
 */
import { fils, priceWords } from "../cart/money";
import { creditsLeft, spendCredits } from "../credits";
import { type Call, isRecord, json, notFound, Refusal, type Routes, readFields } from "../http";
import { issueInvoice } from "../invoices";
import type { Row } from "../pdf";
import { sumsOf } from "./baskets";
import { orderRecord, trackingRecord } from "./orderRecord";
import {
  cancelled,
  findOrder,
  goOn,
  linesToPay,
  type OrderLine,
  ordersOf,
  type StoreOrder,
  settle,
  stageOf,
} from "./orders";

/** What the customer has answered to each change; silence means no. */
function answerChanges(call: Call): void {
  const { orderNr, adjustmentResponses } = readFields(call);
  const order = findOrder(call, orderNr);
  // This also settles an order whose time to answer has run out, so a late answer is refused and
  // can't overwrite what was decided.
  if (stageOf(order).orderStatusCode !== "pending_cx_approval") {
    throw new Refusal(409, {
      en: "The store has gone on without waiting any longer.",
      ar: "تابع المتجر تجهيز طلبك دون انتظار.",
    });
  }
  // Anything that isn't a list of records counts as no answer, which cancels the lines concerned.
  const answers = Array.isArray(adjustmentResponses) ? adjustmentResponses.filter(isRecord) : [];
  const lines = order.lines.map((line): OrderLine => {
    const change = order.changes.find(({ product }) => product === line.product);
    if (!change) return line;
    const answer = answers.find(({ adjustmentCode }) => adjustmentCode === change.code);
    // A change of type cancel drops the line even when approved, as there is nothing to bring
    // instead.
    if (!answer?.isApproved || change.type === "cancel") return cancelled(line);
    if (change.type === "edit") return { ...line, qty: change.qty ?? line.qty };
    // Only a product that was proposed can be chosen; any other code cancels the line.
    const chosen = change.alternatives.find(({ sku }) => sku === answer.selectedProductCode);
    return chosen
      ? { ...line, statusCode: "replaced", replacedWith: { product: chosen, qty: line.qty } }
      : cancelled(line);
  });
  // Worked out before settle replaces the lines, or there would be nothing to compare with. If
  // 9000 was due and now 9500 is, the order waits for payment; at 8000 it goes on.
  const paid = dueOf(order, call);
  settle(order, lines);
  order.isUnpaid = dueOf(order, call) > paid;
}

/** In hundredths, without what credits have paid. */
function dueOf(order: StoreOrder, call: Call): number {
  const { sum, wallet } = sumsOf({ ...order, lines: linesToPay(order) }, call);
  return sum - wallet;
}

function cancel(call: Call): void {
  const order = findOrder(call, readFields(call).orderNr);
  if (!["placed", "preparing"].includes(stageOf(order).customerStatusCode)) {
    throw new Refusal(409, {
      en: "This order can't be cancelled any more.",
      ar: "لم يعد من الممكن إلغاء هذا الطلب.",
    });
  }
  // Setting the end is enough: stageOf looks at it before anything else, and the credits go back
  // by way of the order book.
  order.end = "canceled";
}

/** By a card, the phone's wallet, or credits that cover it. */
function payAnew(call: Call): void {
  const { orderNr, creditCardMask, paymentToken, walletAmount } = readFields(call);
  const order = findOrder(call, orderNr);
  const { payment } = order;
  // A card token takes precedence, and any wallet amount sent with it is ignored.
  if (paymentToken) {
    order.payment = {
      ...payment,
      paymentToken: String(paymentToken),
      creditCardMask: String(creditCardMask ?? ""),
    };
  } else {
    const due = dueOf(order, call);
    // Credits must cover the whole amount due. An amount that isn't a number counts as 0.
    if (fils(Number(walletAmount) || 0) < due || creditsLeft(call) < due) {
      throw new Refusal(400, { en: "How would you like to pay?", ar: "كيف تود أن تدفع؟" });
    }
    spendCredits(call, due);
    // Added to what credits paid before, so that a later cancellation returns both: 1500 and 3500
    // make 5000.
    order.payment = { ...payment, wallet: payment.wallet + due };
  }
  // An order that wasn't waiting for payment keeps its clock; goOn would set it back to the end of
  // packing.
  if (!order.isUnpaid) return;
  order.isUnpaid = false;
  goOn(order);
}

function history(call: Call) {
  const { page, limit } = readFields(call);
  // A limit of 0 or nonsense becomes 10, and 500 becomes 50. Page 3 with a limit of 10 then starts
  // at index 20.
  const size = Math.min(50, Math.max(1, Number(limit) || 10));
  const first = (Math.max(1, Number(page) || 1) - 1) * size;
  const orders = ordersOf(call).slice(first, first + size);
  return { orders: orders.map((order) => orderRecord(order, call)) };
}

const doing = (work: (call: Call) => void) => (call: Call) => {
  work(call);
  return json({ data: {} });
};

export const routes: Routes = {
  "POST /v1/order/history": (call) => json({ data: history(call) }),
  "POST /v1/order/basket-order-history": (call) => json({ data: history(call) }),
  "POST /v1/order/details": (call) =>
    json({ data: orderRecord(findOrder(call, readFields(call).orderNr), call) }),
  "GET /v1/order/tracking/*": (call) => json({ data: trackingRecord(findOrder(call, call.rest), call) }),
  "POST /v1/order/cancel": doing(cancel),
  "POST /v1/order/adjustment-response": doing(answerChanges),
  "POST /v1/order/edit-payment": doing(payAnew),

  "GET /v1/order/vat-invoice-token/*": (call) => {
    const order = findOrder(call, call.rest);
    // Only a delivered order has an invoice. It lists what was brought, without canceled lines,
    // and its total still includes the part that credits paid.
    if (stageOf(order).customerStatusCode !== "delivered") throw notFound();
    const lines = linesToPay(order);
    const { sum } = sumsOf({ ...order, lines }, call);
    const rows = lines.map(({ product, qty }): Row => [`${qty} x ${product.name.en}`]);
    const total = priceWords(sum, order.country).en;
    return json({ data: issueInvoice([[`Order ${order.nr}`], [], ...rows, [], ["Total", total]]) });
  },
};
