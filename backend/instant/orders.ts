import { randomInt } from "node:crypto";
import {
  InstantCartCTACodes,
  type InstantPlaceOrderStatus,
} from "../../marketplaces/instant/instantConstants";
import type { InstantPlacedOrder } from "../../marketplaces/instant/orders/InstantCheckoutService";
import type { AddressData } from "../../src/address/AddressData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { currentAccount } from "../accounts";
import { selectedAddress } from "../addresses/book";
import { bookByCountry } from "../bookByCountry";
import { amountOf, fils } from "../cart/money";
import { creditsLeft, spendCredits } from "../credits";
import { isDeviceVerified } from "../deviceVerification";
import { type Call, notFound, Refusal } from "../http";
import { isMember } from "../membership/members";
import { speakTo } from "../pages/pieces";
import { isOpen, letTimePass, type Payment, refuse, startPayment } from "../payments";
import { pictures } from "../pictures/addresses";
import { type Road, whereOn } from "../road";
import { sumsOf } from "./answer";
import { clear, type InstantBasket, instantBasketOf } from "./basket";
import { pastOrdersOf } from "./history";

export type InstantStep = (typeof InstantPlaceOrderStatus)[keyof typeof InstantPlaceOrderStatus];

export interface InstantOrder {
  nr: string;
  /** As it was ordered. */
  basket: Readonly<InstantBasket>;
  address: AddressData;
  /** Since the shop packs it; until then since it was sent. */
  placedAt: number;
  /** Absent where there is nothing to pay beforehand. */
  payment?: Payment;
  /** That paid some of it, in hundredths. */
  credits: number;
  /** From before the customer's first visit here. */
  isOfOld?: true;
  /** Where it didn't come. */
  end?: { status: "cancelled" | "undelivered"; at: number };
  /** Lines that couldn't be had. */
  missing?: readonly string[];
  /** Lines on their way back. */
  returns?: readonly InstantReturn[];
  review?: InstantReview;
  /** Nobody asks about it any more. */
  isLeftAlone?: true;
}

export interface InstantReturn {
  nr: string;
  itemCode: string;
  /** See `returnReasons`. */
  reason: string;
  filedAt: number;
}

export interface InstantReview {
  rating: number;
  tags: readonly string[];
  comment: string;
}

/** Fifteen minutes pass quickly here. */
const road: Road<InstantStep> = [
  ["confirmed", 0],
  ["preparing", 8],
  ["ready_for_pickup", 24],
  ["picked_up", 36],
  ["arrived_at_delivery", 140],
  ["delivered", 160],
];

const bookOf = bookByCountry(pastOrdersOf);

/** The signed-in customer's in this country, the newest first. Some may still wait to be paid. */
export function instantOrdersOf(call: Call): InstantOrder[] {
  const orders = bookOf(call);
  for (const { payment } of orders) if (payment) letTimePass(call, payment);
  return orders;
}

export function findInstantOrder(call: Call, nr: unknown): InstantOrder {
  const order = instantOrdersOf(call).find((one) => one.nr === nr);
  if (!order) throw notFound();
  return order;
}

/** Where an order stands: since when, and until when. */
export function stepOf({ payment, placedAt, end }: InstantOrder): ReturnType<typeof whereOn<InstantStep>> {
  if (end) return { status: end.status, since: end.at };
  if (payment?.state === "refused") return { status: "failed", since: placedAt };
  if (payment && isOpen(payment)) return { status: "pending", since: placedAt };
  return whereOn(road, placedAt);
}

/** Nobody pays any more for an order that still waits for it. */
export function takeBack(call: Call): void {
  if (!currentAccount(call)) return;
  for (const { payment } of instantOrdersOf(call)) {
    if (payment?.state !== "new" && payment?.state !== "bank") continue;
    refuse(payment, { en: "You cancelled this payment.", ar: "ألغيت هذا الدفع." });
  }
}

type Question = NonNullable<InstantPlacedOrder["error_modal"]>;

