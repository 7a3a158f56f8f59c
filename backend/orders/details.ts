/*
 * Gathers all that the page of a single order shows. The items are divided into those still
 * waiting, those in parcels and those cancelled, and the same few conditions decide which buttons
 * and notes go with them. Each item is written by itemOf, whichever group it lands in. An order
 * that can be changed has its items waiting, and one that can't, and isn't cancelled, shows them
 * by parcel.
 */
import type { OrderDetailsData, OrderShipmentData } from "../../src/orders/OrderData";
import { OrderStatusValues } from "../../src/store/statuses";
import { priceWords } from "../cart/money";
import { charityOf } from "../checkout/charity";
import type { Call } from "../http";
import { page, productRow, section } from "../pages/pieces";
import { ticketingOf } from "../tickets";
import { deliveryMessage, driverActions, itemOf, preferenceOf, say, shipmentOf } from "./answers";
import { hasInvoice } from "./invoice";
import {
  activeItems,
  isCancelled,
  isChangeable,
  type Order,
  type OrderedItem,
  parcelsOf,
  stageOf,
} from "./record";
import { shownAddress } from "./shownAddress";
import { detailsWords, stageWords, words } from "./words";

const { SHIPPED, OUT_FOR_DELIVERY, DELIVERED } = OrderStatusValues;

/**
 * Takes a parcel in the form of an order, so the functions for orders serve for it too.
 */
function parcelOf(order: Order, call: Call): OrderShipmentData {
  const stage = stageOf(order);
  // The status knows just three values, so a parcel that is packed but not yet out counts as
  // shipped. The text beside it still names the true stage.
  return {
    shipmentNr: shipmentOf(order),
    status: stage === OUT_FOR_DELIVERY || stage === DELIVERED ? stage : SHIPPED,
    statusDisplay: say(stageWords[stage], call),
    deliveryMessage: `<p>${deliveryMessage(order, call)}</p>`,
    items: activeItems(order).map((item) => itemOf(item, order, call)),
    actions: driverActions(order, call),
  };
}

/** What the customer is told about items that don't come. */
function cancellationMessage(gone: readonly OrderedItem[], { country, language }: Call): string | undefined {
  // Prices are for one piece and in hundredths: two pieces at 1500 and one at 500 make 3500.
  const sum = gone.reduce((total, { price, line }) => total + price * line.quantity, 0);
  const amount = priceWords(sum, country)[language];
  // Without cancelled items there is no message at all, rather than one about a sum of zero.
  if (gone.length === 0) return undefined;
  return { en: `You don't pay ${amount} for what is cancelled.`, ar: `لن تدفع ${amount} مقابل ما أُلغي.` }[
    language
  ];
}

export const reviewPrompts = (call: Call) => ({
  orderdetails_cta_seller: say(detailsWords.seller, call),
  orderdetails_desc_seller: say(detailsWords.sellerText, call),
  orderdetails_cta_delivery: say(words.reviewDelivery, call),
  orderdetails_desc_delivery: say(words.reviewDeliveryText, call),
  orderdetails_cta_product: say(words.reviewProduct, call),
  orderdetails_desc_product: say(words.reviewProductText, call),
});

/** Everything about an order. */
export function detailsAnswer(order: Order, call: Call): OrderDetailsData {
  // Shared by the waiting and the cancelled items, so both have the same shape.
  const records = (items: readonly OrderedItem[]) => items.map((item) => itemOf(item, order, call));
  const canChange = isChangeable(order);
  // Decides between the two lists below: the active items are either all pending or all in
  // shipments, so none is shown twice.
  const isPacked = !canChange && !isCancelled(order);
  // Reviews are open only for what has arrived, and a cancelled order is kept out whatever its
  // stage.
  const isThere = stageOf(order) === DELIVERED && !isCancelled(order);
  const active = activeItems(order);
  // Includes single items cancelled from an order that otherwise goes on.
  const gone = order.items.filter(({ cancelled }) => cancelled);
  const { paymentMethodCode, cardType, cardMask, emi, invoice } = order;
  // The note about one parcel needs at least two active items, as a single one can't be combined
  // with anything. The delivery wish is offered while the order can be changed, and later only if
  // it was set. The charity appears only with a donation on the invoice.
  return {
    orderNr: order.nr,
    createdAt: new Date(order.placedAt).toISOString(),
    cancellationMessage: cancellationMessage(gone, call),
    hasInvoices: hasInvoice(order),
    shippingAddress: shownAddress(order, call),
    shippingFlags:
      active.length > 1 && parcelsOf(order).length === 1
        ? [{ code: "SHIPMENT_CONSOLIDATION", name: say(detailsWords.oneParcel, call) }]
        : [],
    shippingPreferences: { delivery: canChange || order.leaveAtDoor ? [preferenceOf(order, call)] : [] },
    giftMessage: order.address.type === "gift" ? say(detailsWords.gift, call) : undefined,
    isAddressChangeable: canChange,
    isReviewable: isThere,
    isCancellable: canChange,
    isRescheduleAllowed: canChange,
    reviewPrompts: reviewPrompts(call),
    supportTicketing: ticketingOf(order, call),
    itemsPending: isPacked ? [] : records(active),
    isItemsPendingConfirmed: stageOf(order) !== "processing",
    shipments: isPacked ? parcelsOf(order).map((parcel) => parcelOf(parcel, call)) : [],
    itemsCancelled: records(gone),
    itemsPaymentFailed: [],
    paymentMethodCode,
    cardType: cardType?.toUpperCase(),
    cardMask,
    emi,
    tradeinRef: order.tradeInRef,
    invoice,
    charity: invoice.donation ? charityOf(call) : undefined,
    cms: page("/account-order-details", [
      section([productRow(call, detailsWords.more, "/deals")], undefined, "bottom"),
    ]),
  };
}
