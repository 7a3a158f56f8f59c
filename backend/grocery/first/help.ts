/*
 * Takes complaints and returns about delivered pieces, tells how they are getting on, and works
 * out the money that comes back. Each request is one Filed entry in the filedBy book, which starts
 * with an invented history. Its status isn't stored but follows from its age, so the same entry
 * reads differently a few minutes later. The routes turn entries into records for the app, while
 * payBack settles an entry once and marks it through toSource. A piece finds its order through the
 * beginning of its number.
 */
import { randomInt } from "node:crypto";
import type {
  DailyComplaint,
  DailyComplaintFiled,
  DailyComplaintList,
  DailyOrderHelpItemsData,
  DailyReturn,
  DailyReturnFiled,
  DailyReturnList,
  FiledItem,
  HelpReason,
} from "../../../marketplaces/daily/first/orders/DailyOrderData";
import { OrderStatusValues } from "../../../src/store/statuses";
import { listOf } from "../../addresses/book";
import { bookByCountry } from "../../bookByCountry";
import { paidFor } from "../../cart/invoice";
import { fils, sumWords } from "../../cart/money";
import { findProduct } from "../../catalog/products";
import { dateText } from "../../clock";
import { bookInTime, giveBack } from "../../credits";
import { customerOf } from "../../customer";
import { readForm } from "../../forms";
import { badRequest, type Call, isRecord, json, Refusal, type Routes, readFields } from "../../http";
import type { Words } from "../../words";
import {
  type DailyOrder,
  dailyOrdersOf,
  day,
  findDailyOrder,
  invoiceOf,
  stateOf,
  type Unit,
  unitsOf,
} from "./book";
import { enrich, paperOf, timeOf } from "./details";

const minute = 60_000;
/** For so long something may be said about an order. */
const patience = 15 * day;

const complaintReasons: Record<string, Words> = {
  broken: { en: "It is broken", ar: "مكسور" },
  spoiled: { en: "It isn't fresh", ar: "غير طازج" },
  wrong: { en: "It is something else", ar: "منتج مختلف" },
  expired: { en: "It is out of date", ar: "منتهي الصلاحية" },
};
const returnReasons: Record<string, Words> = {
  unneeded: { en: "I don't need it any more", ar: "لم أعد بحاجة إليه" },
  size: { en: "It is another size than I thought", ar: "الحجم مختلف عما توقعت" },
  dislike: { en: "I don't like it", ar: "لم يعجبني" },
};

const stateWords: Readonly<Record<string, Words>> = {
  submitted: { en: "Received", ar: "استلمنا طلبك" },
  processing: { en: "We are looking into it", ar: "قيد المراجعة" },
  completed: { en: "Money back", ar: "تم رد المبلغ" },
  rejected: { en: "Declined", ar: "مرفوض" },
  return_received: { en: "Back with us", ar: "وصلنا المرتجع" },
};

/**
 * An entry has at least one unit, and all its units belong to one order, which orderOf relies on
 * when it looks at the first. While toSource is undefined the entry is unsettled; zero means
 * settled with nothing sent to the source.
 */
interface Filed {
  kind: "complaint" | "return";
  nr: string;
  filedAt: number;
  /**
   * The reason is a key of the table for the entry's kind. Only the invented history sets
   * isRejected, so a request that a customer files is never declined.
   */
  units: readonly { nr: string; reason: string; isRejected?: boolean }[];
  /** Where the money of a return goes; that of a complaint goes to the credits. */
  refundTo: string;
  /** What has gone back to where it came from, in hundredths, once the money is back. */
  toSource?: number;
}

/**
 * Always seven digits, as the upper bound is left out: 1000000 to 9999999.
 */
const numberFor = (kind: Filed["kind"]) =>
  `${kind === "complaint" ? "C" : "R"}${randomInt(1_000_000, 10_000_000)}`;

/** Nobody wants another family's yoghurt. */
const isReturnable = ({ item }: Unit) => findProduct(item.skuConfig ?? "")?.category.parent?.code !== "fresh";

