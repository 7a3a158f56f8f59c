/*
 * Keeps what each customer is about to order and reckons what it costs. A customer has at most one
 * basket for a store in a country, and their list is ordered by last use. Changes write only
 * quantities and choices; sums, warnings and addresses are worked out afresh on each request, so
 * they follow the store and the membership as they are now. `sumsOf` is the one place where money
 * is added up, in hundredths, and the records turn its results into amounts for display.
 */
import { randomUUID } from "node:crypto";
import type { HTBasketData, HTPrices } from "../../marketplaces/hastio/basket/HTBasketData";
import { type Account, accountOf } from "../accounts";
import { listOf, selectedAddress } from "../addresses/book";
import { apply } from "../cart/coupons";
import { amountOf, fils, priceWords, worth } from "../cart/money";
import type { Product } from "../catalog/products";
import { countries } from "../countries";
import { type Call, Refusal } from "../http";
import { isForMember, isMember, type Orderable } from "../membership/members";
import { speakTo } from "../pages/pieces";
import { findGood, goodOf } from "./goods";
import type { Store } from "./stores";

export interface Line {
  product: Product;
  qty: number;
}

export interface Payment {
  paymentToken: string;
  creditCardMask: string;
  /** Credits, in hundredths. */
  wallet: number;
}

/** What a customer is about to order from one store. */
export interface StoreBasket extends Orderable {
  code: string;
  store: Store;
  country: Call["country"];
  /**
   * `setQuantity` puts a new array here rather than altering the old one, so whoever took the
   * array earlier still sees it unchanged.
   */
  lines: readonly Line[];
  coupon: string;
  /** In hundredths. */
  tip: number;
  payment: Payment;
  /** Where it goes; nothing for the selected address. */
  addressCode?: string;
}

/**
 * Kept in memory by the account object, with the baskets of all countries in one list. The weak
 * keys let the baskets go once the account itself is gone.
 */
const baskets = new WeakMap<Account, StoreBasket[]>();

/** The signed-in customer's in this country, the one that was touched last first. */
export function basketsOf(call: Call): StoreBasket[] {
  const account = accountOf(call);
  const all = baskets.get(account) ?? [];
  baskets.set(account, all);
  // This is a filtered copy, so adding to it would store nothing. The stored list is made sure of
  // just above, because `openBasket` relies on it: its `?.unshift` would silently do nothing
  // without one.
  return all.filter(({ country }) => country === call.country);
}

/**
 * Stores are compared as objects, not by code, so the store has to be the same object that the
 * basket was opened with.
 */
export const basketIn = (call: Call, store: Store): StoreBasket | undefined =>
  basketsOf(call).find((basket) => basket.store === store);

/** That which the customer is at now. */
export function findBasket(call: Call, code: unknown): StoreBasket {
  const basket = basketsOf(call).find((one) => one.code === code);
  if (basket) {
    // Taken out and put back in front, which keeps the list ordered by last use without holding
    // the basket twice. `closeBasket` stores a new array, so the list must be fetched again after
    // it.
    closeBasket(call, basket);
    baskets.get(accountOf(call))?.unshift(basket);
    return basket;
  }
  throw new Refusal(410, {
    en: "This basket isn't there any more.",
    ar: "لم تعد هذه السلة موجودة.",
  });
}

/** There is one for each store: asked once more, it is the same. */
export function openBasket(call: Call, store: Store): StoreBasket {
  const known = basketIn(call, store);
  if (known) return known;
  const basket: StoreBasket = {
    code: randomUUID(),
    store,
    country: call.country,
    lines: [],
    coupon: "",
    tip: 0,
    payment: { paymentToken: "", creditCardMask: "", wallet: 0 },
  };
  baskets.get(accountOf(call))?.unshift(basket);
  return basket;
}

export function closeBasket(call: Call, basket: StoreBasket): void {
  const account = accountOf(call);
  baskets.set(
    account,
    (baskets.get(account) ?? []).filter((one) => one !== basket),
  );
}

const soldOut = () =>
  new Refusal(404, { en: "The store has no more of this.", ar: "نفد هذا المنتج من المتجر." });

export function setQuantity(call: Call, basket: StoreBasket, productCode: unknown, qty: unknown): void {
  const { store, lines } = basket;
  const product = findGood(store, productCode);
  if (!product) throw soldOut();
  // Text such as "2" is accepted. A missing quantity becomes NaN and is refused below as no
  // integer.
  const wanted = Number(qty);
  // Without a known maximum the limit is 0, so nothing can be added, though a quantity of 0 still
  // passes.
  const { maxQty = 0, name } = goodOf(product, call);
  if (!Number.isInteger(wanted) || wanted < 0) throw new Refusal(400, { en: "How many?", ar: "كم العدد؟" });
  if (wanted > maxQty) {
    throw new Refusal(409, {
      en: `You can order ${maxQty} of ${name} at most.`,
      ar: `يمكنك طلب ${maxQty} كحد أقصى من ${name}.`,
    });
  }
  const isHeld = lines.some((line) => line.product === product);
  // A held product keeps its place in the basket; a new one goes to the end. A quantity of 0 is
  // written like any other and then dropped by the filter, which is how a product is removed.
  const next = isHeld
    ? lines.map((line) => (line.product === product ? { product, qty: wanted } : line))
    : [...lines, { product, qty: wanted }];
  basket.lines = next.filter(({ qty }) => qty > 0);
}

