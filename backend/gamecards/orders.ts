/*
 * Keeps each customer's game card orders and takes them from purchase to delivery. `buy` checks
 * the request, starts a payment and puts the order in the book; once the payment succeeds, its
 * callback fills in the vouchers and sends them. No status is stored: `statusOf` derives it from
 * the vouchers, the payment and the brand's habit each time an order is shown. Reads go through
 * `allOf`, which lets payments move on first, so that the status isn't stale.
 */
import { randomInt } from "node:crypto";
import type { GameCardOrderStatus, GameCardPurchaseResult } from "../../src/gamecards/GameCardData";
import type { GameCardOrder, GameCardPurchase } from "../../src/gamecards/wire";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { bookByCountry } from "../bookByCountry";
import { amountOf, sumWords } from "../cart/money";
import { customerOf } from "../customer";
import { badRequest, type Call, notFound } from "../http";
import { headOf, issueInvoice } from "../invoices";
import { sendToPhone } from "../messages";
import { letTimePass, type Payment, startPayment } from "../payments";
import type { Country } from "../words";
import { mostCards, nameOf, pictureOf, priceOf, type SoldCard, soldCards, termsOf } from "./catalog";

const day = 24 * 60 * 60 * 1000;

/**
 * `shown` renames both: `code` travels as `serialCode` and `serial` as `serialNumber`.
 */
interface Voucher {
  code: string;
  serial: string;
}

interface Order {
  nr: string;
  card: SoldCard;
  quantity: number;
  /** In hundredths, of all cards. */
  total: number;
  /**
   * Where it was bought. The invoice words its sum by this, not by the country of whoever asks for
   * it.
   */
  country: Country;
  placedAt: Date;
  /** None until they are paid for and delivered. */
  vouchers: Voucher[];
  /** Absent where it was paid long ago. */
  payment?: Payment;
}

/**
 * Leaves out I, O, 0 and 1, which are easily mistaken for each other.
 */
const letters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
const group = () => Array.from({ length: 4 }, () => letters[randomInt(letters.length)]).join("");

/**
 * Four groups of four make the code. The serial number is text, because its leading zeros count:
 * 4205 becomes 00000004205.
 */
const issue = (): Voucher => ({
  code: [group(), group(), group(), group()].join("-"),
  serial: String(randomInt(10 ** 11)).padStart(11, "0"),
});

/** Layla has bought cards before, two of which never came. */
function pastOrders(call: Call): Order[] {
  const { country } = call;
  if (customerOf(call).email !== "layla@mail.example") return [];
  // Newest first, as `buy` also keeps the book. `days` counts back from now, so these orders never
  // age.
  const bought: [code: string, quantity: number, days: number][] = [
    ["duskwing-us-25", 1, 1],
    ["kartopia-ae-100", 2, 12],
    ["runeford-us-10", 1, 40],
    ["pixoryn-ae-200", 1, 75],
    ["blockwick-us-10", 3, 160],
  ];
  // A card that is no longer sold drops out, while the others keep their numbers, as these hang on
  // the index: 50210000, 50209583 and so on down. All stay below 51000000, where the numbers from
  // `buy` begin.
  return bought.flatMap(([code, quantity, days], index) => {
    const card = soldCards.get(code);
    if (!card) return [];
    return {
      nr: `GM${50_210_000 - index * 417}`,
      card,
      quantity,
      total: priceOf(card, country) * quantity,
      country,
      placedAt: new Date(Date.now() - days * day),
      vouchers: card.brand.habit ? [] : Array.from({ length: quantity }, issue),
    };
  });
}

/**
 * `buy` adds to the list that this returns, so later calls have to get that same list.
 */
const bookOf = bookByCountry(pastOrders);

function allOf(call: Call): Order[] {
  const orders = bookOf(call);
  for (const { payment } of orders) if (payment) letTimePass(call, payment);
  return orders;
}

/** The customer's own, the newest first, without those that nobody has tried to pay. */
export const ordersOf = (call: Call): Order[] =>
  allOf(call).filter(({ payment }) => !payment || payment.cardId !== undefined);

/**
 * Searches the caller's own book only, so somebody else's number is not found, like a missing one.
 * Unpaid orders are included, since the app asks for their status while it waits.
 */
