import { CartActions } from "../cart/CartActions";
import { Marketplace } from "../marketplace/Marketplace";
import type { Place } from "../ordering/OrderKind";
import { OrderService } from "../orders/OrderService";
import { appStore } from "../store/appStore";
import { present } from "../utils/present";

export const ordersLink = "zarn://www.zarn.example/account/orders";

/** The numbers of the customer's orders, or nothing where the server can't tell them. */
export async function listOrderNumbers(place: Place): Promise<string[] | undefined> {
  const { data } = await OrderService.getOrdersV2(undefined, place);
  const groups = data?.dataGroups;
  return (
    groups && present(present(groups).flatMap((group) => present(group.data).map((card) => card.orderNr)))
  );
}

/** The same for groceries' first generation, whose newest orders come first. */
export async function listDailyOrderNumbers(place: Place): Promise<string[] | undefined> {
  const { data } = await OrderService.getDailyOrders({}, 1, place);
  return data?.orders && present(present(data.orders).map(({ orderNr }) => orderNr));
}

/** The general shop and the first generation of groceries show the same cart. */
export function readCart(): void {
  if (Marketplace.isZarn() || Marketplace.isDaily()) {
    appStore.dispatch(CartActions.getCartData(undefined, true));
  }
}
