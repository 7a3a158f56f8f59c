import { randomUUID } from "node:crypto";
import type { FoodDeliveryType } from "../../marketplaces/food/FoodCheckoutSessionData";
import type { Restaurant } from "../catalog/restaurants";
import { signedInCustomer } from "../customer";
import { badRequest, type Call, Refusal } from "../http";
import { perVisitor } from "../visits";
import { type CheckoutWishes, noWishes } from "./checkoutWishes";
import type { Line } from "./lines";
import { isOnOffer } from "./slots";

/** What a customer, or a guest, is about to order from one restaurant. */
export interface Basket {
  code: string;
  /** Guests have none. */
  customer?: string | number;
  restaurant: Restaurant;
  lines: readonly Line[];
  deliveryType: FoodDeliveryType;
  scheduleAt: string | null;
  /** The time that was chosen before, where it has passed since. */
  missedTime?: string;
  wishes: CheckoutWishes;
  /** Once it has become an order. */
  orderNr?: string;
  /** The customer's basket that a guest's went into. */
  heir?: string;
  usedAt: number;
}

const lifetime = 3 * 60 * 60 * 1000;
const basketsOf = perVisitor(() => new Map<string, Basket>());

const gone = () =>
  new Refusal(
    410,
    { en: "Your basket has expired. Please start again.", ar: "انتهت صلاحية سلتك. يرجى البدء من جديد." },
    { type: "E0016" },
  );

/** The basket that the visitor may use by this code. */
function findBasket(call: Call, code: unknown): Basket {
  const basket = basketsOf(call).get(String(code));
  const isOwn = basket && (basket.customer ?? signedInCustomer(call)?.id) === signedInCustomer(call)?.id;
  if (!isOwn || basket.heir || Date.now() - basket.usedAt > lifetime) throw gone();
  return basket;
}

/** The time that was chosen, where it has passed since. */
const passedTimeOf = ({ restaurant, scheduleAt }: Basket, { country }: Call): string | undefined =>
  scheduleAt && !isOnOffer(restaurant, scheduleAt, country) ? scheduleAt : undefined;

/** The same, kept for longer, and without a time that has passed. */
export function refreshBasket(call: Call, code: unknown): Basket {
  const basket = findBasket(call, code);
  basket.usedAt = Date.now();
  const passedTime = passedTimeOf(basket, call);
  if (passedTime) {
    basket.missedTime = passedTime;
    basket.scheduleAt = null;
  }
  return basket;
}

function refuseOrdered({ orderNr }: Basket): void {
  if (!orderNr) return;
  throw new Refusal(
    409,
    { en: "This basket has been ordered already.", ar: "تم طلب هذه السلة بالفعل." },
    { type: "E0017" },
  );
}

/** The same for changes, which an order no longer takes. */
export function openBasket(call: Call, code: unknown): Basket {
  const basket = refreshBasket(call, code);
  refuseOrdered(basket);
  return basket;
}

/** The basket for its order, which leaves for the time that the customer has seen, or not at all. */
export function basketToOrder(call: Call, code: unknown): Basket {
  const basket = findBasket(call, code);
  refuseOrdered(basket);
  if (!passedTimeOf(basket, call)) return basket;
  throw badRequest("The time that you chose has just passed.", "لقد فات للتو الوقت الذي اخترته.");
}

/** The open basket at a restaurant: the signed-in customer's, or that of the guest. */
export function basketAt(call: Call, restaurant: Restaurant, customer: Basket["customer"]) {
  return [...basketsOf(call).values()].find(
    (basket) =>
      basket.restaurant === restaurant &&
      basket.customer === customer &&
      !basket.heir &&
      Date.now() - basket.usedAt <= lifetime,
  );
}

/** The basket with food in it that was touched last and has not been ordered. */
export const lastBasket = (
  call: Call,
  customer: Basket["customer"],
  isOrdered: (call: Call, basket: Basket) => boolean,
): Basket | undefined =>
  [...basketsOf(call).values()]
    .filter(
      ({ customer: owner, lines, heir, usedAt }) =>
        owner === customer && lines.length > 0 && !heir && Date.now() - usedAt <= lifetime,
    )
    .filter((basket) => !isOrdered(call, basket))
    .sort((one, other) => other.usedAt - one.usedAt)[0];

type NewBasket = Pick<
  Basket,
  "customer" | "restaurant" | "lines" | "deliveryType" | "scheduleAt" | "missedTime"
>;

/** Starts a basket in place of the one that was open at the restaurant. */
export function startBasket(call: Call, given: NewBasket): Basket {
  const old = basketAt(call, given.restaurant, given.customer);
  if (old) basketsOf(call).delete(old.code);
  const basket: Basket = { ...given, wishes: noWishes, code: randomUUID(), usedAt: Date.now() };
  basketsOf(call).set(basket.code, basket);
  return basket;
}

/** The customer's basket that takes over a guest's. Asked again, it is the same one. */
export function inherit(call: Call, code: unknown, customer: Basket["customer"]): Basket {
  const guests = basketsOf(call).get(String(code));
  if (guests?.heir) return refreshBasket(call, guests.heir);
  const { restaurant, lines, deliveryType, scheduleAt, missedTime } = openBasket(call, code);
  const basket = startBasket(call, {
    restaurant,
    lines,
    deliveryType,
    scheduleAt,
    missedTime,
    customer,
  });
  if (guests) guests.heir = basket.code;
  return basket;
}
