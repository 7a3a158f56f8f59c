import { InitUtil } from "../../../src/account/InitUtil";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../src/api/isRefusal";
import { hasAddressCode } from "../../../src/marketplace/requestContext";
import { ScreenState } from "../../../src/store/states";
import { hasExpired } from "../basketFailures";
import type { FoodCheckoutSessionData } from "../FoodCheckoutSessionData";
import { takeOverGuestBasket } from "./findBasket";
import { changeDeliveryType, scheduleDelivery } from "./orderingMode";
import { pressMenuItem } from "./pressMenuItem";
import type { RestaurantPage } from "./RestaurantPage";

/** The sheet with the question has to be gone before the checkout comes. */
const untilSheetIsGone = 100;

/** Asks once more about what is easily forgotten: the time, and that the customer has to come for it. */
function confirmCheckoutNavigation(page: RestaurantPage, goOn: () => void): void {
  const { restaurant, checkoutSessionData } = page.state;
  if (restaurant.scheduleAt) {
    void page.navigator.showOverlay({
      screen: "zarn.FoodCheckoutConfirmationOverlayScreen",
      passProps: {
        message: checkoutSessionData.generated?.schedulingDisclaimerMessage,
        onConfirm: goOn,
        onDeny: () => void scheduleDelivery(page, null),
      },
    });
  } else if (restaurant.deliveryType === "self_pickup") {
    void page.navigator.showOverlay({
      screen: "zarn.FoodPickupOverlayScreen",
      passProps: {
        onSuccess: () => void setTimeout(goOn, untilSheetIsGone),
        onDismiss: () => void changeDeliveryType(page, "default", goOn),
      },
    });
  } else goOn();
}

function showCheckoutScreen(page: RestaurantPage): void {
  const { context, sourceIsHomeScreen, campaignId } = page.visit;
  void page.navigator.push({
    screen: "zarn.FoodCheckoutScreen",
    passProps: {
      sessionCode: page.state.sessionCode,
      restaurantData: page.getRestaurantMappedData(),
      context,
      sourceIsHomeScreen,
      campaignId,
      onRecommendedItemPress: (
        itemCode: string,
        onUpdate?: (session: FoodCheckoutSessionData) => void,
        change?: 1 | -1,
      ) => pressMenuItem(page, itemCode, { onUpdate }, change, false),
      onUpdateSessionSuccess: page.onUpdateSession,
    },
    options: { bottomTabs: { visible: false, drawBehind: true } },
  });
}

/** A new customer's address is known as soon as the server has said who is there. */
const addressIsKnown = () =>
  new Promise<void>((resolve) => {
    const actions = InitUtil.getWhoamiActions();
    if (hasAddressCode() || !actions) resolve();
    else actions.getWhoami(() => resolve(), resolve);
  });

async function takeOver(page: RestaurantPage): Promise<void> {
  try {
    await takeOverGuestBasket(page);
  } catch (failure) {
    if (!hasExpired(failure)) throw failure;
    // It may have been taken over before, and only the answer been lost.
    await page.load({});
    if (page.countUnits() === 0) throw failure;
  }
}

/** Opens the checkout, with a guest's basket made the customer's on the way. */
async function openCheckout(page: RestaurantPage): Promise<void> {
  page.isTakingOver = page.hasGuestBasket();
  await page.inTurn(async () => {
    const wasGuests = page.hasGuestBasket();
    try {
      if (wasGuests) {
        page.set({ screenState: ScreenState.LOADING });
        await addressIsKnown();
        await takeOver(page);
        page.set({ screenState: ScreenState.SUCCESS, requestErrorType: undefined });
      }
      page.isTakingOver = false;
    } catch (failure) {
      page.set({
        screenState: ScreenState.ERROR,
        message: getDefaultApiError(failure),
        requestErrorType: isRefusal(failure) ? undefined : "SESSION_CONVERSION_FAILED",
      });
      return;
    } finally {
      page.shouldSkipReload = false;
    }
    // The customer may have gone back meanwhile.
    if (!page.isOpen || !page.state.sessionCode) return;
    showCheckoutScreen(page);
    if (wasGuests) page.reload();
  });
}

let presses = 0;

/** Confirmations first, then sign-in, address and phone, then the checkout. */
export function goToCheckout(page: RestaurantPage, isRetry = false): void {
  presses += 1;
  const mine = presses;
  const goOn = () => {
    page.shouldSkipReload = page.hasGuestBasket();
    InitUtil.handleRequiredInfo(
      page.navigator,
      () => goToCheckout(page, true),
      () => {
        // Who got impatient and pressed again wants one checkout, not two.
        if (mine === presses) void openCheckout(page);
      },
    );
  };
  if (isRetry) goOn();
  else confirmCheckoutNavigation(page, goOn);
}