export function findOrder(call: Call, nr: unknown): Order {
  const order = allOf(call).find((one) => one.nr === nr);
  if (!order) throw notFound();
  return order;
}

/**
 * The order of the checks matters. Vouchers settle it first, as past orders have no payment to
 * look at. What reaches the last line is paid, or from the past, and still has no codes: a brand
 * whose habit is `fails` gives `FAILED`, others stay pending.
 */
function statusOf({ card, payment, vouchers }: Order): GameCardOrderStatus {
  if (vouchers.length > 0) return "SUCCESS";
  if (payment?.state === "refused") return "FAILED";
  if (payment && payment.state !== "paid") return "PAYMENT_PENDING";
  return card.brand.habit === "fails" ? "FAILED" : "PURCHASE_PENDING";
}

/**
 * The path has to match the prefix of the routes in `index.ts`, where the invoice link is
 * answered.
 */
const service = "https://api-app.zarn.example/_svc/mp-gamecards-api";

export function shown(order: Order, { language }: Call): GameCardOrder {
  const { nr, card, quantity, total, placedAt, vouchers } = order;
  const { code: brandCode } = card.brand;
  return {
    orderNr: nr,
    status: statusOf(order),
    name: nameOf(card, language),
    imageUrl: pictureOf(card),
    quantity,
    total: amountOf(total),
    createdAt: placedAt.toISOString(),
    ...(vouchers.length > 0 && { invoiceUrl: `${service}/order/invoice/${nr}` }),
    cards: vouchers.map(({ code, serial }) => ({
      serialCode: code,
      serialNumber: serial,
      tnc: termsOf(card)[language],
      redeemNowUrl: `https://${brandCode}.example/redeem?code=`,
    })),
  };
}

/** The codes go by mail too, which is how they reach other devices. */
export function send(call: Call, { vouchers, card }: Order): void {
  const name = nameOf(card, call.language);
  for (const { code } of vouchers) sendToPhone(call, { title: "zarn", body: `${name}: ${code}`, code });
}

export function buy(call: Call, request: Partial<GameCardPurchase>): GameCardPurchaseResult {
  const { cardCode = "", quantity = 0 } = request;
  const card = soldCards.get(cardCode);
  const most = card?.brand.mostAllowed ?? mostCards;
  // The body comes unchecked from outside, so its types prove nothing: `isInteger` also turns away
  // "2", 2.5 and null.
  if (!card || !Number.isInteger(quantity) || quantity < 1 || quantity > most) {
    throw badRequest("We don't sell that.", "هذا غير متاح لدينا.");
  }
  const total = priceOf(card, call.country) * quantity;
  const order: Order = {
    nr: `GM${randomInt(51_000_000, 99_000_000)}`,
    card,
    quantity,
    total,
    country: call.country,
    placedAt: new Date(),
    vouchers: [],
  };
  order.payment = startPayment(call, {
    nr: order.nr,
    method: PaymentMethods.CC,
    amount: total,
    isCvvRequired: true,
    // Runs when the payment succeeds. A brand with a habit gets no vouchers, which `statusOf` then
    // explains. The vouchers must be set before `send`, which reads them from the order, and the
    // messages go out on the payer's call, not on the one that ordered.
    onPaid: (payer) => {
      if (card.brand.habit) return;
      order.vouchers = Array.from({ length: quantity }, issue);
      send(payer, order);
    },
  });
  // Comes after the payment has started, so an order whose payment can't start never enters the
  // book. At the front, it keeps the newest first.
  allOf(call).unshift(order);
  return { clientSecret: order.payment.secret, orderNr: order.nr };
}

/** A page that whoever has its address can read. */
export function invoiceLink(order: Order): string {
  // Written in English whatever the customer's language, from what the order recorded when it was
  // placed.
  const { nr, card, quantity, total, country, placedAt } = order;
  const token = issueInvoice([
    headOf(nr, placedAt.getTime(), country),
    [`${quantity} x ${nameOf(card, "en")}`],
    ["Total, with VAT", sumWords(total, country).en],
  ]);
  return `https://www.zarn.example/game-card-invoice/${token}`;
}
