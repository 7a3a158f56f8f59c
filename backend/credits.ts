import { accountOf } from "./accounts";
import { bookByCountry } from "./bookByCountry";
import { inShop } from "./cart/money";
import { products } from "./catalog/products";
import type { Call } from "./http";
import type { Country, Words } from "./words";

/** What came into a wallet or left it. */
export interface Movement {
  /** In hundredths, negative where it was spent. */
  sum: number;
  type: Words;
  occurredAt: Date;
  /** What it was about. */
  item?: { title: Words; store: Words };
  description?: Words;
}

const day = 24 * 60 * 60 * 1000;
const daysAgo = (days: number) => new Date(Date.now() - days * day);

const kinds = {
  welcome: { en: "Welcome present", ar: "هدية الترحيب" },
  refund: { en: "Refund", ar: "استرداد" },
  cashback: { en: "Cashback", ar: "استرداد نقدي" },
  order: { en: "Paid with credits", ar: "دُفع من الرصيد" },
  giftCard: { en: "Gift card", ar: "بطاقة هدية" },
} satisfies Record<string, Words>;

const welcome = (country: Country, daysSince = 0): Movement => ({
  sum: inShop(20, country),
  type: kinds.welcome,
  occurredAt: daysAgo(daysSince),
  description: { en: "Good to have you here.", ar: "سعداء بانضمامك إلينا." },
});

const store: Words = { en: "Zarn", ar: "زارن" };
const goods = products.filter(({ shelf, price }) => shelf === "goods" && price.AE.price < 150).slice(0, 36);

/** Two years of a good customer: what comes back is spent again soon. */
function history(country: Country): Movement[] {
  const movements = goods.flatMap(({ name, price }, index): Movement[] => {
    const isRefund = index % 3 === 0;
    const whole = Math.round(price[country].price * 100);
    const sum = isRefund ? whole : Math.round(whole / 20);
    const time = 380 - index * 10.5;
    const item = { title: name, store };
    const back: Movement = isRefund
      ? {
          sum,
          type: kinds.refund,
          occurredAt: daysAgo(time),
          item,
          description: { en: "For what you sent back.", ar: "مقابل ما أعدته إلينا." },
        }
      : { sum, type: kinds.cashback, occurredAt: daysAgo(time), item };
    const spent: Movement = { sum: -sum, type: kinds.order, occurredAt: daysAgo(time - 4) };
    return index % 2 === 0 ? [back, spent] : [back, { ...spent, item }];
  });
  return [welcome(country, 400), ...movements].reverse();
}

/** Each country has its own money, and so each customer a wallet in each. */
const walletOf = bookByCountry((call): Movement[] =>
  accountOf(call).customer.email === "layla@mail.example" ? history(call.country) : [welcome(call.country)],
);

const books: ((call: Call) => void)[] = [];
let isBooking = false;

/**
 * Names the entries of a book for which time alone brings credits, such as the cashback of a meal once it is there.
 * `settle` gets each whenever somebody looks at a wallet, and has to remember what it has booked. A book that nobody has
 * asked for yet is left alone: it would begin too early.
 */
export function bookInTime<Entry>(
  bookOf: { begun: (call: Call) => readonly Entry[] | undefined },
  settle: (entry: Entry, call: Call) => void,
): void {
  books.push((call) => {
    for (const entry of bookOf.begun(call) ?? []) settle(entry, call);
  });
}

/** The newest movement comes first. */
export function movementsOf(call: Call): Movement[] {
  if (!isBooking) {
    isBooking = true;
    try {
      for (const book of books) book(call);
    } finally {
      isBooking = false;
    }
  }
  return walletOf(call);
}

/** In hundredths. */
export const creditsLeft = (call: Call): number =>
  movementsOf(call).reduce((total, { sum }) => total + sum, 0);

export const addCredits = (call: Call, movement: Omit<Movement, "occurredAt">): void =>
  void movementsOf(call).unshift({ ...movement, occurredAt: new Date() });

/** Credits for money that the customer gets back. */
export function giveBack(
  call: Call,
  sum: number,
  description?: Words,
  kind: "refund" | "cashback" = "refund",
): void {
  if (sum > 0) addCredits(call, { sum, type: kinds[kind], description });
}

export function spendCredits(call: Call, sum: number): void {
  if (sum > 0) addCredits(call, { sum: -sum, type: kinds.order });
}
