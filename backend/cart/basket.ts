import { type Account, currentAccount } from "../accounts";
import { chance } from "../catalog/chance";
import { priceNow } from "../catalog/find";
import { findOffered, isSizeLeft, leastOf, mostOf } from "../catalog/offers";
import { priceAt } from "../catalog/prices";
import type { Product } from "../catalog/products";
import { isFirstGeneration } from "../grocery/first/isFirstGeneration";
import { type Call, notFound, Refusal } from "../http";
import { perVisitor } from "../visits";
import type { Country, Words } from "../words";
import { fils, priceWords } from "./money";

export interface Line {
  /** The code of one seller's offer of one size. */
  offer: string;
  /** As this seller has it. */
  product: Product;
  quantity: number;
  /** The plan bought with it. */
  plan?: string;
  /** The customer uses the coupon that the product has of its own. */
  hasCoupon?: boolean;
  /** What the customer last saw it for, and where. */
  seen: { country: Country; price: number };
  /** When the shop last had a chance to change something about it. */
  since: number;
}

export interface Basket {
  lines: readonly Line[];
  saved: readonly Line[];
  coupon: string;
  /** The present that the customer chose. */
  gift: string;
  /** What happened to the cart while the customer was away. */
  news: readonly Words[];
}

const empty = (): Basket => ({ lines: [], saved: [], coupon: "", gift: "", news: [] });

const baskets = () => ({ guests: perVisitor(empty), customers: new WeakMap<Account, Basket>() });
const ofShop = baskets();
/** The grocer's first generation has a cart of the same kind, beside the shop's. */
const ofGrocer = baskets();

const without = (lines: readonly Line[], gone: readonly Line[]) =>
  lines.filter(({ offer }) => !gone.some((line) => line.offer === offer));

/** Guests have one, too, and what is in it goes to the customer who signs in. */
export function basketOf(call: Call): Basket {
  const { guests, customers } = isFirstGeneration(call) ? ofGrocer : ofShop;
  const account = currentAccount(call);
  const guest = guests(call);
  if (!account) return guest;
  const own = customers.get(account) ?? empty();
  customers.set(account, own);
  own.lines = [...guest.lines, ...without(own.lines, guest.lines)];
  own.saved = [...guest.saved, ...without(own.saved, guest.saved)];
  own.coupon = guest.coupon || own.coupon;
  own.gift = guest.gift || own.gift;
  Object.assign(guest, empty());
  return own;
}

/** The size that a line's offer is for, where there are several; the first goes without saying. */
export const sizeOf = (offer: string): string | undefined =>
  offer.includes("-") ? offer.slice(offer.indexOf("-") + 1).toUpperCase() : undefined;

function checkStock({ product, offer }: Line, quantity: number): void {
  const { en, ar } = product.name;
  const size = sizeOf(offer);
  const most = size && !isSizeLeft(product, size) ? 0 : mostOf(product);
  const least = Math.min(leastOf(product), most);
  if (most === 0) throw new Refusal(409, { en: `${en} is sold out.`, ar: `نفدت كمية ${ar}.` });
  if (quantity > most) {
    throw new Refusal(409, {
      en: `You can order up to ${most} of this product.`,
      ar: `يمكنك طلب ${most} كحد أقصى من هذا المنتج.`,
    });
  }
  if (quantity < least) {
    throw new Refusal(409, {
      en: `You can order ${least} or more of this product.`,
      ar: `يمكنك طلب ${least} على الأقل من هذا المنتج.`,
    });
  }
}

function lineOf(lines: readonly Line[], offer: string): Line {
  const line = lines.find((one) => one.offer === offer);
  if (!line) throw notFound();
  return line;
}

function newLine(offer: string, country: Country): Line {
  const product = findOffered(offer);
  const size = sizeOf(offer);
  if (!product || (size && !product.sizes.includes(size))) throw notFound();
  const seen = { country, price: priceNow(product, country) };
  return { offer, product, quantity: 0, seen, since: Date.now() };
}

/** Changes a line where it stands; a new one comes first. */
function put(basket: Basket, line: Line, quantity: number): void {
  checkStock(line, quantity);
  const changed = { ...line, quantity };
  basket.lines = basket.lines.includes(line)
    ? basket.lines.map((one) => (one === line ? changed : one))
    : [changed, ...basket.lines];
}

