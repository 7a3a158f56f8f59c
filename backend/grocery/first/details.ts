/*
 * Turns a stored order into what the list of orders and the page of a single one show. summaryOf
 * works out the statuses, the tabs and the invoice from the state of the pieces at the time of the
 * call. The list picks some fields from that summary, while the page takes all of it and adds the
 * shipments with their papers. The order itself isn't changed by any of this.
 */
import type {
  DailyOrderDetailsData,
  DailyShipmentData,
  SkuEnricher,
} from "../../../marketplaces/daily/first/orders/DailyOrderData";
import type { OrderDocument } from "../../../src/orders/Documents";
import type { ListedOrder } from "../../../src/orders/OrderData";
import { OrderStatusValues } from "../../../src/store/statuses";
import { present } from "../../../src/utils/present";
import { fils, sumWords } from "../../cart/money";
import { dateText, localTime } from "../../clock";
import { customerOf } from "../../customer";
import { type Call, json, type Routes } from "../../http";
import { issueInvoice } from "../../invoices";
import { speakTo } from "../../pages/pieces";
import type { Row } from "../../pdf";
import {
  type DailyOrder,
  dailyOrdersOf,
  findDailyOrder,
  invoiceOf,
  orderStatus,
  stageOf,
  stateOf,
  statusWords,
  type Unit,
  unitsOf,
} from "./book";

const { PROCESSING, SHIPPED, DELIVERED, CANCELLED } = OrderStatusValues;

/** "17:05" */
export const timeOf = (time: number, { country }: Call): string => localTime(country, time).slice(11, 16);

/** The pictures and names of what a list only counts. */
export const enrich = (units: readonly Unit[]): SkuEnricher =>
  Object.fromEntries(
    units.map(({ item: { sku = "", imageKey, title, brand } }) => [sku, { imageKey, title, brand }]),
  );

/** A paper that whoever has its address can read. */
export function paperOf(name: string, rows: Row[], { host }: Call): OrderDocument {
  return { name, url: `https://${host}/_svc/order/invoice/${issueInvoice(rows)}` };
}

/** Lines of an order again, made of some of its pieces. */
function linesOf(units: readonly Unit[]) {
  // Pieces of one line have to share the same item object, as they are grouped by identity and not
  // by sku. Pieces a, a, b become a line of two and a line of one.
  const lines = [...new Set(units.map(({ item }) => item))];
  return lines.map((item) => ({ ...item, quantity: units.filter((unit) => unit.item === item).length }));
}

function shipmentsOf(order: DailyOrder, call: Call): DailyShipmentData[] {
  const say = speakTo(call);
  // Cancelled pieces go first, so a bag that has lost all of its pieces makes no shipment.
  const units = unitsOf(order).filter((unit) => stateOf(order, unit, call) !== CANCELLED);
  // An item without a group counts as group 0. The sort compares as text, which is right for the
  // single digits that the groups have: 0, 1, 3.
  const bags = [...new Set(units.map(({ item }) => item.deliverySlotGroupIx ?? 0))].sort();
  return bags.flatMap((bag): DailyShipmentData[] => {
    const stage = stageOf(order, bag);
    // A bag that is still being packed is no shipment yet.
    if (stage === PROCESSING) return [];
    const own = linesOf(units.filter(({ item }) => (item.deliverySlotGroupIx ?? 0) === bag));
    // The order's first letter becomes an S, and bags count from one: bag 0 of order X123 is
    // S123-1.
    const shipmentNr = `S${order.nr.slice(1)}-${bag + 1}`;
    // Money is in English on the papers in both languages, with a plain space for the non-breaking
    // one.
    const price = (sum: number) => sumWords(sum, call.country).en.replace("\u00a0", " ");
    // Prices become hundredths before they are multiplied, so three at 4.35 are exactly 1305. A
    // long name is cut to fit the 70 letters.
    const rows: Row[] = own.map(({ title = "", quantity, sku = "", unitPrice = 0 }) => [
      // The papers know Latin letters only.
      `${quantity} x ${call.language === "en" ? title : sku}`.slice(0, 70),
      price(fils(unitPrice) * quantity),
    ]);
    // The packing list comes as soon as the bag is shipped and takes only the first column, so it
    // names no prices. The invoice joins it on delivery.
    return [
      {
        shipmentNr,
        isDelivered: stage === DELIVERED,
        documents: [
          ...(stage === DELIVERED
            ? [paperOf(say("Invoice", "الفاتورة"), [[`Shipment ${shipmentNr}`], [], ...rows], call)]
            : []),
          paperOf(
            say("Packing list", "قائمة المحتويات"),
            [[`Shipment ${shipmentNr}`], [], ...rows.map(([name = ""]): Row => [name])],
            call,
          ),
        ],
        items: own,
      },
    ];
  });
}

