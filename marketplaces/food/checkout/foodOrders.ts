import { I18n } from "../../../src/i18n/I18n";
import type { BasketAnswer, OrderKind } from "../../../src/ordering/OrderKind";
import { present } from "../../../src/utils/present";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import type { FoodPlacedOrder } from "../FoodCheckoutService";
import { FoodCheckoutOrderStatus } from "../FoodConstants";
import { FoodCheckoutService } from "../FoodServices";
import { groupOfOrder } from "./orderStatus";
import { groupOfPayment } from "./paymentStatus";

export interface FoodOrder extends FoodPlacedOrder {
  /** There is nothing to pay before it comes: with its number it is placed. */
  isTaken?: boolean;
}

/** The number of the order that a refused reset was for. */
export function orderNumberIn(refusal: unknown): string | undefined {
  const { response } = (refusal ?? {}) as {
    response?: { data?: { error?: { order_nr?: unknown } | null } | null };
  };
  const number = response?.data?.error?.order_nr;
  return ["string", "number"].includes(typeof number) ? `${number}` : undefined;
}

/** Each basket names the order that has come of it. Where there is none, a reset makes sure that none will. */
async function askBasket(code: string, isAnswered = false): Promise<BasketAnswer> {
  const { data } = await FoodCheckoutService.getCheckoutSession(code);
  const { orderNr: orderNumber, items } = data.data;
  const canOrder = present(items).length > 0;
  if (orderNumber || !isAnswered) return { canOrder, orderNumber };
  try {
    await FoodCheckoutService.resetCheckoutSession(code);
    return { canOrder, isFinal: true };
  } catch (error) {
    return { canOrder: false, orderNumber: orderNumberIn(error) };
  }
}

/** An order in the server's words. */
export async function readOrder(orderNumber: string): Promise<{ data?: FoodOrder }> {
  const { data } = await FoodCheckoutService.getOrder(orderNumber);
  return { data: withoutNulls(data?.data) };
}

const { pending, pending_acceptance, confirmation } = FoodCheckoutOrderStatus;
const beforeAcceptance: readonly unknown[] = [pending_acceptance, confirmation];

/**
 * Some servers call an order placed that still waits for its payment: until the restaurant has accepted it, that is
 * asked, too. Without an answer nobody knows.
 */
async function isUnpaid({ orderStatusCode, paymentClientSecret }: FoodOrder): Promise<boolean> {
  if (!paymentClientSecret || !beforeAcceptance.includes(orderStatusCode)) return false;
  const { data } = await FoodCheckoutService.getPaymentIntent(paymentClientSecret);
  if (!data?.status) throw new Error("A payment without a status");
  return groupOfPayment(data.status) !== "paid";
}

export const foodOrdersLink = "zarn://food.zarn.example/orders";

export const foodOrders: OrderKind<FoodOrder> = {
  name: "food",
  getStatus: async (orderNumber) => {
    const { data } = await readOrder(orderNumber);
    return { data: data && (await isUnpaid(data)) ? { ...data, orderStatusCode: pending } : data };
  },
  standingOf: ({ isTaken, orderStatusCode, paymentClientSecret: clientSecret }) => {
    const group = isTaken ? "placed" : groupOfOrder(orderStatusCode);
    if (group !== "placing") return group;
    return clientSecret ? { clientSecret } : "pending";
  },
  reasonOf: () => I18n.t("food_order_canceled"),
  linkTo: (orderNumber) => (orderNumber ? `${foodOrdersLink}/tracking/${orderNumber}` : foodOrdersLink),
  pace: 1000,
  getPayment: FoodCheckoutService.getPaymentIntent,
  askBasket: ({ basket = "", isAnswered }) => askBasket(basket, isAnswered),
};
