/*
 * Turns a stored order into the two answers a customer gets: the full record and the tracking
 * record. Both take the status from stageOf, which can also change the order when an answer is
 * overdue. The full record lists all lines, canceled ones included, but takes its prices from the
 * lines that are really brought.
 */
import type { HTOrderData, HTTrackOrderData } from "../../marketplaces/hastio/orders/HTOrderData";
import { pick } from "../catalog/chance";
import { countries } from "../countries";
import { kitchenNear } from "../food/tracking";
import { riders } from "../food/trackingWords";
import { onTheWay, toDegrees, toServer } from "../geography";
import type { Call } from "../http";
import { cardsOf } from "../paymentCards";
import { type Line, pricesOf } from "./baskets";
import { goodOf } from "./goods";
import { linesToPay, rideOf, type StoreOrder, stageOf } from "./orders";
import { requestOf } from "./proposals";
import { areaOf } from "./stores";

const brandNames: Readonly<Record<string, string>> = { VISA: "Visa", MASTERCARD: "Mastercard", AMEX: "Amex" };

/**
 * The flag is true when nothing is left to pay, for example when credits cover it all. If the card
 * is no longer among the customer's cards, its type and mask are left out.
 */
function paymentOf({ payment }: StoreOrder, isPaid: boolean, call: Call): Partial<HTOrderData> {
  if (isPaid) return { paymentMethodCode: "nopayment" };
  const card = cardsOf(call).find(({ id }) => id === payment.paymentToken);
  return {
    paymentMethodCode: "prepaid",
    ...(card && { creditCardType: brandNames[card.ccType ?? ""], creditCardMask: card.ccMasked }),
  };
}

export function orderRecord(order: StoreOrder, call: Call): HTOrderData {
  // Time may change the order.
  const stage = stageOf(order);
  // Read after stageOf, which may swap in new lines and empty the changes; read earlier, dropped
  // lines would still appear as ordered.
  const { nr, store, lines, createdAt, changes, answerUntil } = order;
  const good = ({ product, qty }: Line) => ({ ...goodOf(product, call), qty });
  const prices = pricesOf({ ...order, lines: linesToPay(order) }, call);
  // The reference is the number without its letters, so HT12345678 gives 12345678. Requests for an
  // answer are added only while the order waits for one, and by then stageOf has set answerUntil.
  return {
    orderNr: nr,
    orderRef: nr.replace(/\D/g, ""),
    ...stage,
    deliveryTypeCode: store.code.length % 4 === 0 ? "dropship" : "hastio",
    createdAt: new Date(createdAt).toISOString(),
    storeInfo: {
      storeCode: store.code,
      name: store.name[call.language],
      image: store.image,
      address: areaOf(store, call),
      operationality: { isOperational: store.isOpen, operationalMsg: "" },
    },
    products: lines.map(({ statusCode, replacedWith, ...line }) => ({
      ...good(line),
      statusCode,
      ...(replacedWith && { replacedWith: good(replacedWith) }),
    })),
    ...(stage.orderStatusCode === "pending_cx_approval" && {
      adjustmentRequests: changes.map((change) => requestOf(change, answerUntil ?? 0, call)),
    }),
    ...prices,
    orderAddressCode: order.address.addressCode,
    ...paymentOf(order, prices.orderPaymentAmount === 0, call),
  };
}

/**
 * The rider is placed between a kitchen near the home and the home itself by the share of the ride
 * that has passed: 30 seconds into the 120 between pickup and delivery gives 0.25.
 */
function riderOf(order: StoreOrder, call: Call): HTTrackOrderData["rider"] {
  const home = toDegrees(order.address);
  return {
    name: pick(riders, order.nr)[call.language],
    phone: countries[call.country].riderNumber,
    location: toServer(onTheWay(kitchenNear(home, order.store), home, rideOf(order))),
  };
}

export function trackingRecord(order: StoreOrder, call: Call): HTTrackOrderData {
  const { customerStatusCode: status } = stageOf(order);
  // An empty street or a missing city is dropped before joining, so no stray comma is left.
  const { streetAddress, city, lat, lng } = order.address;
  return {
    status,
    ...(status === "delivering" && { rider: riderOf(order, call) }),
    address: {
      description: [streetAddress, city?.name].filter(Boolean).join(call.language === "ar" ? "، " : ", "),
      location: { lat, lng },
    },
  };
}
