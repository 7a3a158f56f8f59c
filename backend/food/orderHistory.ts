/*
 * Answers the app's questions about food orders: a page of the list, the details of one order, and
 * its invoice. The handlers at the end read the fields of the call and find the orders through
 * foodOrdersOf or findFoodOrder, which look only among the caller's own. The details build on the
 * same listed entry as the list, so both show the same status and prices. The status is worked out
 * from the clock at the time of the call and is not stored.
 */
import type { FoodMenuItemData } from "../../marketplaces/food/FoodMenuData";
import type { FoodMyOrderData } from "../../marketplaces/food/orders/FoodMyOrderData";
import type { FoodOrderDetailsData } from "../../marketplaces/food/orders/FoodOrderDetailsData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { amountOf, fils, sumWords } from "../cart/money";
import { badRequest, type Call, json, type Routes, readFields } from "../http";
import { headOf, issueInvoice } from "../invoices";
import { speakTo } from "../pages/pieces";
import { cardsOf } from "../paymentCards";
import type { Row } from "../pdf";
import { menuOf } from "./menu";
import { type FoodOrder, findFoodOrder, foodOrdersOf, stepOf } from "./orders";
import { unitPrices } from "./prices";
import { ratingOf } from "./ratings";

/** The list knows no kitchens: an order is accepted until somebody has it in hand. */
function statusOf(order: FoodOrder): string {
  const { status } = stepOf(order);
  return status === "processing" ? "accepted" : status;
}

/**
 * Gives the full price of one, not of the whole line; the quantity stands beside it.
 */
function itemsOf({ basket: { lines, restaurant } }: FoodOrder, { country }: Call) {
  return lines.map((line) => ({
    itemCode: line.itemCode,
    qty: line.qty,
    // They add up to the subtotal, from which the offers are taken.
    price: amountOf(unitPrices(line, restaurant, country).full),
    modifiers: line.modifiers,
    notes: line.notes,
  }));
}

const listed = (order: FoodOrder, call: Call) => ({
  orderNr: order.nr,
  createdAt: new Date(order.placedAt).toISOString(),
  items: itemsOf(order, call),
  orderTotal: order.session.orderTotal,
  orderStatusCode: statusOf(order),
  deliveryType: order.basket.deliveryType,
  outletInfo: {
    outletCode: order.basket.restaurant.code,
    name: order.basket.restaurant.name[call.language],
    logoImage: order.basket.restaurant.code,
  },
});

/** The dishes of an order with their options. What an option costs is in the price of its line. */
function orderedItems({ basket: { restaurant, lines } }: FoodOrder, call: Call): FoodMenuItemData[] {
  // Modifiers map a choice's code to its options and their counts, so the option codes are the
  // inner keys. A line for "soup" with { size: { large: 1 } } yields "soup" and "large".
  const codes = new Set(
    lines.flatMap(({ itemCode, modifiers }) => [itemCode, ...Object.values(modifiers).flatMap(Object.keys)]),
  );
  // Names come from the restaurant's menu as built now, in the language of this call. It works for
  // options as well because menuOf lists them among its items. A code that the menu no longer
  // holds is left out.
  return (menuOf(restaurant, call).items ?? [])
    .filter(({ itemCode }) => codes.has(itemCode))
    .map(({ itemCode, name }) => ({ itemCode, name }));
}

const cardTypes: Readonly<Record<string, string>> = {
  VISA: "Visa",
  MASTERCARD: "Mastercard",
  AMEX: "American Express",
};

function usedCard({ session, basket }: FoodOrder, call: Call) {
  // Undefined spreads to nothing in detailsAnswer, so orders paid in another way carry no card
  // fields.
  if (session.prepaidPaymentMethodCode !== PaymentMethods.CC) return undefined;
  // The card is looked up among those the customer has now. If it is not there any more, the
  // details go out without it.
  const card = cardsOf(call).find(({ id }) => id === basket.wishes.card);
  return card && { creditCardType: cardTypes[card.ccType ?? ""], creditCardMask: card.ccMasked };
}

