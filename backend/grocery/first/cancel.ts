/*
 * Lists the pieces of an order that can still be taken off it, and takes them off on request. Both
 * ask for the customer first and judge a piece by its state at that moment, so a piece that was
 * listed a while ago may be refused later. What goes back to the credits follows from the order's
 * invoice, compared before and after each piece is cancelled.
 */
import type {
  DailyCancellableItem,
  DailyCancellableItems,
} from "../../../marketplaces/daily/first/orders/DailyOrderData";
import type { CancelledItems } from "../../../src/orders/OrderData";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { OrderStatusValues } from "../../../src/store/statuses";
import { fils } from "../../cart/money";
import { giveBack } from "../../credits";
import { customerOf } from "../../customer";
import { badRequest, type Call, isRecord, notFound, readFields } from "../../http";
import { speakTo } from "../../pages/pieces";
import { preferencesOf, refundPreference } from "../../preferences";
import {
  cancelUnit,
  type DailyOrder,
  dailyOrdersOf,
  findDailyOrder,
  invoiceOf,
  stateOf,
  type Unit,
  unitsOf,
} from "./book";

const reasonsOf = (call: Call) => {
  const say = speakTo(call);
  return [
    { code: "too_much", name: say("I ordered too much", "طلبت أكثر من اللازم") },
    { code: "mistake", name: say("I chose it by mistake", "اخترته بالخطأ") },
    { code: "elsewhere", name: say("I have bought it elsewhere", "اشتريته من مكان آخر") },
  ];
};

const recordOf = ({ nr, item }: Unit): DailyCancellableItem => ({
  itemNr: nr,
  imageKey: item.imageKey,
  brand: item.brand,
  title: item.title,
  unitPrice: item.unitPrice,
});

const isOpen = (order: DailyOrder, unit: Unit, call: Call) =>
  stateOf(order, unit, call) === OrderStatusValues.PROCESSING;

export function cancellableDailyItems(call: Call): DailyCancellableItems {
  customerOf(call);
  const order = findDailyOrder(call, call.rest);
  return {
    items: unitsOf(order)
      .filter((unit) => isOpen(order, unit, call))
      .map(recordOf),
    reasons: reasonsOf(call),
    refundPref: refundPreference(call),
  };
}

/** What goes to credits for the pieces that don't come. Who pays at the door pays less there first. */
function owedFor(order: DailyOrder, call: Call): number {
  const { invoice = {}, paymentMethodCode } = order.answer;
  const now = invoiceOf(order, call);
  // How much a part has shrunk since the order was placed, in hundredths, where a missing part
  // counts as zero. Credits of 20.00 at first and 12.00 now give 800.
  const less = (part: "discountCredit" | "total") => fils(invoice[part] ?? 0) - fils(now[part] ?? 0);
  // At the door nothing of the total has been paid yet, so only credits that the smaller order no
  // longer needs go back. Otherwise the drop in the total counts too, if the customer's refund
  // preference names credits.
  const areCredits =
    paymentMethodCode !== PaymentMethods.COD && preferencesOf(call).refund?.includes("credits");
  return less("discountCredit") + (areCredits ? less("total") : 0);
}

/** Some may be packed by now. What is cancelled already counts as done. */
export function cancelDailyItems(call: Call): CancelledItems {
  customerOf(call);
  const { items } = readFields(call);
  if (!Array.isArray(items) || items.length === 0 || !items.every(isRecord)) throw badRequest();
  const codes = reasonsOf(call).map(({ code }) => code);
  // The pieces go one after the other, since each cancelling changes the invoice that the next is
  // measured against.
  const wanted = items.map(({ itemNr, reasonCode }) => {
    if (!codes.includes(String(reasonCode))) throw badRequest();
    // The dash keeps a number from matching a longer one: order X1 must not claim piece X12-1.
    const order = dailyOrdersOf(call).find(({ nr }) => String(itemNr).startsWith(`${nr}-`));
    const unit = order && unitsOf(order).find(({ nr }) => nr === itemNr);
    if (!order || !unit) throw notFound();
    // Read before cancelUnit changes the state. A piece past processing ends up in
    // itemsNotCancelled and raises no error.
    const isDone = stateOf(order, unit, call) === OrderStatusValues.CANCELLED || isOpen(order, unit, call);
    // Must be read before the piece is cancelled. The same sum read afterwards, less this one, is
    // what this piece alone sets free, so one that was cancelled earlier brings nothing more.
    const owed = owedFor(order, call);
    if (isDone) cancelUnit(unit.nr, call);
    giveBack(call, owedFor(order, call) - owed, {
      en: `For ${unit.item.title}`,
      ar: `مقابل ${unit.item.title}`,
    });
    return { record: recordOf(unit), isDone };
  });
  return {
    itemsCancelled: wanted.flatMap(({ record, isDone }) => (isDone ? record : [])),
    itemsNotCancelled: wanted.flatMap(({ record, isDone }) => (isDone ? [] : record)),
  };
}