/** Has a basket hold what the store still has of an earlier order, at most as many as it sells at once. */
export function fillAgain(call: Call, store: Store, lines: readonly Line[]): StoreBasket {
  const there = lines.filter(({ product }) => findGood(store, product.sku));
  // Checked before a basket is opened, so a failed attempt leaves no empty one behind.
  if (there.length === 0) throw soldOut();
  const basket = openBasket(call, store);
  for (const { product, qty } of there) {
    const held = basket.lines.find((line) => line.product === product)?.qty ?? 0;
    // The earlier quantity is cut to today's maximum and isn't added to what is held. With 5
    // ordered, a maximum of 3 and 2 held, the basket goes to 3; with 2 ordered and 4 held, it
    // stays at 4.
    const wanted = Math.min(qty, goodOf(product, call).maxQty ?? qty);
    if (wanted > held) setQuantity(call, basket, product.sku, wanted);
  }
  return basket;
}

/** In hundredths. */
export const deliveryFeeIn = (call: Pick<Call, "country">): number => worth(7, call);

/** In hundredths. */
export const minOrderIn = (store: Store, call: Pick<Call, "country">): number => worth(store.minOrder, call);

/** From here on members get it brought for nothing. */
const MEMBERS_FROM = 50;

type Priced = Pick<StoreBasket, "lines" | "coupon" | "tip" | "payment" | "isMembers">;

/** In hundredths. What is taken off is negative. */
export function sumsOf({ lines, coupon, tip, payment, isMembers }: Priced, call: Call) {
  const isIn = isForMember({ isMembers }, call);
  // Each price becomes hundredths before it is multiplied, and a good without the amount in
  // question counts as 0.
  const total = (amountFor: (line: Line) => number | undefined) =>
    lines.reduce((sum, line) => sum + fils(amountFor(line) ?? 0) * line.qty, 0);
  const subtotal = total(({ product }) => goodOf(product, call).price);
  const ownDiscount = total(({ product }) => goodOf(product, call).priceDiscount);
  // `priceDiscount` is negative, so adding it lowers the subtotal. Coupon, free delivery and
  // minimum order all go by this figure, before fees and tip.
  const goods = subtotal + ownDiscount;
  const isFree = isIn && goods >= worth(MEMBERS_FROM, call);
  // An empty basket costs neither delivery nor service.
  const delivery = lines.length > 0 ? deliveryFeeIn(call) : 0;
  // The fee stays in the sums and is cancelled by a negative of equal size, so both can be shown.
  const deliveryDiscount = isFree ? -delivery : 0;
  const service = lines.length > 0 ? worth(2, call) : 0;
  // Whoever reads their credits in another shop has this reckoned there, too.
  const shop = { country: call.country, marketplace: "rerududire" } as const;
  const couponDiscount = -apply(coupon, goods, shop, isIn).discount;
  // With goods of 6000, delivery of 700, service of 200 and a tip of 500, the sum is 7400. If free
  // delivery applies, -700 brings it to 6700.
  const sum = goods + delivery + deliveryDiscount + service + couponDiscount + tip;
  // Credits never pay more than the sum: 8000 set aside for a sum of 7400 uses 7400 and leaves 0
  // to pay.
  const wallet = Math.min(payment.wallet, sum);
  return { subtotal, ownDiscount, goods, delivery, deliveryDiscount, service, couponDiscount, sum, wallet };
}

/** What baskets and orders say of their price in the same way. */
export function pricesOf(priced: Priced, call: Call): HTPrices {
  const sums = sumsOf(priced, call);
  const say = speakTo(call);
  const free = worth(MEMBERS_FROM, call);
  // `orderTotal` is the sum before credits and `orderPaymentAmount` what remains after them;
  // `placeOrder` compares the latter. Reductions are shown as negative amounts. `applyAfter` is
  // negative as well while a member is short of free delivery: goods of 3000 against 5000 give
  // -2000, and from 5000 on it is 0.
  return {
    orderSubtotal: amountOf(sums.subtotal),
    orderDeliveryFee: amountOf(sums.delivery),
    orderServiceFee: amountOf(sums.service),
    orderRiderTip: amountOf(priced.tip),
    orderWalletAmount: sums.wallet > 0 ? -amountOf(sums.wallet) : 0,
    orderTotal: amountOf(sums.sum),
    orderPaymentAmount: amountOf(sums.sum - sums.wallet),
    currencyCode: countries[call.country].currency,
    discountInfo: {
      orderDiscount: amountOf(sums.ownDiscount + sums.deliveryDiscount + sums.couponDiscount),
      orderDiscountInventory: amountOf(sums.ownDiscount),
      orderDiscountDelivery: amountOf(sums.deliveryDiscount),
    },
    ...(isForMember(priced, call) && {
      membershipInfo: {
        orderValue: amountOf(sums.goods),
        applyMinOrder: amountOf(free),
        applyAfter: amountOf(Math.min(0, sums.goods - free)),
      },
    }),
    customerMessages: {
      serviceFeeInfo: say(
        "It pays for the people who pick your order from the shelves, and for the bags they pack it in.",
        "تغطي أجور من يجمعون طلبك من الرفوف، والأكياس التي يُعبَّأ فيها.",
      ),
    },
  };
}

