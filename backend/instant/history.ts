/*
 * Makes up a list of earlier orders for a customer who joined at least 30 days ago and has an
 * address. pastOrdersOf builds 24 orders from the groceries in stock, and the first six also get a
 * fate: missing products, returns, a review or an early end. Fates and ages are matched to orders
 * by position, so their order is part of the meaning. Orders are built anew on each call, with
 * times counted back from now.
 */
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { selectedAddress } from "../addresses/book";
import { worth } from "../cart/money";
import { chance } from "../catalog/chance";
import { type Product, products } from "../catalog/products";
import { customerOf } from "../customer";
import type { Call } from "../http";
import { cardsOf } from "../paymentCards";
import { emptyBasket, itemCodeOf } from "./basket";
import { isChosen } from "./choices";
import type { InstantOrder } from "./orders";

const minute = 60_000;
const day = 24 * 60 * minute;

/**
 * Worked out once, when the module loads. Goods that need a choice are left out because the lines
 * below have no modifiers. The filter makes a new array, so sorting it leaves the catalog's order
 * alone.
 */
const goods = products
  .filter((product) => product.shelf === "groceries" && product.stock > 3 && !isChosen(product))
  .sort((one, other) => one.rank - other.rank);
const steak = products.find(({ name }) => name.en === "Beef Ribeye Steak");

/** What became of the last orders; all earlier ones came as they should. */
const fates: readonly ((order: InstantOrder) => Partial<InstantOrder>)[] = [
  // Just ordered, and on its way.
  () => ({}),
  // Nobody has asked yet how it was.
  () => ({}),
  ({ basket }) => ({
    missing: basket.lines.slice(-2).map(({ itemCode }) => itemCode),
    review: { rating: 3, tags: ["missing"], comment: "" },
  }),
  ({ nr, placedAt, basket }) => ({
    review: { rating: 5, tags: ["fast"], comment: "" },
    returns: basket.lines.slice(0, 2).map(({ itemCode }, index) => ({
      nr: `R${nr.slice(1)}${index + 1}`,
      itemCode,
      reason: index === 0 ? "broken" : "wrong",
      filedAt: placedAt + 2 * 60 * minute,
    })),
  }),
  ({ placedAt }) => ({ end: { status: "cancelled", at: placedAt + minute } }),
  ({ placedAt }) => ({ end: { status: "undelivered", at: placedAt + 25 * minute } }),
];

/**
 * Orders beyond the six fates get nothing added to them.
 */
const orderCount = 24;
/**
 * One age for each fate, in the same order. Later orders follow a formula, 18 days for index 6 and
 * 86 for index 23, which keeps the newest first.
 */
const ages = [10_000, 2 * 60 * minute, 3 * day, 6 * day, 9 * day, 13 * day];

/** Two to eight different ones; those whose fate has a page of its own have enough to tell of. */
function productsOf(index: number): Product[] {
  const least = index < fates.length ? 4 : 2;
  const count = least + Math.floor(chance(`instant-order:${index}`) * 5);
  // Strides of 7 and 11 spread the choice over the goods: order 1 starts at 7, then 18, then 29.
  // The remainder may lead back to the same product, so the Set removes repeats and an order can
  // end up shorter than count.
  const chosen = Array.from({ length: count }, (_, place) => goods[(index * 7 + place * 11) % goods.length]);
  return [...new Set(chosen)].filter((product) => product !== undefined);
}

/** The orders of a customer of old, the newest first. */
export function pastOrdersOf(call: Call): InstantOrder[] {
  const { id, joinDate = "" } = customerOf(call);
  const address = selectedAddress(call, "zarninstant");
  const isNew = Date.now() - Date.parse(joinDate) < 30 * day;
  // An order can't do without an address, so a customer who has none selected has no past either.
  if (isNew || !address) return [];
  const [card] = cardsOf(call);
  return Array.from({ length: orderCount }, (_, index) => {
    // Orders 0, 3, 6 and so on are paid in cash, the others by card, if the customer has one.
    const isByCard = index % 3 > 0 && card !== undefined;
    const lines = productsOf(index).map((product, place) => ({
      product,
      modifiers: [],
      itemCode: itemCodeOf(product, []),
      qty: place === 0 ? 2 : 1,
    }));
    const modifiers = ["thick", "pepper"];
    // The fourth order alone has a customized line and credits. The steak comes last, and that
    // order's returns take the first two lines, so it isn't among them.
    const withSteak = index === 3 && steak;
    const credits = index === 3 ? worth(10, call) : 0;
    const order: InstantOrder = {
      nr: `Q${String(10_000_000 + Math.floor(chance(`${id}:${call.country}:${index}`) * 89_999_999))}`,
      basket: {
        ...emptyBasket(),
        isMembers: false,
        lines: withSteak
          ? [...lines, { product: steak, modifiers, itemCode: itemCodeOf(steak, modifiers), qty: 1 }]
          : lines,
        gifts: index === 2 ? lines.slice(0, 1).map(({ product }) => product.sku) : [],
        payment: {
          paymentMethodCode: isByCard ? PaymentMethods.CC : PaymentMethods.COD,
          paymentToken: isByCard ? String(card.id) : "",
          creditCardMask: isByCard ? card.ccMasked : "",
          walletAmount: credits / 100,
        },
      },
      address,
      placedAt: Date.now() - (ages[index] ?? (index * 4 - 6) * day),
      credits,
      isOfOld: true,
    };
    // The order has to be complete first, as a fate reads its number, time and basket. Spread
    // last, the fate's fields win.
    return { ...order, ...fates[index]?.(order) };
  });
}
