import type {
  DailyCancellableItem,
  DailyCancellableItems,
} from "../../../marketplaces/daily/first/orders/DailyOrderData";
import type { CancelledItems } from "../../../src/orders/OrderData";
import { OrderStatusValues } from "../../../src/store/statuses";
import { customerOf } from "../../customer";
import { badRequest, type Call, isRecord, notFound, readFields } from "../../http";
import { speakTo } from "../../pages/pieces";
import { refundPreference } from "../../preferences";
import {
  cancelUnit,
  type DailyOrder,
  dailyOrdersOf,
  findDailyOrder,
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

/** Some may be packed by now. What is cancelled already counts as done. */
export function cancelDailyItems(call: Call): CancelledItems {
  customerOf(call);
  const { items } = readFields(call);
  if (!Array.isArray(items) || items.length === 0 || !items.every(isRecord)) throw badRequest();
  const codes = reasonsOf(call).map(({ code }) => code);
  const wanted = items.map(({ itemNr, reasonCode }) => {
    if (!codes.includes(String(reasonCode))) throw badRequest();
    const order = dailyOrdersOf(call).find(({ nr }) => String(itemNr).startsWith(`${nr}-`));
    const unit = order && unitsOf(order).find(({ nr }) => nr === itemNr);
    if (!order || !unit) throw notFound();
    const isDone = stateOf(order, unit, call) === OrderStatusValues.CANCELLED || isOpen(order, unit, call);
    if (isDone) cancelUnit(unit.nr, call);
    return { record: recordOf(unit), isDone };
  });
  return {
    itemsCancelled: wanted.flatMap(({ record, isDone }) => (isDone ? record : [])),
    itemsNotCancelled: wanted.flatMap(({ record, isDone }) => (isDone ? [] : record)),
  };
}
