import { CartActions } from "../cart/CartActions";
import { EventEmitter } from "../links/EventEmitter";
import { Marketplace } from "../marketplace/Marketplace";
import { entriesOf } from "../ordering/entriesOf";
import type { OrderEntry, Place } from "../ordering/OrderKind";
import { OrderService } from "../orders/OrderService";
import { appStore } from "../store/appStore";
import { present } from "../utils/present";

export const ordersLink = "zarn://www.zarn.example/account/orders";
export const openOrders = (): void =>
  EventEmitter.handleDeepLink({ link: ordersLink, payload: "inAppDeepLink" });

/** The customer's orders, or nothing where the server can't tell them. */
export async function listOrders(place: Place): Promise<OrderEntry[] | undefined> {
  const { data } = await OrderService.getOrdersV2(undefined, place);
  const groups = data?.dataGroups;
  return groups && entriesOf(present(groups).flatMap((group) => present(group.data)));
}

export const dateOf = async (orderNumber: string, place: Place): Promise<string | undefined> =>
  (await OrderService.getOrderDetails(orderNumber, place)).data?.createdAt;

/** The same for groceries' first generation, whose newest orders come first. */
export async function listDailyOrders(place: Place): Promise<OrderEntry[] | undefined> {
  const { data } = await OrderService.getDailyOrders({}, 1, place);
  return data?.orders && entriesOf(data.orders);
}

/** The general shop and the first generation of groceries show the same cart. */
export function readCart(): void {
  if (Marketplace.isZarn() || Marketplace.isDaily()) {
    appStore.dispatch(CartActions.getCartData(undefined, true));
  }
}
