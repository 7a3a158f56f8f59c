/*
 * Builds what an order's page and the order list show of a stored order, and gives back what was
 * paid for units that don't come. Status, sections and sums are worked out afresh from the order's
 * age, its payment and its cancelled units, and recordOf gathers them into one record. Sums come
 * from putting the ordered basket through groceryCart again. The settling in payBack keeps its
 * result in the order's refunded field, so that repeated runs don't pay twice.
 */
import type {
  GroceryOrderItem,
  GroceryOrderItemSection,
  GroceryPaymentCode,
} from "../../marketplaces/daily/checkout/GroceryCheckoutData";
import type { GroceryListedOrder } from "../../marketplaces/daily/orders/GroceryOrderList";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { GroceryPlaceOrderStatus } from "../../src/store/statuses";
import { amountOf, fils, sumWords } from "../cart/money";
import { dateText } from "../clock";
import { bookInTime, giveBack } from "../credits";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { letTimePass } from "../payments";
import { pictures } from "../pictures/addresses";
import type { Words } from "../words";
import { groceryCart } from "./answer";
import { pricesOf } from "./goods";
import {
  arrivedAt,
  canBeCancelled,
  type GroceryOrder,
  lineOf,
  missingUnits,
  ordersOf,
  type Stage,
  stageCount,
  stageNumber,
  stageOf,
  unitsOf,
} from "./orderBook";

const { INITIAL, PENDING, CONFIRMED, DONE, FAILED } = GroceryPlaceOrderStatus;

/** Even a quick bank takes a moment. */
const BANK_TIME = 1500;

function paymentStateOf(
  { placedAt, payment, basket }: GroceryOrder,
  call: Call,
): [GroceryPaymentCode, Words] {
  // Without a payment the order is either paid at the door or had nothing left to charge, for
  // instance because credits covered it. The chosen method tells the two apart.
  if (!payment) {
    return basket.payment.paymentMethodCode === PaymentMethods.COD
      ? [CONFIRMED, { en: "Pay when it arrives", ar: "الدفع عند الاستلام" }]
      : [DONE, { en: "Paid", ar: "مدفوع" }];
  }
  // Asked before the payment itself, so even one that is already refused reads as being asked
  // about for the first 1500 ms.
  if (Date.now() - placedAt < BANK_TIME) return [INITIAL, { en: "Asking your bank", ar: "نسأل البنك" }];
  // Has to run before the state is read, so that the answers below go by whatever it changes.
  letTimePass(call, payment);
  if (payment.state === "paid") return [DONE, { en: "Paid", ar: "مدفوع" }];
  if (payment.state === "refused") return [FAILED, { en: "Payment refused", ar: "رُفض الدفع" }];
  return [PENDING, { en: "Your bank is looking at it", ar: "البنك يراجع الدفع" }];
}

interface Look {
  name: Words;
  color: string;
  /** What the customer can expect next. */
  message: Words;
}

/**
 * Keep these as single shared objects: recordOf recognises refused and cancelled orders by
 * comparing with them, not by a code.
 */
const looks: Readonly<Record<Stage | "unpaid" | "cancelled", Look>> = {
  received: {
    name: { en: "Received", ar: "استلمنا طلبك" },
    color: "#3866DF",
    message: { en: "We'll pack it shortly before it comes.", ar: "سنجهزه قبل التوصيل بقليل." },
  },
  packing: {
    name: { en: "Being packed", ar: "قيد التجهيز" },
    color: "#B04F00",
    message: { en: "We are choosing the best for you.", ar: "نختار لك الأفضل الآن." },
  },
  onTheWay: {
    name: { en: "On the way", ar: "في الطريق" },
    color: "#3866DF",
    message: { en: "It will be with you in a few minutes.", ar: "سيصلك خلال دقائق." },
  },
  delivered: {
    name: { en: "Delivered", ar: "تم التوصيل" },
    color: "#1E7B34",
    message: { en: "Enjoy your groceries!", ar: "بالهناء والشفاء!" },
  },
  unpaid: {
    name: { en: "Not placed", ar: "لم يُنفّذ" },
    color: "#C62F2F",
    message: {
      en: "Your bank refused the payment. Nothing was charged.",
      ar: "رفض البنك الدفع، ولم يُخصم شيء.",
    },
  },
  cancelled: {
    name: { en: "Cancelled", ar: "ملغي" },
    color: "#5C6170",
    message: { en: "You cancelled all of it.", ar: "لقد ألغيت الطلب كله." },
  },
};

/**
 * Includes cancelled and missing units, as the basket stays the way it was ordered.
 */
const unitsOfAll = (order: GroceryOrder) => order.basket.lines.flatMap((_, line) => unitsOf(order, line));

