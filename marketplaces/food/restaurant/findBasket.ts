import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../src/api/isRefusal";
import { showGenericError } from "../../../src/api/showGenericError";
import { hasAddressCode } from "../../../src/marketplace/requestContext";
import { isUnsettled } from "../../../src/ordering/placeOrder";
import { hasAnswer, hasExpired } from "../basketFailures";
import { foodOrders } from "../checkout/foodOrders";
import { createBasket } from "../createBasket";
import { FoodCheckoutService } from "../FoodServices";
import type { RestaurantPage } from "./RestaurantPage";

/** Makes a guest's basket that of the customer who has signed in. */
export async function takeOverGuestBasket(page: RestaurantPage): Promise<void> {
  const guestCheckoutSessionCode = page.state.sessionCode;
  try {
    const { data } = await createBasket(page.getBasketOrigin(), { guestCheckoutSessionCode });
    page.onUpdateSession(data.data);
  } catch (failure) {
    if (hasExpired(failure)) page.onSessionExpire();
    throw failure;
  }
}

async function reset(page: RestaurantPage, code: string): Promise<void> {
  // Whoever is still at the checkout may be paying for it.
  if (!page.navigator.screenIsCurrentlyVisible()) {
    page.shouldLoadOnAppear = true;
    return;
  }
  try {
    const { data } = await FoodCheckoutService.resetCheckoutSession(code);
    page.onSessionExpire();
    if (!data.data.orderNr) page.onUpdateSession(data.data);
  } catch {
    page.onSessionExpire();
  }
}

async function read(page: RestaurantPage, code: string): Promise<void> {
  const { baskets } = page;
  try {
    const { data } = await FoodCheckoutService.getCheckoutSession(code);
    const isOpen = await isUnsettled(foodOrders, code);
    if (baskets !== page.baskets) return;
    if (!data.data) page.onSessionExpire();
    // Until its payment has ended it stays a basket: the checkout goes on where it was left.
    else if (isOpen) page.onUpdateSession({ ...data.data, orderNr: undefined });
    else if (data.data.orderNr) await reset(page, code);
    else page.onUpdateSession(data.data);
  } catch (failure) {
    if (!hasAnswer(failure)) throw failure;
    page.onSessionExpire();
  }
}

/** The basket that a restaurant's answer names, or what has become of the one that was held. */
export async function findBasket(page: RestaurantPage, named: string, held: string): Promise<void> {
  if (hasAddressCode() && page.hasGuestBasket() && page.countUnits() > 0) {
    try {
      await takeOverGuestBasket(page);
    } catch (failure) {
      if (!isRefusal(failure)) throw failure;
      // It may have been taken over before, and only the answer been lost.
      if (hasExpired(failure) && named) await read(page, named);
      // Else it can't be brought to the new address, and stays as it is for another one.
      else showGenericError(getDefaultApiError(failure));
    }
  } else if (named) await read(page, named);
  else if (held) await ((await isUnsettled(foodOrders, held)) ? read : reset)(page, held);
}