/** Why the shop can't take an order as it is, and what the customer can do about it. */
function questionOf(basket: InstantBasket, due: number, shown: unknown, call: Call): Question | undefined {
  const say = speakTo(call);
  const choosing = {
    iconUrl: pictures.emoji("1f4b3"),
    ctaCode: InstantCartCTACodes.PAYMENT_SELECTION,
    ctaText: say("Choose how to pay", "اختر طريقة الدفع"),
    closeText: say("Not now", "ليس الآن"),
  };
  const { paymentMethodCode: method, paymentToken } = basket.payment;
  const isPaidFor = method && (method !== PaymentMethods.NO_PAYMENT || due === 0);
  if (!isPaidFor || (method === PaymentMethods.CC && !paymentToken)) {
    return { ...choosing, message: say("How would you like to pay?", "كيف تود أن تدفع؟") };
  }
  if (shown !== amountOf(sumsOf(basket, call).total)) {
    return {
      iconUrl: pictures.emoji("1f9fe"),
      message: say(
        "The total has changed. Please have a look before you order.",
        "تغيّر الإجمالي. من فضلك راجعه قبل أن تطلب.",
      ),
      closeText: say("See the cart", "عرض العربة"),
    };
  }
  // Of ten orders one comes while all riders are out.
  if (instantOrdersOf(call).filter(({ isOfOld }) => !isOfOld).length % 10 === 4 && !turnedAway.has(basket)) {
    turnedAway.add(basket);
    return {
      iconUrl: pictures.emoji("1f6f5"),
      message: say(
        "All our riders are out. Please try again in a moment.",
        "جميع مندوبينا في الطريق الآن. حاول مرة أخرى بعد لحظات.",
      ),
      closeText: say("All right", "حسنًا"),
    };
  }
  return undefined;
}

/** Whose next order is taken. */
const turnedAway = new WeakSet<InstantBasket>();

function handOver(call: Call, order: InstantOrder): void {
  order.placedAt = Date.now();
  turnedAway.delete(instantBasketOf(call));
  clear(instantBasketOf(call));
  spendCredits(call, order.credits);
}

/** Makes an order of the cart. Where it has to be paid first, the cart stays until then. */
export function place(call: Call, shown: unknown): InstantPlacedOrder {
  const orders = instantOrdersOf(call);
  const basket = instantBasketOf(call);
  const address = selectedAddress(call, "zarninstant");
  if (basket.lines.length === 0) {
    throw new Refusal(409, { en: "There is nothing in your cart.", ar: "عربتك فارغة." });
  }
  if (!address) throw new Refusal(409, { en: "Where shall we bring it?", ar: "إلى أين نوصل طلبك؟" });
  const { total } = sumsOf(basket, call);
  const credits = Math.min(total, fils(basket.payment.walletAmount), creditsLeft(call));
  if (credits > 0 && !isDeviceVerified(call)) {
    throw new Refusal(403, { en: "Please confirm your phone first.", ar: "من فضلك أكّد هاتفك أولًا." });
  }
  if (orders.some(({ payment }) => payment?.state === "pending")) {
    throw new Refusal(409, {
      en: "Your last order is still being paid.",
      ar: "لا يزال طلبك السابق قيد الدفع.",
    });
  }
  const due = total - credits;
  const question = questionOf(basket, due, shown, call);
  if (question) return { success: false, error_modal: question };

  takeBack(call);
  const { paymentMethodCode: method } = basket.payment;
  const nr = `Q${randomInt(10_000_000, 100_000_000)}`;
  const order: InstantOrder = {
    nr,
    basket: { ...basket, isMembers: isMember(call) },
    address,
    placedAt: Date.now(),
    credits,
  };
  orders.unshift(order);
  if (due === 0 || method === PaymentMethods.COD) handOver(call, order);
  else {
    order.payment = startPayment(call, {
      nr,
      method,
      amount: due,
      isCvvRequired: true,
      onPaid: (payer: Call) => handOver(payer, order),
    });
  }
  return { success: true, order_nr: nr };
}
