import type { OrderKind } from "./OrderKind";

/**
 * Every kind of order under its name, so that the next start can ask how one ended that was left open. The code comes
 * when there is one. Some kinds depend on the basket that the order was remembered with.
 */
// biome-ignore lint/suspicious/noExplicitAny: each kind has orders of its own
export const kinds: Readonly<Record<string, (basket?: string) => Promise<OrderKind<any>>>> = {
  shop: async () => (await import("../checkout/shopOrders")).shopOrders,
  firstCheckout: async () => (await import("../checkout/firstOrders")).firstOrders(),
  tradeIn: async () => (await import("../checkout/firstOrders")).tradeInOrders(),
  daily: async () => (await import("../checkout/firstOrders")).dailyOrders(),
  topUp: async (amount) => (await import("../wallet/topUpOrders")).topUpOrders(Number(amount) || undefined),
  giftCards: async () => (await import("../giftcards/giftCardOrders")).giftCardOrders,
  membership: async () => (await import("../membership/membershipOrders")).membershipOrders,
  groceries: async () => (await import("../../marketplaces/daily/checkout/groceryOrders")).groceryOrders,
  gameCards: async () => (await import("../gamecards/gameCardOrders")).gameCardOrders,
  food: async () => (await import("../../marketplaces/food/checkout/foodOrders")).foodOrders,
  instant: async () => (await import("../../marketplaces/instant/orders/instantOrders")).instantOrders,
  instantTip: async () => (await import("../../marketplaces/instant/tips/tipOrders")).tipOrders(),
  hastio: async () => (await import("../../marketplaces/hastio/orders/hastioOrders")).hastioOrders,
  moneyTopUp: async () => (await import("../../marketplaces/money/moneyOrders")).topUps(),
  moneyTransfer: async () => (await import("../../marketplaces/money/moneyOrders")).transfers(),
};