function lookOf(order: GroceryOrder): Look {
  // Refusal comes first because stageOf goes by the clock alone and would call an unpaid order
  // delivered after nine minutes.
  if (order.payment?.state === "refused") return looks.unpaid;
  // Missing units still count as left here. The order turns to cancelled when the customer has
  // taken off all of its units.
  const isLeft = unitsOfAll(order).some((unit) => !order.cancelled.includes(unit));
  return isLeft ? looks[stageOf(order)] : looks.cancelled;
}

/** What these units cost, without the share that a coupon has paid. */
export function worthOf(order: GroceryOrder, units: readonly string[], call: Call): number {
  const {
    orderSubtotal = 0,
    orderSubtotalWithDiscount = 0,
    orderTotal = 0,
  } = groceryCart(order.basket, call);
  // The whole order is worth its full total, with whatever that holds besides goods. The test
  // compares lengths, so the units must be distinct and belong to this order.
  if (units.length === unitsOfAll(order).length) return fils(orderTotal);
  const sum = units.reduce((total, unit) => {
    const line = order.basket.lines[lineOf(unit)];
    return total + (line ? fils(pricesOf(line, call.country, order.basket.isMembers).now) : 0);
  }, 0);
  // Scales the goods by the share left after the discount: units of 2000 with a subtotal of 100
  // and 90 after discount give 2000 * 90 / 100 = 1800. A subtotal of zero gives 0 instead of a
  // division by zero.
  return orderSubtotal > 0 ? Math.round((sum * orderSubtotalWithDiscount) / orderSubtotal) : 0;
}

/**
 * The two lists can't overlap, since missingUnits leaves out cancelled units and canBeCancelled
 * turns down missing ones. That keeps the count in worthOf right.
 */
const unitsLost = (order: GroceryOrder) => [...order.cancelled, ...missingUnits(order)];

/** What was paid for and doesn't come goes to the customer's credits, once. */
function payBack(order: GroceryOrder, call: Call): void {
  // Works out the whole amount due so far, not just the latest loss, and hands over the difference
  // from what was given before.
  const units = unitsLost(order);
  if (order.refunded === "long ago" || units.length === 0) return;
  const lost = worthOf(order, units, call);
  const [code] = paymentStateOf(order, call);
  const { creditsUsed = 0 } = order.basket.payment;
  // Who pays at the door pays less there first.
  const atDoor = code === CONFIRMED ? fils(groceryCart(order.basket, call).orderTotal ?? 0) - creditsUsed : 0;
  // While the bank is undecided or has refused, nothing is due. At the door the loss first lowers
  // what the driver collects: of a total of 10000 with 3000 from credits, 7000 is open, so a loss
  // of 8000 gives back 1000 and a loss of 5000 nothing.
  const due = code === DONE || code === CONFIRMED ? lost - atDoor : 0;
  if (due <= order.refunded) return;
  // Takes the old amount out before it is overwritten, because the difference below needs it.
  const { nr, refunded } = order;
  order.refunded = due;
  giveBack(call, due - refunded, { en: `For what didn't come with ${nr}`, ar: `مقابل ما لم يصل من ${nr}` });
}
// Runs as this module loads, and is the one place where payBack is handed on.
bookInTime(ordersOf, payBack);

/** Some units of the order's lines, as its page shows them. Only those that still come have numbers. */
export function itemsWith(
  order: GroceryOrder,
  isMeant: (unit: string) => boolean,
  call: Call,
  areNumbered = true,
): GroceryOrderItem[] {
  // Relies on groceryCart listing the basket's lines first and in their order, so that an index
  // means the same in both.
  const { items } = groceryCart(order.basket, call);
  return order.basket.lines.flatMap((line, index) => {
    const item = items[index];
    const units = unitsOf(order, index).filter(isMeant);
    // A line with none of the units meant drops out, so one line may appear in several sections
    // with a part of its quantity in each.
    if (!item || units.length === 0) return [];
    const { now } = pricesOf(line, call.country, order.basket.isMembers);
    return {
      ...item,
      qty: units.length,
      price: now,
      priceText: `<b>${sumWords(fils(now) * units.length, call.country)[call.language]}</b>`,
      isCancellable: units.every((unit) => canBeCancelled(order, unit)),
      itemNrs: areNumbered ? units : [],
    };
  });
}

