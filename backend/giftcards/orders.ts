/*
 * Sells gift cards, lists a customer's orders and tells what a redeemed card is worth. A purchase
 * starts as an order without cards; once its payment succeeds, the onPaid callback issues the
 * cards, enters them in the shared map of unused ones and sends them. Reading goes through
 * ordersOf, which lets time pass for the payments first. Redeeming needs only that map and not the
 * order, and takes the card out of it.
 */
import { randomInt } from "node:crypto";
import type { GiftCardBuyRequest, GiftCardOrder, GiftCardOrderItem } from "../../src/giftcards/GiftCardData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { type Account, accountOf } from "../accounts";
import { bookByCountry } from "../bookByCountry";
import { amountOf, fils, inShop, priceWords } from "../cart/money";
import { dateText } from "../clock";
import { customerOf } from "../customer";
import { badRequest, type Call, notFound, Refusal } from "../http";
import { sendToPhone } from "../messages";
import { cardsOf } from "../paymentCards";
import { letTimePass, type Payment, startPayment } from "../payments";
import { perVisitor } from "../visits";
import { bounds, designs, mostCards, pictureOf } from "./catalog";

const day = 24 * 60 * 60 * 1000;

interface IssuedCard {
  reference: string;
  code: string;
  pin: string;
}

interface Order {
  nr: string;
  /** In hundredths, of one card. */
  sum: number;
  quantity: number;
  themeCode: string;
  isForSelf: boolean;
  receiver: { name: string; email: string };
  purchasedAt: Date;
  country: Call["country"];
  /** None until they are paid for. */
  cards: IssuedCard[];
  /**
   * Missing on past orders, which have their cards from the start; statusOf and shown rely on that
   * to tell the two kinds apart.
   */
  payment?: Payment;
}

/**
 * randomInt leaves out its upper bound, so digits(4) draws from 0 to 9999, and the padding turns
 * 42 into "0042". A length above 14 would throw, as randomInt takes only ranges below 2 ** 48.
 */
const digits = (length: number) => String(randomInt(10 ** length)).padStart(length, "0");

/**
 * Only draws the numbers. A card can be redeemed once buy has entered it in unused, which doesn't
 * happen to the cards of past orders.
 */
const issue = (): IssuedCard => ({
  reference: `GCR${digits(9)}`,
  code: `ZARN-${digits(4)}-${digits(4)}`,
  pin: digits(4),
});

const friends = [
  { name: "Omar Said", email: "omar@mail.example" },
  { name: "Mona Ali", email: "mona@mail.example" },
  { name: "Yara Nasser", email: "yara@mail.example" },
];

/** Layla never forgets a birthday. */
function pastOrders(call: Call): Order[] {
  const { email = "", firstName, lastName } = customerOf(call);
  const { country } = call;
  if (email !== "layla@mail.example") return [];
  const themes = [...designs.keys()];
  // All but the cards follows from the index. Index 1 gives order GC70139683, bought 46 days ago:
  // three cards for Mona, with inShop(100) as the sum of each and the design at place 5, "eid-2".
  // The days grow with the index, so the newest comes first, as ordersOf needs it.
  return Array.from({ length: 14 }, (_, index) => {
    const isForSelf = index % 5 === 2;
    const friend = friends[index % friends.length] ?? { name: "", email: "" };
    const quantity = index % 4 === 1 ? 3 : 1;
    return {
      nr: `GC${70_140_000 - index * 317}`,
      sum: inShop([50, 100, 200][index % 3] ?? 50, country),
      quantity,
      themeCode: themes[(index * 5) % themes.length] ?? "",
      isForSelf,
      receiver: isForSelf ? { name: `${firstName} ${lastName}`, email } : friend,
      purchasedAt: new Date(Date.now() - (9 + index * 37) * day),
      country,
      cards: Array.from({ length: quantity }, issue),
    };
  });
}

/**
 * ordersOf hands out this very array and buy adds to it in place, so a copy made on the way would
 * lose new orders.
 */
const bookOf = bookByCountry(pastOrders);

/** Cards that nobody has used yet, by their codes. Whoever has a code may use it, also on another phone. */
const unused = new Map<string, Pick<Order, "sum" | "country"> & Pick<IssuedCard, "pin">>();

/** The customer's own, the newest first. */
export function ordersOf(call: Call): Order[] {
  const orders = bookOf(call);
  // Comes before the orders are handed out, so that status, cards and payer are read after the
  // payments have moved on.
  for (const { payment } of orders) if (payment) letTimePass(call, payment);
  return orders;
}

/**
 * Looks only among the customer's own orders, so the number of somebody else's order is simply not
 * found.
 */
export function findOrder(call: Call, nr: string): Order {
  const order = ordersOf(call).find((one) => one.nr === nr);
  if (!order) throw notFound();
  return order;
}

/**
 * The cards decide first, which makes past orders completed though they have no payment. An order
 * without cards is pending unless its payment was refused.
 */
const statusOf = ({ cards, payment }: Order): GiftCardOrder["order_status"] =>
  cards.length > 0 ? "completed" : payment?.state === "refused" ? "failed" : "pending";

