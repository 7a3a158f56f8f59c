import { type Account, currentAccount } from "../accounts";
import { type Call, Refusal } from "../http";
import type { Orderable } from "../membership/members";
import { perVisitor } from "../visits";
import type { Words } from "../words";
import { type Goods, isSame, mostOf } from "./goods";

export interface Line extends Goods {
  qty: number;
  since: number;
}

export interface Payment {
  paymentMethodCode?: string;
  creditCardMask?: string;
  paymentToken?: string;
  useCredits?: boolean;
  /** What they have paid of an order, in hundredths. */
  creditsUsed?: number;
}

export interface GroceryBasket extends Orderable {
  lines: readonly Line[];
  coupon: string;
  slotCode: string;
  isAuto: boolean;
  payment: Payment;
  /** What happened to it while the customer was away. */
  news: readonly Words[];
  /** What it takes from credits as the customer has last seen it, in hundredths. */
  seenCredits?: number;
}

const empty = (): GroceryBasket => ({
  lines: [],
  coupon: "",
  slotCode: "",
  isAuto: false,
  payment: {},
  news: [],
});

const guests = perVisitor(empty);
const customers = new WeakMap<Account, GroceryBasket>();

/** Guests have one, too, and what they have chosen goes to the customer who signs in. */
export function groceryBasketOf(call: Call): GroceryBasket {
  const account = currentAccount(call);
  const guest = guests(call);
  if (!account) return guest;
  const own = customers.get(account) ?? empty();
  customers.set(account, own);
  own.lines = [...guest.lines, ...own.lines.filter((line) => !guest.lines.some((one) => isSame(one, line)))];
  own.coupon = guest.coupon || own.coupon;
  Object.assign(guest, empty());
  return own;
}

export const quantityOf = ({ lines }: GroceryBasket, goods: Goods): number =>
  lines.find((line) => isSame(line, goods))?.qty ?? 0;

/** A new line comes last; none of it takes it out. */
export function setQuantity(basket: GroceryBasket, goods: Goods, qty: number): void {
  const { en, ar } = goods.product.name;
  const most = mostOf(goods);
  if (qty > 0 && most === 0) throw new Refusal(409, { en: `${en} is sold out.`, ar: `نفدت كمية ${ar}.` });
  if (qty > most) {
    throw new Refusal(409, {
      en: `You can order up to ${most} of this product.`,
      ar: `يمكنك طلب ${most} كحد أقصى من هذا المنتج.`,
    });
  }
  const known = basket.lines.find((line) => isSame(line, goods));
  const line = { since: Date.now(), ...known, ...goods, qty };
  basket.lines = known
    ? basket.lines.flatMap((one) => (one !== known ? [one] : qty > 0 ? [line] : []))
    : [...basket.lines, ...(qty > 0 ? [line] : [])];
}

/** The next cart names what others were quicker to take. */
export function tellSoldOut(basket: GroceryBasket, lines: readonly Line[]): void {
  const words = ({ product: { name } }: Line): Words => ({
    en: `${name.en} sold out while it was in your cart.`,
    ar: `نفدت كمية ${name.ar} وهو في عربتك.`,
  });
  basket.news = [...basket.news, ...lines.map(words)];
}

const patience = 3 * 60_000;

/** The last few of a product don't wait for a customer who takes long. */
export function refresh(basket: GroceryBasket, now = Date.now()): void {
  const isGone = ({ product, since }: Line) => product.stock < 5 && now - since > patience;
  tellSoldOut(basket, basket.lines.filter(isGone));
  basket.lines = basket.lines.filter((line) => !isGone(line));
}
