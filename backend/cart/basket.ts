import { chance } from "../catalog/chance";
import { priceNow } from "../catalog/find";
import { findOffered, mostOf } from "../catalog/offers";
import { priceAt } from "../catalog/prices";
import type { Product } from "../catalog/products";
import { notFound, Refusal } from "../http";
import { perVisitor } from "../visits";
import type { Country, Words } from "../words";
import { fils, priceWords } from "./money";

export interface Line {
  /** The code of one size's offer. */
  offer: string;
  product: Product;
  quantity: number;
  /** What the customer last saw it for, and where. */
  seen: { country: Country; price: number };
  /** When the shop last had a chance to change something about it. */
  since: number;
}

export interface Basket {
  lines: readonly Line[];
  saved: readonly Line[];
  coupon: string;
  /** What happened to the cart while the customer was away. */
  news: readonly Words[];
}

/** The size that a line's offer is for, where there are several; the first goes without saying. */
export const sizeOf = (offer: string): string | undefined =>
  offer.includes("-") ? offer.slice(offer.indexOf("-") + 1).toUpperCase() : undefined;

/** Every visitor has one, signed in or not, and keeps it when signing in. */
export const basketOf = perVisitor((): Basket => ({ lines: [], saved: [], coupon: "", news: [] }));

function checkStock(product: Product, quantity: number): void {
  const most = mostOf(product);
  const { en, ar } = product.name;
  if (most === 0) throw new Refusal(409, { en: `${en} is sold out.`, ar: `نفدت كمية ${ar}.` });
  if (quantity > most) {
    throw new Refusal(409, {
      en: `You can order up to ${most} of this product.`,
      ar: `يمكنك طلب ${most} كحد أقصى من هذا المنتج.`,
    });
  }
}

const without = (lines: readonly Line[], offer: string) => lines.filter((line) => line.offer !== offer);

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
  checkStock(line.product, quantity);
  const changed = { ...line, quantity };
  basket.lines = basket.lines.includes(line)
    ? basket.lines.map((one) => (one === line ? changed : one))
    : [changed, ...basket.lines];
}

export function add(basket: Basket, offer: string, quantity: number, country: Country): void {
  const line = basket.lines.find((one) => one.offer === offer) ?? newLine(offer, country);
  put(basket, line, line.quantity + quantity);
}

export const setQuantity = (basket: Basket, offer: string, quantity: number): void =>
  put(basket, lineOf(basket.lines, offer), quantity);

/** Removing what is gone already is no failure. */
export function remove(basket: Basket, from: "lines" | "saved", offer: string): void {
  basket[from] = without(basket[from], offer);
}

export function save(basket: Basket, offer: string, country: Country): void {
  const line = basket.lines.find((one) => one.offer === offer) ?? newLine(offer, country);
  remove(basket, "lines", offer);
  basket.saved = [{ ...line, quantity: line.quantity || 1 }, ...without(basket.saved, offer)];
}

export function moveToCart(basket: Basket, offer: string, country: Country): void {
  const { quantity, product } = lineOf(basket.saved, offer);
  const inCart = basket.lines.find((line) => line.offer === offer)?.quantity ?? 0;
  add(basket, offer, Math.max(1, Math.min(quantity, mostOf(product) - inCart)), country);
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
    product.price = priceAt(
      product.price.AE.price,
      discount,
      product.shelf === "goods" ? "rate" : "foodRate",
    );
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
      const [is, was] = [price, seen.price].map((amount) => priceWords(fils(amount), country));
      news.push({
        en: `${en} now costs ${is?.en} instead of ${was?.en}.`,
        ar: `أصبح سعر ${ar} الآن ${is?.ar} بدلًا من ${was?.ar}.`,
      });
    }
    return { ...line, quantity, seen: { country, price } };
  });
  const gone = lines.filter(({ quantity }) => quantity === 0).map((line) => ({ ...line, quantity: 1 }));
  basket.lines = lines.filter(({ quantity }) => quantity > 0);
  basket.saved = [...gone, ...basket.saved.filter(({ offer }) => !gone.some((line) => line.offer === offer))];
  basket.news = [...basket.news, ...news];
}