function summaryOf(order: DailyOrder, call: Call): DailyOrderDetailsData {
  const units = unitsOf(order);
  const stateBy = (unit: Unit) => stateOf(order, unit, call);
  const inState = (state: string) => units.filter((unit) => stateBy(unit) === state);
  const say = (status: string) => statusWords[status]?.[call.language];
  const status = orderStatus(order, call);
  // Items and slot groups are taken out, as they belong under tabDeliverySlots. The rest is spread
  // first, so that the status and invoice worked out now replace the stored ones.
  const { items, deliverySlotGroup, ...rest } = order.answer;
  return {
    ...rest,
    orderDateDisplay: dateText(order.placedAt, call),
    orderTimeDisplay: timeOf(order.placedAt, call),
    orderStatus: status,
    orderStatusDisplay: say(status),
    isReviewable: status === DELIVERED,
    tabOverview: [PROCESSING, SHIPPED, DELIVERED, CANCELLED].flatMap((state) => {
      // A state without pieces gets no tab. Of three equal pieces with one cancelled, a delivered
      // order shows two under delivered and one under cancelled.
      const own = linesOf(inState(state)).map(({ sku = "", quantity }) => ({ sku, quantity }));
      return own.length > 0 ? { status: state, statusDisplay: say(state), items: own } : [];
    }),
    skuEnricher: enrich(units),
    invoice: invoiceOf(order, call),
    tabDeliverySlots: {
      items: present(items).map((item, line) => {
        // Found by identity again, so the stored items must be the very objects that the pieces
        // refer to. A line without pieces counts as processing.
        const [first] = units.filter((unit) => unit.item === item);
        const state = first ? stateBy(first) : PROCESSING;
        return {
          ...item,
          skuConfig: item.skuConfig ?? String(line),
          status: state,
          statusDisplay: say(state),
        };
      }),
      deliverySlotGroup,
    },
  };
}

/** As the list of orders has it. */
export const listedDailyOrders = (call: Call): (ListedOrder & { experience: string })[] =>
  dailyOrdersOf(call).map((order) => {
    // Taken from the same summary as the page, so that the list and the page can't disagree about
    // an order.
    const { orderStatus, orderStatusDisplay, isReviewable, invoice, tabDeliverySlots } = summaryOf(
      order,
      call,
    );
    const units = unitsOf(order);
    // Five pieces with two cancelled count as three. With all five cancelled the count is five
    // again, so that the list doesn't show an empty order.
    const kept = units.filter((unit) => stateOf(order, unit, call) !== CANCELLED);
    return {
      orderNr: order.nr,
      itemCount: (kept.length > 0 ? kept : units).length,
      createdAt: new Date(order.placedAt).toISOString(),
      orderStatus,
      orderStatusDisplay,
      isReviewable,
      total: invoice?.total,
      items: present(tabDeliverySlots?.items),
      experience: order.experience,
    };
  });

export const routes: Routes = {
  "GET /_svc/order-api/order/*": (call) => {
    customerOf(call);
    const order = findDailyOrder(call, call.rest);
    return json({ ...summaryOf(order, call), shipments: shipmentsOf(order, call) });
  },
};
