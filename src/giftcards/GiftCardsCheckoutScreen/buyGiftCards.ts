/*
 * Turns an order draft into a buy request and gives placeByCard the steps that are particular to
 * gift cards: how to send the order, where its number and payment secret stand in the answer, and
 * which status screen to push. While sending, it also stores the secret with giftCardPayments and
 * reports the order to analytics.
 */
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { type CardAndCode, type CheckoutVisit, placeByCard } from "../../ordering/byCard/placeByCard";
import type { GiftCardBuyRequest, GiftCardCategory, GiftCardOrderDraft } from "../GiftCardData";
import { GiftCardsService } from "../GiftCardsService";
import { giftCardOrders } from "../giftCardOrders";
import { giftCardPayments } from "../giftCardPayments";

interface Purchase extends CardAndCode, CheckoutVisit {
  orderDetails: GiftCardOrderDraft;
  selectedCategory: GiftCardCategory;
}

const requestOf = (order: GiftCardOrderDraft): GiftCardBuyRequest => ({
  amount: order.giftCardAmount,
  currency_code: order.currency_code,
  quantity: order.qty,
  theme_code: order.selectedTheme.theme_code,
  delivery_option: 1,
  receiver_email: order.receiverEmail,
  receiver_name: order.receiverName,
  is_for_self: order.forSelf,
});

function track(order: GiftCardOrderDraft, { category_code: category }: GiftCardCategory, orderId?: string) {
  AnalyticsZAT.track("giftcard_place_order", {
    type: order.forSelf ? "buy_self" : "gift_friend",
    theme_code: order.selectedTheme.theme_code,
    category,
    amt: order.giftCardAmount,
    qty: order.qty,
    order_id: orderId,
  });
}

/** Orders gift cards and pays them, once. */
export const buyGiftCards = ({ orderDetails, selectedCategory, ...purchase }: Purchase) =>
  placeByCard(giftCardOrders, {
    ...purchase,
    // If buy rejects, nothing is kept or tracked. An answer without an order id is still tracked,
    // with order_id undefined, but its secret is not kept.
    send: async () => {
      const { data } = await GiftCardsService.buy(requestOf(orderDetails));
      const { order_id: orderId, client_secret: secret } = data?.data ?? {};
      // Done before the answer is returned, so the secret is stored by the time placeByCard learns
      // the order id. The status screen is passed the id alone.
      if (orderId && secret) giftCardPayments.keep(orderId, secret);
      track(orderDetails, selectedCategory, orderId);
      return { data: data?.data };
    },
    numberOf: (answer) => answer?.order_id,
    // An empty answer stays empty here and doesn't become an order with undefined fields.
    orderOf: (answer) => answer && { order_nr: answer.order_id, client_secret: answer.client_secret },
    showStatus: (orderId) =>
      void purchase.navigator.push({ screen: "zarn.GiftCardsPaymentStatusScreen", passProps: { orderId } }),
  });