function couponInfoOf({ coupon, ...basket }: StoreBasket, call: Call): HTBasketData["couponInfo"] {
  if (!coupon) return {};
  const { goods } = sumsOf({ ...basket, coupon }, call);
  // The coupon is tried again on the current goods, so its message can change as the basket does.
  const { message, error } = apply(coupon, goods, call, isMember(call));
  const { language } = call;
  return { code: coupon, successMessage: message?.[language] ?? "", errorMessage: error?.[language] ?? "" };
}

function minOrderOf(basket: StoreBasket, call: Call): HTBasketData["minOrderInfo"] {
  const { goods } = sumsOf(basket, call);
  const least = minOrderIn(basket.store, call);
  // What is missing is told as a negative amount, or 0 once the minimum is reached: goods of 2200
  // against 3000 give -800 hundredths. Reaching the minimum exactly is enough.
  return {
    isMovExceeded: goods >= least,
    minOrder: amountOf(least),
    orderValue: amountOf(goods),
    remainingToMov: amountOf(Math.min(0, goods - least)),
  };
}

/** Why the store can't take the order as it is. */
export function warningOf(basket: StoreBasket, call: Call): HTBasketData["checkoutWarningPopup"] {
  const say = speakTo(call);
  const { store, lines } = basket;
  const name = store.name[call.language];
  const { isMovExceeded, remainingToMov = 0 } = minOrderOf(basket, call) ?? {};
  const warning = (uniqueId: string, title: string, message: string) => ({
    uniqueId,
    title,
    message,
    buttonText: say("See the store", "عرض المتجر"),
    redirectToStore: true,
    reloadStoreDetails: true,
  });
  // The order of these checks matters. A closed store comes first, as nothing the customer adds
  // would help. An empty basket comes before the minimum, which it would otherwise be reported as
  // missing.
  if (!store.isOpen) {
    return warning(
      "closed",
      say("The store has closed", "المتجر مغلق"),
      say(
        `${name} takes no orders now. Your basket stays here.`,
        `لا يستقبل ${name} الطلبات الآن. ستبقى سلتك هنا.`,
      ),
    );
  }
  if (lines.length === 0) {
    return warning(
      "empty",
      say("Your basket is empty", "سلتك فارغة"),
      say("Add something first.", "أضف شيئًا أولًا."),
    );
  }
  // No warning means that the order may go ahead; `placeOrder` relies on this.
  if (isMovExceeded) return undefined;
  // The amount is negative here, so it is turned round to say how much to add.
  const { en, ar } = priceWords(-fils(remainingToMov), call.country);
  return warning(
    "minimum",
    say("Nearly there", "اقتربت"),
    say(`${name} delivers once you add ${en}.`, `يوصل ${name} طلبك إذا أضفت ${ar}`),
  );
}

/** Where it goes. An address that has been deleted since no longer counts. */
export function addressOf({ addressCode }: StoreBasket, call: Call) {
  // The address is looked up each time rather than kept in the basket, so a code that no longer
  // leads anywhere falls back to the selected address.
  const chosen = addressCode && listOf(call).data?.find((address) => address.addressCode === addressCode);
  return (chosen as ReturnType<typeof selectedAddress>) || selectedAddress(call, "rerududire");
}

export function basketRecord(basket: StoreBasket, call: Call): HTBasketData {
  const { code, store, lines } = basket;
  // `qty` stands after the good's own fields so that the basket's quantity wins over one of the
  // same name.
  return {
    checkoutSessionCode: code,
    storeInfo: { storeCode: store.code, name: store.name[call.language] },
    products: lines.map(({ product, qty }) => ({ ...goodOf(product, call), qty })),
    ...pricesOf(basket, call),
    minOrderInfo: minOrderOf(basket, call),
    riderTips: [3, 5, 10].map((dirhams) => ({ price: amountOf(worth(dirhams, call)) })),
    couponInfo: couponInfoOf(basket, call),
    orderAddressCode: addressOf(basket, call)?.addressCode,
  };
}