/** Layla has sent back this and that before, and has just told about something else. */
function history(call: Call): Filed[] {
  // The week below is a place in this list. A customer with fewer orders simply gets fewer
  // entries.
  const weeks = dailyOrdersOf(call).filter(({ placedAt }) => Date.now() - placedAt > 5 * day);
  const file = (
    kind: Filed["kind"],
    week: number,
    age: number,
    reasons: readonly string[],
    isRejected = false,
  ): Filed[] => {
    const order = weeks[week];
    // Takes the last pieces, at most one for each reason. Returns take what can be sent back and
    // complaints take the rest, so the two entries about the first order never share a piece.
    // There has to be a reason, as slice(-0) would take every piece.
    const units = (order ? unitsOf(order) : [])
      .filter((unit) => isReturnable(unit) === (kind === "return"))
      .slice(-reasons.length);
    if (units.length === 0) return [];
    // Entries older than a day are marked as settled, so payBack passes over them. Those of the
    // last minutes are left open and are paid back in the course of the visit.
    return [
      {
        kind,
        nr: numberFor(kind),
        filedAt: Date.now() - age,
        units: units.map(({ nr }, index) => ({
          nr,
          reason: reasons[index] ?? "",
          isRejected: isRejected && index === 0,
        })),
        // The wallet's history has nothing of them.
        refundTo: "card",
        ...(age > day && { toSource: 0 }),
      },
    ];
  };
  // From the newest to the oldest. Nothing sorts the entries later, so the lists show them in this
  // order.
  return [
    ...file("complaint", 0, minute, ["broken"]),
    ...file("return", 0, 2 * minute, ["unneeded"]),
    ...file("complaint", 1, 7 * day, ["spoiled", "wrong"], true),
    ...file("return", 3, 20 * day, ["size", "dislike"], true),
    ...file("complaint", 4, 33 * day, ["expired"]),
    ...file("return", 5, 40 * day, ["unneeded"]),
  ];
}

const filedBy = bookByCountry(history);

/** A few minutes stand for the days that it takes. */
function stateOfUnit({ kind, filedAt }: Filed, { isRejected }: Filed["units"][number]): string {
  // At 2 minutes a piece is submitted and at 4 processing. At 7 a return has been received while a
  // complaint is completed, and from 9 on the return is completed too. A declined piece is
  // rejected from 6 on.
  const minutes = (Date.now() - filedAt) / minute;
  if (minutes < 3) return "submitted";
  if (minutes < 6) return "processing";
  if (isRejected) return "rejected";
  return kind === "return" && minutes < 9 ? "return_received" : "completed";
}

/**
 * The six minutes are those after which stateOfUnit leaves processing. With another limit here, a
 * receipt could show pieces that nobody has decided on yet.
 */
const hasReceipt = ({ filedAt }: Filed) => Date.now() - filedAt >= 6 * minute;

/** The order that it is about. */
const orderOf = ({ units: [unit] }: Filed, call: Call): DailyOrder | undefined =>
  dailyOrdersOf(call).find(({ nr }) => unit?.nr.startsWith(`${nr}-`));

/** What comes back for a piece. */
const refundOf = ({ unitPrice = 0 }: Pick<FiledItem, "unitPrice">, order: DailyOrder | undefined): number =>
  paidFor(fils(unitPrice), order?.answer.invoice ?? {});

/** A card gets no more than it has paid for the order, however many returns there are. Nor does cash. */
function sourceShareOf({ refundTo }: Filed, sum: number, order: DailyOrder, call: Call): number {
  // With no share for the source, payBack gives the whole sum to the credits.
  if (refundTo === "credits") return 0;
  // The entry itself is among them, but its toSource isn't set yet and counts as zero.
  const others = filedBy(call).filter((one) => orderOf(one, call)?.nr === order.nr);
  const paid = fils(invoiceOf(order, call).total ?? 0);
  // If 50.00 was paid and 30.00 has gone back, a return worth 25.00 sends 20.00 to the source, and
  // payBack gives the other 5.00 to the credits.
  const left = others.reduce((rest, { toSource = 0 }) => rest - toSource, paid);
  return Math.min(sum, left);
}

function payBack(filed: Filed, call: Call): void {
  // Waits for the slowest piece, as the entry is paid back in one go.
  const isOver = filed.units.every((unit) => /completed|rejected/.test(stateOfUnit(filed, unit)));
  // False for an entry that is settled or still running, and undefined where the order isn't
  // found. In each case nothing is paid.
  const order = filed.toSource === undefined && isOver && orderOf(filed, call);
  if (!order) return;
  // Declined pieces bring no money. If all are declined the sum is zero, and the entry is settled
  // all the same.
  const taken = filed.units.filter(({ isRejected }) => !isRejected).map(({ nr }) => nr);
  const sum = unitsOf(order)
    .filter(({ nr }) => taken.includes(nr))
    .reduce((total, { item }) => total + refundOf(item, order), 0);
  // Has to be set before the credits are booked, as they get what is left over. It also keeps a
  // second run from paying again.
  filed.toSource = sourceShareOf(filed, sum, order, call);
  giveBack(call, sum - filed.toSource, { en: `For ${filed.nr}`, ar: `عن ${filed.nr}` });
}

// When payBack runs is up to bookInTime, so it has to bear being called early and more than once.
bookInTime(filedBy, payBack);

