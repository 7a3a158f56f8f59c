/*
 * Checks what the slots screen does when the server never answers a change of the delivery time.
 * The screen is opened with the cart on today, tomorrow is confirmed, and the cart loaded
 * afterwards decides whether the customer is alerted.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { silence } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { CartActions } from "../../../../src/cart/CartActions";
import { cartBasket } from "../../../../src/cart/CartService";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { DailyDeliverySlotsScreen } from "./DailyDeliverySlotsScreen/DailyDeliverySlotsScreen";

beforeEach(() => {
  Marketplace._isDailyV2 = false;
});
// Marketplace and basket are shared state, so they are put back after each test.
afterEach(() => {
  Marketplace._isDailyV2 = true;
  Marketplace._selectedMarketplace = "zarn";
  cartBasket.forget();
});

/**
 * The code is "morning" on every day, so only the date tells two of these slots apart.
 */
const morning = (deliveryDate: string, deliveryDateParam: string) => ({
  deliveryDate,
  deliveryDateParam,
  deliveryTimeSlotCode: "morning",
  deliveryTimeSlotName: "8-11",
});
const [today, tomorrow] = [morning("2031-05-01", "Today"), morning("2031-05-02", "Tomorrow")];
/**
 * The group's key 0 matches the groupIx that the screen is opened with.
 */
const cartFor = (slot: typeof today) => ({ cartCount: 1, items: [], deliverySlotGroup: { 0: slot } });

// In the first row the reloaded cart still has today, so the change failed and one alert is due.
// In the second it has tomorrow, so the change did arrive and no alert may come. Comparing codes
// alone would pass the first row as a success.
test.each([
  ["isn't", today, 1],
  ["is", tomorrow, 0],
])(
  "where the answer was lost, the same time on another day counts if it %s in the cart",
  async (_, slot, alerts) => {
    const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
    // The spy is shared by both rows; without this the second would count the alert of the first.
    alert.mockClear();
    const { server } = await showScreen(
      DailyDeliverySlotsScreen,
      { groupIx: 0, deliverySlots: [today, tomorrow] },
      {
        marketplace: "daily",
        answers: { "cart-delivery-slot": silence, "get-cart-data": cartFor(slot) },
        actions: [CartActions.getCartDataSuccess(cartFor(today))],
      },
    );
    await press(/Tomorrow/, "radio");
    await press("Confirm this time");
    await settle(50);
    expect(server.bodies[0]).toEqual({
      groupIx: 0,
      deliveryTimeSlotCode: "morning",
      deliveryDate: "2031-05-02",
    });
    expect(alert).toHaveBeenCalledTimes(alerts);
  },
);