type Extras = Pick<Line, "plan" | "hasCoupon">;

export function add(
  basket: Basket,
  offer: string,
  quantity: number,
  country: Country,
  extras?: Extras,
): void {
  const known = basket.lines.find((one) => one.offer === offer) ?? newLine(offer, country);
  const line = extras ? { ...known, ...extras } : known;
  if (line !== known) basket.lines = basket.lines.map((one) => (one === known ? line : one));
  const least = Math.min(leastOf(line.product), mostOf(line.product));
  put(basket, line, Math.max(least, line.quantity + quantity));
}

export const setQuantity = (basket: Basket, offer: string, quantity: number): void =>
  put(basket, lineOf(basket.lines, offer), quantity);

export function setExtras(basket: Basket, offer: string, extras: Extras): void {
  const line = lineOf(basket.lines, offer);
  basket.lines = basket.lines.map((one) => (one === line ? { ...line, ...extras } : one));
}

/** Removing what is gone already is no failure. */
export function remove(basket: Basket, from: "lines" | "saved", offer: string): void {
  basket[from] = basket[from].filter((line) => line.offer !== offer);
}

/** Keeps an offer for later, whether or not it was in the cart, and says which product it is. */
export function save(basket: Basket, offer: string, country: Country): Product {
  const line = basket.lines.find((one) => one.offer === offer) ?? newLine(offer, country);
  remove(basket, "lines", offer);
  basket.saved = [{ ...line, quantity: line.quantity || 1 }, ...without(basket.saved, [line])];
  return line.product;
}

export function moveToCart(basket: Basket, offer: string, country: Country): void {
  const { quantity, product, plan, hasCoupon } = lineOf(basket.saved, offer);
  const inCart = basket.lines.find((line) => line.offer === offer)?.quantity ?? 0;
  add(basket, offer, Math.max(1, Math.min(quantity, mostOf(product) - inCart)), country, { plan, hasCoupon });
  remove(basket, "saved", offer);
}

const pause = 3 * 60_000;
const discounts = [0.05, 0.1, 0.15, 0.2, 0.25];

/** Other customers buy, and prices move: now and then, in the whole shop. */
function letTimePass(line: Line, now: number): Line {
  if (now - line.since < pause) return line;
  const { product } = line;
  const dice = chance(`${product.sku}:${now}`);
  if (dice < 0.05) product.stock = 0;
  else if (dice < 0.3) {
    const discount = discounts[Math.floor(chance(`${now}:${product.sku}`) * discounts.length)] ?? 0;
    const kind = product.shelf === "goods" ? "rate" : "foodRate";
    product.price = priceAt(product.price.AE.price, discount, kind);
  }
  return { ...line, since: now };
}

/** Brings the cart up to date with the shop, and says what that changed. */
export function refresh(basket: Basket, country: Country, now = Date.now()): void {
  const news: Words[] = [];
  const lines = basket.lines.map((old): Line => {
    const line = letTimePass(old, now);
    const { product, seen } = line;
    const { en, ar } = product.name;
    const price = priceNow(product, country);
    const quantity = Math.min(line.quantity, mostOf(product));
    if (quantity === 0) {
      news.push({
        en: `${en} is sold out. We saved it for later.`,
        ar: `نفدت كمية ${ar}، فحفظناه لوقت لاحق.`,
      });
    } else if (quantity < line.quantity) {
      news.push({ en: `Only ${quantity} left of ${en}.`, ar: `بقي ${quantity} فقط من ${ar}.` });
    }
    if (quantity > 0 && seen.country === country && seen.price !== price) {
      const is = priceWords(fils(price), country);
      const was = priceWords(fils(seen.price), country);
      news.push({
        en: `${en} now costs ${is.en} instead of ${was.en}.`,
        ar: `أصبح سعر ${ar} الآن ${is.ar} بدلًا من ${was.ar}`,
      });
    }
    return { ...line, quantity, seen: { country, price } };
  });
  const gone = lines.filter(({ quantity }) => quantity === 0).map((line) => ({ ...line, quantity: 1 }));
  basket.lines = lines.filter(({ quantity }) => quantity > 0);
  basket.saved = [...gone, ...without(basket.saved, gone)];
  basket.news = [...basket.news, ...news];
}
