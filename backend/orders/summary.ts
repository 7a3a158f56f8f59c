/*
 * Builds the summary page of one order from its invoice, payment, address and items. Active items
 * are grouped by the parcels they travel in, and cancelled ones follow in groups of their own. The
 * order's stage and whether anything is still active decide if the page refreshes itself and
 * offers a change of address.
 */
import type { OrderSummaryData, SummaryEntry } from "../../src/orders/OrderSummaryData";
import { fils, sumWords } from "../cart/money";
import type { Call } from "../http";
import type { Words } from "../words";
import { deliveryMessage, itemOf, preferenceOf, shipmentOf } from "./answers";
import { hasInvoice } from "./invoice";
import { activeItems, isCancelled, isChangeable, type Order, parcelsOf, stageOf } from "./record";
import { shownAddress } from "./shownAddress";
import { stageWords, summaryWords, words } from "./words";

function entriesOf({ invoice }: Order, { country, language }: Call): SummaryEntry[] {
  // Zero and absent amounts are hidden unless the caller insists. Delivery does: fees of 0 and 0
  // still give an entry, which reads as free.
  const entry = (title: Words, amount: number | undefined, isShown = Boolean(amount)): SummaryEntry[] =>
    isShown
      ? [
          {
            title: title[language],
            amount: (amount ? sumWords(fils(amount), country) : summaryWords.free)[language],
          },
        ]
      : [];
  // Discounts are stored as positive amounts and negated below. The defaults keep that arithmetic
  // from yielding NaN when a field is absent.
  const { subtotal, discountCoupon = 0, feeShipping = 0, feeDartex = 0, customs, total = 0 } = invoice;
  const { feePayment, donation, discountCredit = 0 } = invoice;
  return [
    ...entry(summaryWords.subtotal, subtotal),
    ...entry(summaryWords.coupon, -discountCoupon),
    ...entry(summaryWords.delivery, feeShipping + feeDartex, true),
    ...entry(summaryWords.customs, customs),
    ...entry(summaryWords.cash, feePayment),
    ...entry(summaryWords.donation, donation),
    ...entry(summaryWords.credits, -discountCredit),
    {
      title: `<b>${summaryWords.total[language]}</b>`,
      message: summaryWords.withTax[language],
      amount: `<b>${sumWords(fils(total), country)[language]}</b>`,
    },
  ];
}

/** An order as a whole: what it cost, how it was paid, and what travels together. */
export function summaryAnswer(order: Order, call: Call): OrderSummaryData {
  const { language } = call;
  // Read once for the whole order, since its parcels are copies with the same begun and so share
  // the stage.
  const stage = stageOf(order);
  const isOpen = stage !== "delivered" && !isCancelled(order);
  const { paymentMethodCode, cardType, cardMask, emi } = order;
  // An undivided or delivered order comes back as a single parcel. If all its items are cancelled
  // that parcel is empty, and it is filtered out of itemGroups below.
  const parcels = parcelsOf(order).map((parcel) => ({
    text: stageWords[stage][language],
    // The app makes a bullet of the full stop.
    subText: `${deliveryMessage(parcel, call)} . ${shipmentOf(parcel)}`,
    items: activeItems(parcel).map((item) => itemOf(item, parcel, call)),
    orderNr: order.nr,
    shipmentNr: stage === "delivered" || parcel.parcel ? shipmentOf(parcel) : undefined,
  }));
  // Taken from the order and not from the parcels, because parcelsOf leaves out a parcel whose
  // items are all cancelled.
  const cancelled = order.items
    .filter((item) => item.cancelled)
    .map((item) => ({
      text: stageWords.cancelled[language],
      items: [itemOf(item, order, call)],
      orderNr: order.nr,
      itemNr: item.nr,
    }));
  // While the order is open the address action stays visible. From "dispatched" on, nine minutes
  // after begun, it carries an error message, as isChangeable is false by then.
  return {
    metadata: isOpen ? { pageRefreshSec: 20 } : {},
    invoice: { sections: [{ title: summaryWords.invoice[language], entries: entriesOf(order, call) }] },
    payment: { paymentMethodCode, cardType: cardType?.toUpperCase(), cardMask, emi },
    itemGroups: [...parcels.filter(({ items }) => items.length > 0), ...cancelled],
    shippingPreferences: { delivery: order.leaveAtDoor ? [preferenceOf(order, call)] : [] },
    shippingAddress: shownAddress(order, call),
    actions: isOpen
      ? {
          update_address: {
            text: words.change[language],
            errorMessage: isChangeable(order) ? undefined : words.onItsWay[language],
          },
        }
      : {},
    hasInvoices: hasInvoice(order),
  };
}