function sectionsOf(order: GroceryOrder, call: Call): GroceryOrderItemSection[] {
  const say = speakTo(call);
  const gone = [...order.cancelled, ...missingUnits(order)];
  const isLeft = (unit: string) => !gone.includes(unit);
  const stage = stageOf(order);
  // Whatever groceryCart lists after the basket's own lines has no units and can't be cancelled.
  const gifts = groceryCart(order.basket, call).items.slice(order.basket.lines.length);
  const section = (title: string, statusColor: string, items: GroceryOrderItem[]) => ({
    title,
    statusColor,
    items,
    podSections: [],
  });
  const { name, color } = looks[stage];
  const open = itemsWith(order, (unit) => isLeft(unit) && canBeCancelled(order, unit), call);
  const closed = itemsWith(order, (unit) => isLeft(unit) && !canBeCancelled(order, unit), call);
  // Gifts stay as long as one ordered unit still comes. With all units gone, they go too.
  const rest = gone.length < unitsOfAll(order).length ? [...closed, ...gifts] : [];

  // While packing, lines at odd places are still open, so the two groups are shown apart. From
  // then on all lines are packed and "open" is empty, which is why the last case shows "rest"
  // alone.
  const here: GroceryOrderItemSection[] =
    stage === "received"
      ? [section(say("Ordered", "تم طلبها"), color, [...open, ...rest])]
      : stage === "packing"
        ? [
            section(say("Not packed yet", "لم تُجهّز بعد"), color, open),
            section(say("Packed", "تم تجهيزها"), looks.delivered.color, rest),
          ]
        : [section(name[call.language], color, rest)];
  if (stage === "delivered" && rest.length > 0) {
    // What has to stay cool comes with a driver of its own.
    const half = Math.ceil(rest.length / 2);
    // A delivered order has a single section at this point, so replacing the first one is enough.
    // Five items split into three and two; a lone item leaves no second delivery.
    const deliveryDate = dateText(arrivedAt(order), call);
    here[0] = {
      ...here[0],
      podSections: [
        { deliveryDate, pod: pictures.doorstep(order.nr), items: rest.slice(0, half) },
        ...(rest.length > half ? [{ deliveryDate, items: rest.slice(half) }] : []),
      ],
    };
  }
  // These units no longer come, so they are shown without numbers.
  const without = (units: readonly string[]) => itemsWith(order, (unit) => units.includes(unit), call, false);
  return [
    ...here,
    section(
      say("Sold out when we packed", "نفدت عند التجهيز"),
      looks.packing.color,
      without(missingUnits(order)),
    ),
    section(say("Cancelled", "ملغاة"), looks.cancelled.color, without(order.cancelled)),
  ];
}

export function recordOf(order: GroceryOrder, call: Call): GroceryListedOrder {
  const say = speakTo(call);
  const { orderTotal = 0, orderSummary, checkoutMode, paymentDetails } = groceryCart(order.basket, call);
  // Comes before lookOf, which reads the payment's state as this call leaves it.
  const [statusCodePayment, statusPayment] = paymentStateOf(order, call);
  const lost = worthOf(order, unitsLost(order), call);
  // In hundredths, like "lost". A total of 8000 with 2000 lost leaves 6000, and the summary then
  // gains the two entries -2000 and 6000.
  const total = fils(orderTotal) - lost;
  const price = (sum: number) => `<b>${sumWords(sum, call.country)[call.language]}</b>`;
  const look = lookOf(order);
  const isUnderWay = look !== looks.unpaid && look !== looks.cancelled;
  // The stage alone won't do, as it moves on with time for refused and cancelled orders as well.
  const isDelivered = isUnderWay && stageOf(order) === "delivered";
  return {
    orderNr: order.nr,
    createdAt: new Date(order.placedAt).toISOString(),
    canReorder: isDelivered || !isUnderWay,
    orderTotal: amountOf(total),
    checkoutMode,
    statusMessage: look.message[call.language],
    statusCodeLogistics: {
      name: look.name[call.language],
      color: look.color,
      showProgressBar: isUnderWay && !isDelivered,
      currentProgressStage: stageNumber(order),
      totalProgressStages: stageCount,
    },
    isInvoiceReady: isDelivered,
    deliverySlot: { name: order.slot?.name },
    deliveryDate: order.slot?.deliveryDate,
    shippingAddress: order.address,
    paymentDetails: {
      ...paymentDetails,
      paymentMethodCode: paymentDetails?.paymentMethodCode || PaymentMethods.NO_PAYMENT,
      statusCodePayment,
      statusPayment: statusPayment[call.language],
    },
    itemSections: sectionsOf(order, call),
    orderSummary:
      lost > 0
        ? [
            ...(orderSummary ?? []),
            {
              entries: [
                { title: say("For what doesn't come", "مقابل ما لن يصل"), value: price(-lost) },
                { title: say("Total now", "الإجمالي الآن"), value: price(total) },
              ],
            },
          ]
        : orderSummary,
    cancellationNote: say(
      "You can take things off this order until we begin to pack it.",
      "يمكنك إزالة منتجات من هذا الطلب حتى نبدأ في تجهيزه.",
    ),
    cancellationMessage: say(
      "You can do without whatever isn't packed yet. What you have paid for it goes to your credits.",
      "يمكنك الاستغناء عما لم يُجهّز بعد، ويُضاف ما دفعته مقابله إلى رصيدك.",
    ),
    cancelReasons: [
      { code: "too_much", name: say("I ordered too much", "طلبت أكثر من اللازم") },
      { code: "mistake", name: say("I chose it by mistake", "اخترته بالخطأ") },
      { code: "elsewhere", name: say("I have bought it elsewhere", "اشتريته من مكان آخر") },
      { code: "other", name: say("Another reason", "سبب آخر") },
    ],
  };
}
