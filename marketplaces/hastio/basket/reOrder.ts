import type { HTBasketData } from "./HTBasketData";
import { HTBasketService } from "./HTBasketService";
import { heldIn, showBasket } from "./StoreBasket";

/** Fills a basket with the products of an earlier order, also on the screens that show it. */
export async function reOrder(orderNr: string): Promise<HTBasketData | undefined> {
  const { basket } = heldIn(await HTBasketService.reOrder({ orderNr })).data;
  const { storeCode } = basket?.storeInfo ?? {};
  if (storeCode) showBasket(storeCode, basket);
  return basket;
}
