import { type Account, currentAccount } from "../accounts";
import type { Product } from "../catalog/products";
import type { Call } from "../http";
import type { Orderable } from "../membership/members";
import { perVisitor } from "../visits";
import type { Country, Words } from "../words";
import { bundles, type InstantBundle } from "./bundles";

export interface Line {
  /** One for each way in which a product was chosen. */
  itemCode: string;
  product: Product;
  modifiers: readonly string[];
  qty: number;
}

export interface Payment {
  paymentMethodCode: string;
  paymentToken: string;
  creditCardMask: string;
  /** In the country's money. */
  walletAmount: number;
}

export interface InstantBasket extends Orderable {
  lines: readonly Line[];
  coupon: string;
  /** In the money of the country where it was chosen. */
  tip: { amount: number; isSaved: boolean; country?: Country };
  /** Codes of what the rider is asked for. */
  preferences: readonly string[];
  driverNotes: string;
  payment: Payment;
  /** SKUs of what is wrapped. */
  gifts: readonly string[];
}

const noPayment: Payment = { paymentMethodCode: "", paymentToken: "", creditCardMask: "", walletAmount: 0 };

const noTip: InstantBasket["tip"] = { amount: 0, isSaved: false };

export const emptyBasket = (): InstantBasket => ({
  lines: [],
  coupon: "",
  tip: noTip,
  preferences: [],
  driverNotes: "",
  payment: noPayment,
  gifts: [],
});

/** What the rider gets. A tip of another country's money is none. */
export const tipIn = ({ tip }: InstantBasket, { country }: Call): InstantBasket["tip"] =>
  tip.country === country ? tip : noTip;

/** Begins anew. Only a tip that the customer wants to give each time stays. */
export function clear(basket: InstantBasket): void {
  const { tip } = basket;
  Object.assign(basket, emptyBasket(), tip.isSaved && { tip });
}

const guests = perVisitor(emptyBasket);
const customers = new WeakMap<Account, InstantBasket>();

/** Guests have one, too, and what they have chosen goes to the customer who signs in. */
export function instantBasketOf(call: Call): InstantBasket {
  const account = currentAccount(call);
  const guest = guests(call);
  if (!account) return guest;
  const own = customers.get(account) ?? emptyBasket();
  customers.set(account, own);
  const isNew = ({ itemCode }: Line) => !guest.lines.some((line) => line.itemCode === itemCode);
  own.lines = [...guest.lines, ...own.lines.filter(isNew)];
  own.coupon = guest.coupon || own.coupon;
  if (guest.tip.amount > 0) own.tip = guest.tip;
  if (guest.preferences.length > 0) own.preferences = guest.preferences;
  own.driverNotes = guest.driverNotes || own.driverNotes;
  Object.assign(guest, emptyBasket());
  return own;
}

export const itemCodeOf = ({ sku }: Product, modifiers: readonly string[]): string =>
  [sku, ...[...modifiers].sort()].join("-");

export const mostOf = ({ stock }: Product): number => Math.min(stock, 12);

/** Of a product, over all its lines or without one of them. */
export const quantityOf = ({ lines }: InstantBasket, { sku }: Product, except = ""): number =>
  lines.reduce(
    (sum, { product, itemCode, qty }) => sum + (product.sku === sku && itemCode !== except ? qty : 0),
    0,
  );

const tooMany = (name: Words, most: number): Words =>
  most === 0
    ? { en: `${name.en} has just sold out.`, ar: `نفدت كمية ${name.ar} للتو.` }
    : {
        en: `We only have ${most} of ${name.en}. They are in your cart.`,
        ar: `لدينا ${most} فقط من ${name.ar}، وهي في عربتك.`,
      };

/** A new line comes last; none of it takes it out. Of what is short there is as much as the shop has, and word of it. */
export function setLine(basket: InstantBasket, line: Omit<Line, "itemCode">): Words | undefined {
  const { product, modifiers } = line;
  const itemCode = itemCodeOf(product, modifiers);
  const most = mostOf(product) - quantityOf(basket, product, itemCode);
  const qty = Math.max(0, Math.min(line.qty, most));
  const next: Line = { itemCode, product, modifiers, qty };
  const isKnown = basket.lines.some((one) => one.itemCode === itemCode);
  const lines = isKnown
    ? basket.lines.map((one) => (one.itemCode === itemCode ? next : one))
    : [...basket.lines, next];
  basket.lines = lines.filter((one) => one.qty > 0);
  return line.qty > most ? tooMany(product.name, mostOf(product)) : undefined;
}

export const bundleQuantity = (basket: InstantBasket, { products }: InstantBundle): number =>
  products.length > 0 ? Math.min(...products.map((product) => quantityOf(basket, product))) : 0;

export const bundlesIn = (basket: InstantBasket) =>
  bundles.flatMap((bundle) => {
    const qty = bundleQuantity(basket, bundle);
    return qty > 0 ? [{ bundle, qty }] : [];
  });
