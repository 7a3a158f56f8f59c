import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { HTBasketData } from "../basket/HTBasketData";
import { htNavigation } from "../navigation/htNavigation";

/** Opens the basket that an order was put into once more. Where that fails, the customer has been told. */
export async function openReOrder(
  navigator: ScreenNavigator,
  orderNr: string,
  reOrder?: (orderNr: string) => Promise<HTBasketData | undefined>,
): Promise<void> {
  const { storeCode, name } = (await reOrder?.(orderNr))?.storeInfo ?? {};
  if (storeCode && navigator.screenIsCurrentlyVisible()) htNavigation(navigator).goToBasket(storeCode, name);
}