function detailsAnswer(order: FoodOrder, call: Call): FoodOrderDetailsData {
  const { session, address, basket } = order;
  // Takes out what must not pass through as it is: the session's own items and code are dropped,
  // and the wallet amount goes out below under another name and with its sign turned, so 15
  // becomes -15. All the other fields of the session reach the app through sums, including any
  // added later.
  const { items: _, walletAmount = 0, deliveryPreferences, checkoutSessionCode: __, ...sums } = session;
  const isScheduled = Boolean(basket.scheduleAt);
  // The order of the spreads matters: listed comes after sums and wins where both have a field.
  // The error text goes with a rejected order only, the rating with a delivered one only.
  return {
    ...sums,
    ...listed(order, call),
    orderRef: order.nr,
    ...(isScheduled && { schedulingSlotSize: 30 }),
    menuInfo: { items: orderedItems(order, call) },
    orderWalletAmount: -walletAmount,
    ...usedCard(order, call),
    deliveryPreferenceInfo: deliveryPreferences?.map(({ name, value }) => ({ name, choice: value === true })),
    addressCode: address?.addressCode,
    addressVersion: address?.addressVersion,
    ...(statusOf(order) === "rejected" && {
      failedErrorMsg: speakTo(call)(
        "The restaurant had too many orders. You have not been charged.",
        "كانت لدى المطعم طلبات كثيرة. لم يتم خصم أي مبلغ منك.",
      ),
    }),
    ...(statusOf(order) === "delivered" && { rating: ratingOf(order, call) }),
    isVipCustomer: false,
    estimate: { isDelayed: false },
  };
}

/**
 * The invoice is in English whatever the language of the call. An empty row separates its parts.
 */
function invoiceRows({ nr, placedAt, basket, session }: FoodOrder, { country }: Call): Row[] {
  const price = (sum: number) => sumWords(sum, country).en.replace("\u00a0", " ");
  // The session holds amounts, which pass through fils before price can word them. The sums of
  // unitPrices are in that unit already.
  const { orderSubtotalDiscounted = 0, orderRiderTip = 0, orderTotal = 0 } = session;
  // Delivery and service is what remains of the total without the dishes and the tip: a total of
  // 58 with dishes for 45 and a tip of 5 leaves 8. The tip has to be taken off because it gets a
  // row of its own.
  return [
    headOf(nr, placedAt, country),
    [basket.restaurant.name.en],
    [],
    ...basket.lines.map((line): Row => {
      const dish = basket.restaurant.menu.find(({ code }) => code === line.itemCode);
      // The sale price, unlike the full one in itemsOf: two of a dish sold at 15 instead of 20
      // make 30 here.
      const each = unitPrices(line, basket.restaurant, country).sale;
      return [`${line.qty} x ${dish?.name.en ?? line.itemCode}`, price(each * line.qty)];
    }),
    [],
    ["Delivery and service", price(fils(orderTotal - orderSubtotalDiscounted - orderRiderTip))],
    ...(orderRiderTip > 0 ? [["For the rider", price(fils(orderRiderTip))] satisfies Row] : []),
    ["Total, with VAT", price(fils(orderTotal))],
  ];
}

/**
 * Accepts whole numbers from 1 to most. A missing value or a number sent as text is a bad request
 * too, and is neither converted nor given a default.
 */
function readCount(value: unknown, most: number): number {
  if (typeof value !== "number" || !Number.isInteger(value) || value < 1 || value > most) throw badRequest();
  return value;
}

const folder = "POST /_svc/mp-food-api-mpzarn/order";

export const routes: Routes = {
  [`${folder}/orders`]: (call) => {
    const { year, page, limit } = readFields(call);
    const size = readCount(limit, 100);
    // Pages count from 1: page 3 with a limit of 20 starts at index 40. A page past the end gives
    // an empty list, not an error.
    const start = (readCount(page, 1000) - 1) * size;
    // Without a year all orders count. The comparison is strict, so a year sent as text matches
    // none.
    const orders = foodOrdersOf(call).filter(
      ({ placedAt }) => year === undefined || new Date(placedAt).getFullYear() === year,
    );
    return json({
      data: orders.slice(start, start + size).map((order): FoodMyOrderData => listed(order, call)),
    });
  },
  // An order number that is not among the caller's orders ends in findFoodOrder's not-found error,
  // before any answer is built.
  [`${folder}/details`]: (call) =>
    json({ data: detailsAnswer(findFoodOrder(call, readFields(call).orderNr), call) }),
  [`${folder}/customer-invoice-token`]: (call) =>
    json(issueInvoice(invoiceRows(findFoodOrder(call, readFields(call).orderNr), call))),
};
