/*
 * Turns a stored order of the quick shop into what the customer reads about it, either as an entry
 * in the list of orders or as its full page. The status comes from stepOf at the moment of asking,
 * and labels, colours and the tracking and polling flags follow from it. Lines and sums are worked
 * out again from the order's basket by the same functions that serve the cart. Nothing is written
 * to the order here, so both answers can be asked for repeatedly.
 */
import { InstantOrderHelpFlowTypes } from "../../marketplaces/instant/instantConstants";
import type {
  InstantListedOrder,
  InstantOrderDetailsData,
  InstantOrderLineItem,
} from "../../marketplaces/instant/orders/InstantOrderDetailsData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { amountOf, fils, sumWords } from "../cart/money";
import { findProduct } from "../catalog/products";
import { dateText } from "../clock";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { cardsOf } from "../paymentCards";
import type { Words } from "../words";
import { instantCart, sumsOf } from "./answer";
import { isChosen } from "./choices";
import { type InstantOrder, type InstantStep, stepOf } from "./orders";
import { ratingInfoOf } from "./ratings";
import { isRefunded, paidFor, returnReasons } from "./refunds";
import { tipMethods } from "./tips";
import { deliveryCodeOf, ends, estimateOf, riderOf, stages } from "./tracking";

/**
 * Just the steps that finish an order have a colour of their own, green for success and red for
 * the others.
 */
const colours: Partial<Record<InstantStep, string>> = {
  delivered: "#17753A",
  failed: "#A52222",
  cancelled: "#A52222",
  undelivered: "#A52222",
};
/**
 * A step without an entry gets the purple of an order still under way, so a new step needs a
 * colour only if it finishes an order.
 */
const colourOf = (status: InstantStep) => colours[status] ?? "#5039B8";

/** In a word or two. */
const labels: Partial<Record<InstantStep, Words>> = {
  pending: { en: "To be paid", ar: "في انتظار الدفع" },
  confirmed: { en: "Confirmed", ar: "مؤكد" },
  processing: { en: "Packing", ar: "قيد التجهيز" },
  preparing: { en: "Packing", ar: "قيد التجهيز" },
  ready_for_pickup: { en: "Packed", ar: "جاهز" },
  picked_up: { en: "On the way", ar: "في الطريق" },
  arrived_at_delivery: { en: "At your door", ar: "عند الباب" },
  failed: { en: "Not placed", ar: "لم يتم التأكيد" },
  cancelled: { en: "Cancelled", ar: "ملغي" },
  undelivered: { en: "Not delivered", ar: "لم يتم التوصيل" },
};
/**
 * A step without a short label here borrows the title of its stage, so a new step must at least
 * have one in stages.
 */
const labelOf = (status: InstantStep, { language }: Call) =>
  (labels[status] ?? stages[status].title)[language];

/**
 * Pending is ruled out by name beside the ends, because an order that waits for its payment has
 * nothing to track yet.
 */
const isOnItsWay = (status: InstantStep) => !ends.includes(status) && status !== "pending";

/** What was ordered, with what it cost. */
function itemsOf(order: InstantOrder, call: Call): InstantOrderLineItem[] {
  // The stored basket is run through the cart's own code, so titles, choices and prices read as
  // they do in the cart.
  const { items } = instantCart(order.basket, call);
  return items.map((line) => {
    // If no product is found for the sku, the line is still listed, without a size and as not
    // customizable.
    const product = findProduct(line.sku);
    return {
      sku: line.sku,
      itemCode: line.itemCode,
      imageKey: line.imageKey,
      qty: line.qty,
      title: line.title,
      sizeInfo: product?.size?.[call.language],
      customizationSubtitle: line.customizationSubtitle,
      priceText: line.priceText ?? sumWords(fils(line.price ?? 0), call.country)[call.language],
      isCustomizable: product !== undefined && isChosen(product),
      isFreebie: line.isFreebie,
      isGift: order.basket.gifts.includes(line.sku) && !line.isFreebie,
    };
  });
}

/**
 * The short form of an order. An order without an estimate gets an empty text, and buying again is
 * offered for delivered orders alone.
 */
export function listedOrder(order: InstantOrder, call: Call): InstantListedOrder {
  const { status } = stepOf(order);
  return {
    orderNr: order.nr,
    placedOnText: dateText(order.placedAt, call),
    status: labelOf(status, call),
    statusColor: colourOf(status),
    items: itemsOf(order, call),
    orderTotal: amountOf(sumsOf(order.basket, call).total),
    isTrackable: isOnItsWay(status),
    estimatedDeliveryText: estimateOf(order, call)?.text ?? "",
    orderRating: ratingInfoOf(order, call),
    canBuyAgain: status === "delivered",
  };
}

/**
 * Splits the total into what credits paid and what the chosen method paid. Credits and total are
 * in the same unit, and both are converted last. The credits come out negative: a total of 50 with
 * 5 in credits gives -5 and 45.
 */