const allFiled = (call: Call): Filed[] => {
  customerOf(call);
  return filedBy(call);
};

function itemsOf(filed: Filed, call: Call): { items: FiledItem[]; units: Unit[] } {
  const { language } = call;
  const reasons = filed.kind === "complaint" ? complaintReasons : returnReasons;
  const order = orderOf(filed, call);
  const all = order ? unitsOf(order) : [];
  // Items and units are built in pairs, so both lists have the same length and order. A piece that
  // the order doesn't have is left out of both.
  const found = filed.units.flatMap((one) => {
    const unit = all.find(({ nr }) => nr === one.nr);
    if (!unit) return [];
    const status = stateOfUnit(filed, one);
    const [display, reason] = [stateWords[status]?.[language], reasons[one.reason]?.[language]];
    const { sku = "", unitPrice } = unit.item;
    // Complaints and returns carry the same three values, but the app reads them under different
    // names.
    const item: FiledItem = {
      itemNr: one.nr,
      sku,
      unitPrice,
      ...(filed.kind === "complaint"
        ? { complainStatus: status, complainStatusDisplay: display, complainReason: reason }
        : { status, statusDisplay: display, reason }),
    };
    return { unit, item };
  });
  return { items: found.map(({ item }) => item), units: found.map(({ unit }) => unit) };
}

const when = ({ filedAt }: Filed, call: Call) => ({
  requestDateDisplay: dateText(filedAt, call),
  requestTimeDisplay: timeOf(filedAt, call),
});

function complaintRecord(filed: Filed, call: Call): DailyComplaint {
  const { items, units } = itemsOf(filed, call);
  return { complainNr: filed.nr, ...when(filed, call), complainItems: items, skuEnricher: enrich(units) };
}

function returnRecord(filed: Filed, call: Call): DailyReturn {
  const { items, units } = itemsOf(filed, call);
  const record = { items, skuEnricher: enrich(units) };
  // Up to here it is a return with the time of its filing. After six minutes it becomes a receipt,
  // dated six minutes later: filed at 10:00, it is received at 10:06, and its number ends in -1.
  if (!hasReceipt(filed)) return { ...record, ...when(filed, call), returnNr: filed.nr };
  const order = orderOf(filed, call);
  // The amounts are those that payBack adds up, with the coupon's part already off, so that paper
  // and payment agree. Pieces are named by sku, as the papers know Latin letters only.
  const rows = items.map((item): [string, string] => [
    item.sku,
    item.status === "rejected"
      ? "not taken back"
      : sumWords(refundOf(item, order), call.country).en.replace("\u00a0", " "),
  ]);
  const name = { en: "Credit note", ar: "إشعار دائن" }[call.language];
  // There is no credit note when every piece was declined.
  return {
    ...record,
    ...when({ ...filed, filedAt: filed.filedAt + 6 * minute }, call),
    returnReceiptNr: `${filed.nr}-1`,
    documents: items.some(({ status }) => status !== "rejected")
      ? [paperOf(name, [[`Return ${filed.nr}`], [], ...rows], call)]
      : [],
  };
}

/** What has come, and nobody has said anything about. */
function openUnits(order: DailyOrder, call: Call): Unit[] {
  // After this time help lists nothing for the order, and file refuses it too, since both ask
  // here.
  if (Date.now() - order.begun > patience) return [];
  // A complaint and a return both close a piece, and so does a declined one: there is one request
  // for each piece, of either kind.
  const closed = new Set(allFiled(call).flatMap(({ units }) => units.map(({ nr }) => nr)));
  return unitsOf(order).filter(
    (unit) => !closed.has(unit.nr) && stateOf(order, unit, call) === OrderStatusValues.DELIVERED,
  );
}

const listReasons = (reasons: Record<string, Words>, { language }: Call): HelpReason[] =>
  Object.entries(reasons).map(([reasonCode, name]) => ({ reasonCode, reasonName: name[language] }));

/**
 * Anything open can be complained about, but fresh things can't be sent back. The names and
 * pictures come from the wider list and so cover both.
 */
function helpFor(order: DailyOrder, call: Call): DailyOrderHelpItemsData {
  const open = openUnits(order, call);
  const record = ({ nr, item: { sku = "", unitPrice } }: Unit) => ({ itemNr: nr, sku, unitPrice });
  return {
    complains: open.map(record),
    returns: open.filter(isReturnable).map(record),
    skuEnricher: enrich(open),
    complainReasons: listReasons(complaintReasons, call),
    returnReasons: listReasons(returnReasons, call),
    addresses: listOf(call).data,
  };
}

/**
 * The one way in for both kinds. Nothing is stored until the order, the shape of the request, the
 * reasons and the pieces have passed, so a refusal leaves the book as it was.
 */