function shareText({ sum, country, purchasedAt }: Order, { code, pin }: IssuedCard, call: Call): string {
  const value = priceWords(sum, country);
  // Must be reckoned like expiry_date in shown, or the text would name another day than the order
  // does.
  const until = dateText(purchasedAt.getTime() + 365 * day, { country, language: call.language });
  return call.language === "ar"
    ? `هديتك بطاقة زارن بقيمة ${value.ar}. الرمز ${code} والرقم السري ${pin}. أضفها إلى رصيدك في التطبيق قبل ${until}.`
    : `A zarn gift card worth ${value.en} for you. Code ${code}, PIN ${pin}. Add it to your credits in the app before ${until}.`;
}

export function shown(order: Order, call: Call): GiftCardOrder {
  const { nr, sum, quantity, purchasedAt, cards, payment, themeCode, receiver } = order;
  // Gives the id of the paying card once paid, the fixed "9001" for past orders, and false while a
  // payment is open or refused. As false matches no id, payment_details then stays undefined and
  // drops out of the JSON.
  const payerId = payment ? payment.state === "paid" && payment.cardId : "9001";
  const payer = cardsOf(call).find(({ id }) => id === payerId);
  const picture = { image_url: pictureOf(themeCode, call.language) };
  return {
    order_nr: nr,
    order_status: statusOf(order),
    purchased_on: purchasedAt.toISOString(),
    total_amount: amountOf(sum * quantity),
    quantity,
    payment_details: payer && { card_type: payer.ccType, card_masked: payer.ccMasked },
    theme_details: picture,
    giftcard_list: cards.map(
      (card): GiftCardOrderItem => ({
        reference_nr: card.reference,
        amount: amountOf(sum),
        expiry_date: new Date(purchasedAt.getTime() + 365 * day).toISOString(),
        receiver_email: receiver.email,
        receiver_name: receiver.name,
        share_details: shareText(order, card, call),
        theme_details: picture,
      }),
    ),
  };
}

/** What is addressed to the customer reaches their own phone. */
export function send(call: Call, order: Order, cards: readonly IssuedCard[]): void {
  // A card for somebody else ends here without a message or an error.
  if (order.receiver.email !== accountOf(call).customer.email) return;
  for (const card of cards) {
    sendToPhone(call, { title: "zarn", body: shareText(order, card, call), code: card.code });
  }
}

export function buy(call: Call, request: Partial<GiftCardBuyRequest>) {
  const { amount, quantity = 0, theme_code: themeCode = "", is_for_self: isForSelf = false } = request;
  const { receiver_name: name, receiver_email: email } = request;
  const sum = fils(Number(amount));
  const { min, max } = bounds(call);
  // The range is written as a negated "within" so that NaN is refused too: every comparison with
  // NaN is false, and sum < min || sum > max would let it pass. Number.isInteger also turns down a
  // quantity sent as a string.
  if (!(sum >= min && sum <= max) || !Number.isInteger(quantity) || quantity < 1 || quantity > mostCards) {
    throw badRequest("That isn't a value we sell.", "هذه القيمة غير متاحة.");
  }
  if (!designs.has(themeCode) || !name || !email) throw badRequest();
  const order: Order = {
    nr: `GC${randomInt(71_000_000, 99_000_000)}`,
    sum,
    quantity,
    themeCode,
    isForSelf,
    receiver: { name, email },
    purchasedAt: new Date(),
    country: call.country,
    cards: [],
  };
  order.payment = startPayment(call, {
    nr: order.nr,
    method: PaymentMethods.CC,
    amount: sum * quantity,
    isCvvRequired: true,
    // Runs with the order object from above, so the cards appear in the order already in the book.
    // Issuing waits until here so that no code can be redeemed before it is paid for. The entry in
    // unused holds the sum of one card, not of the whole order.
    onPaid: (payer) => {
      order.cards = Array.from({ length: quantity }, issue);
      for (const { code, pin } of order.cards) unused.set(code, { pin, sum, country: call.country });
      // The bank's page speaks no language of ours.
      send({ ...payer, language: call.language }, order, order.cards);
    },
  });
  // At the front, because the list is kept newest first.
  ordersOf(call).unshift(order);
  return { client_secret: order.payment.secret, order_id: order.nr };
}

/** Printed on cards that the shop gives away; each customer may use one. */
const present = "ZARN-2026-GIFT";
/**
 * Holds accounts, not a flag for the visitor, so a second account of the same visitor can still
 * use the present.
 */
const presentsOf = perVisitor(() => new Set<Account>());

/** What a card is worth, in hundredths. It is used up then. */
export function redeemCard(call: Call, typed: unknown, pin?: unknown): number {
  const account = accountOf(call);
  const code = String(typed ?? "")
    .trim()
    .toUpperCase();
  // On a second try this falls through to the lookup below, which never holds this code, since
  // issued ones end in four digits, and so ends in the refusal.
  if (code === present && !presentsOf(call).has(account)) {
    presentsOf(call).add(account);
    return inShop(50, call.country);
  }
  const card = unused.get(code);
  // Each country has its own money.
  if (card && card.country === call.country && (pin === undefined || card.pin === pin)) {
    // Taken out before the value is returned, so the same code is refused next time. A wrong PIN
    // or country doesn't get here and leaves the card usable.
    unused.delete(code);
    return card.sum;
  }
  throw new Refusal(400, {
    en: "We don't know this code, or it has been used.",
    ar: "هذا الرمز غير معروف أو سبق استخدامه.",
  });
}