function paymentOf({ basket, credits }: InstantOrder, total: number, call: Call) {
  const { paymentMethodCode, paymentToken } = basket.payment;
  // Both sides are made into text, so an id and a token match even if one is a number. If no card
  // matches, the answer has no card type or mask, but the amounts are still there.
  const card = cardsOf(call).find(({ id }) => String(id) === String(paymentToken));
  return {
    paymentMethodCode,
    ...(paymentMethodCode === PaymentMethods.CC &&
      card && { creditCardType: card.ccType, creditCardMask: card.ccMasked }),
    orderWalletCaptured: -amountOf(credits),
    orderPaymentAmount: amountOf(total - credits),
  };
}

export function orderDetails(order: InstantOrder, call: Call): InstantOrderDetailsData {
  // An order without missing products or returns has neither list, and the defaults let the code
  // below treat it like the others.
  const { placedAt, address, basket, missing = [], returns = [] } = order;
  const say = speakTo(call);
  const { status } = stepOf(order);
  const items = itemsOf(order, call);
  // Matching goes by item code, as it does for the returns, because that names a line of the
  // order.
  const isMissing = ({ itemCode = "" }: InstantOrderLineItem) => missing.includes(itemCode);
  const { total } = sumsOf(basket, call);
  // A missing item moves from the first section to the second, so it is shown once, and the second
  // section exists just when something is missing. Polling goes by the ends alone, whereas
  // isTrackable also leaves out a pending order.
  return {
    status: labelOf(status, call),
    statusColor: colourOf(status),
    statusCode: status,
    placedAt: new Date(placedAt).toISOString(),
    orderTotal: amountOf(total),
    isTrackable: isOnItsWay(status),
    estimatedDeliveryText: estimateOf(order, call)?.text ?? "",
    deliveryCodeComponent: deliveryCodeOf(order, call),
    // Whoever had an order taken back talks to somebody at once.
    helpMode: order.end ? InstantOrderHelpFlowTypes.DIRECT_CHAT : InstantOrderHelpFlowTypes.CS_WORKFLOW,
    orderRating: ratingInfoOf(order, call),
    rider: riderOf(order, call),
    poTipPaymentMethodConfigs: tipMethods(call),
    addressKey: address.addressKey,
    ...paymentOf(order, total, call),
    itemSections: [
      { title: say("Your products", "منتجاتك"), items: items.filter((item) => !isMissing(item)) },
      ...(missing.length > 0
        ? [
            {
              title: say("Couldn't be had", "لم تكن متوفرة"),
              items: items
                .filter(isMissing)
                .map((item) => ({ ...item, subtitle: say("Sold out that day", "نفدت في ذلك اليوم") })),
              toolTip: {
                title: say("We ran out of these", "نفدت هذه المنتجات"),
                description: say(
                  "You haven't paid for them: the money went back the same day.",
                  "لم تدفع مقابلها، فقد أعدنا المبلغ في اليوم نفسه.",
                ),
              },
            },
          ]
        : []),
    ],
    isInvoiceReady: status === "delivered",
    returnRequests: returns.flatMap(({ nr, itemCode, reason, filedAt }) => {
      // Returns are stored with an item code, so the title and picture have to be looked up among
      // the order's lines.
      const item = items.find((one) => one.itemCode === itemCode);
      // A return counts as refunded once more than 24 hours have passed since it was filed: after
      // 23 hours it is still being looked at, after 25 it is refunded. This sets the wording, the
      // colour and the credit note here and moves no money.
      const isBack = Date.now() - filedAt > 24 * 60 * 60 * 1000;
      // paidFor needs the line as the cart gives it, and the items above have already been
      // reshaped for the page.
      const line = instantCart(basket, call).items.find((one) => one.itemCode === itemCode);
      // A return whose line can't be found in the basket is left out, since flatMap drops the
      // empty list.
      if (!item || !line) return [];
      return {
        returnNr: nr,
        itemCode,
        sku: item.sku,
        imageKey: item.imageKey,
        title: item.title,
        price: amountOf(paidFor(line, order, call)),
        isCustomizable: item.isCustomizable,
        status: isBack ? say("Refunded", "تم رد المبلغ") : say("Being looked at", "قيد المراجعة"),
        statusColor: isBack ? "#17753A" : "#5039B8",
        details: [
          { title: say("Why", "السبب"), text: returnReasons[reason]?.[call.language] },
          {
            title: say("Asked for on", "تاريخ الطلب"),
            text: dateText(filedAt, call),
          },
        ],
        hasCreditNote: isBack,
      };
    }),
    orderSummary: instantCart(basket, call).orderSummary,
    refundInfoText: isRefunded(order) ? say("See your refund", "تفاصيل المبلغ المسترد") : "",
    shouldStillPoll: !ends.includes(status),
    pollFreqMs: 5000,
  };
}