function file(
  call: Call,
  { kind, orderNr, items, refundTo }: Pick<Filed, "kind" | "refundTo"> & { orderNr: unknown; items: unknown },
): Filed {
  const order = findDailyOrder(call, orderNr);
  const reasons = kind === "complaint" ? complaintReasons : returnReasons;
  if (!Array.isArray(items) || items.length === 0 || !items.every(isRecord)) throw badRequest();
  const units = items.map(({ itemNr, reasonCode }) => {
    // Asks for own keys only, so that a name each object inherits, such as toString, doesn't pass
    // as a reason.
    if (!Object.hasOwn(reasons, String(reasonCode))) throw badRequest();
    return { nr: String(itemNr), reason: String(reasonCode) };
  });
  // The same rules as in helpFor, so what was offered there can be filed here until its time runs
  // out.
  const open = openUnits(order, call).filter((unit) => kind === "complaint" || isReturnable(unit));
  // One piece that isn't open refuses the whole request. That also holds for a number that the
  // order doesn't have.
  if (!units.every(({ nr }) => open.some((unit) => unit.nr === nr))) {
    throw new Refusal(409, { en: "You have told us about this already.", ar: "لقد أبلغتنا بهذا من قبل." });
  }
  const filed: Filed = { kind, nr: numberFor(kind), filedAt: Date.now(), units, refundTo };
  // Put in front to keep the newest first. It has to change the book's own array, as a copy would
  // be lost after the request.
  filedBy(call).unshift(filed);
  return filed;
}

const mostComplained = 5;

function complain(call: Call): DailyComplaintFiled {
  const parts = readForm(call);
  const textOf = (wanted: string) => parts.find(({ name }) => name === wanted)?.content.toString() ?? "";
  let items: unknown;
  // The items come as JSON text inside the form, and text that can't be parsed counts as a bad
  // request.
  try {
    items = JSON.parse(textOf("complainItems"));
  } catch {
    throw badRequest();
  }
  // A file field that was left empty doesn't count as a photo.
  const photos = parts.filter(({ name, content }) => name === "images" && content.length > 0);
  // Two products need exactly two photos, and six products are too many. An empty list gets past
  // this check and is refused in file.
  if (!Array.isArray(items) || items.length > mostComplained || photos.length !== items.length) {
    throw badRequest("Please add a photo of each product.", "يرجى إضافة صورة لكل منتج.");
  }
  // Complaints don't ask where the money should go, so sourceShareOf leaves all of it to the
  // credits.
  const filed = file(call, { kind: "complaint", orderNr: textOf("orderNr"), items, refundTo: "credits" });
  const { complainNr, complainItems, skuEnricher } = complaintRecord(filed, call);
  return { complainNr, complainItems, skuEnricher };
}

function sendBack(call: Call): DailyReturnFiled {
  const { addressCode, addressV, refundTo, orderNr, returnItems } = readFields(call);
  // The version is compared as text, since it may come back as a number or as a string. An address
  // that has changed since it was shown no longer matches.
  const address = listOf(call).data?.find(
    (one) => one?.addressCode === addressCode && String(one?.addressVersion) === String(addressV),
  );
  // Checked before filing, so that no return is stored without a place to pick it up.
  if (!address || typeof refundTo !== "string") throw badRequest();
  const filed = file(call, { kind: "return", orderNr, items: returnItems, refundTo });
  const { items, skuEnricher } = returnRecord(filed, call);
  return { returnNr: filed.nr, returnItems: items, skuEnricher, pickupAddress: address };
}

const service = "/_svc/order-help-api";

export const routes: Routes = {
  // The rest of the path is the order's number.
  [`GET ${service}/items/*`]: (call) => json(helpFor(findDailyOrder(call, call.rest), call)),
  [`POST ${service}/complains`]: (call) => json(complain(call)),
  [`POST ${service}/returns`]: (call) => json(sendBack(call)),
  [`GET ${service}/complains`]: (call) =>
    json({
      complains: allFiled(call).flatMap((one) =>
        one.kind === "complaint" ? complaintRecord(one, call) : [],
      ),
    } satisfies DailyComplaintList),
  [`GET ${service}/returns`]: (call) => {
    const all = allFiled(call).filter(({ kind }) => kind === "return");
    // Split by the same hasReceipt that returnRecord asks, so each list gets records of its own
    // shape, and a return is in one of them at a time.
    const records = (isIn: (one: Filed) => boolean) => all.filter(isIn).map((one) => returnRecord(one, call));
    return json({
      returns: records((one) => !hasReceipt(one)),
      receipts: records(hasReceipt),
    } satisfies DailyReturnList);
  },
};
