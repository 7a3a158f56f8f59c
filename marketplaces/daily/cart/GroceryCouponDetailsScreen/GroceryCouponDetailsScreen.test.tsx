/*
 * Opens the coupon sheet against a fake server, presses Apply, and checks what was sent and
 * whether the sheet closes. An answered request closes it, even if the cart in the answer carries
 * a coupon error; a failed one leaves it open.
 */
import { screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Refused, type Reply } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { groceryBasket } from "../../GroceryCartService";
import { GroceryCouponDetailsScreen } from "./GroceryCouponDetailsScreen";

// Keeps alerts from reaching the platform during the tests.
vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => {
  vi.useFakeTimers();
});
// The basket and the chosen marketplace are shared by the module, so they would leak into the next
// test.
afterEach(() => {
  vi.useRealTimers();
  groceryBasket.forget();
  Marketplace._selectedMarketplace = "zarn";
});

const cart = { count: 1, items: [{ pskuCode: "milk", qty: 1 }] };

// The last column says whether the sheet is expected to close.
test.each<[string, Reply, boolean]>([
  ["is in force", { ...cart, discount: { couponCode: "TEN" } }, true],
  ["is refused, which the cart says", { ...cart, discount: { error: { message: "Too old" } } }, true],
  ["can't be sent", new Refused("Down", 500), false],
])("a coupon that %s", async (_, reply, isClosed) => {
  // Has no end date, which is why no "Until" may be found below.
  const couponData = { couponCode: "TEN", title: "Ten off" };
  const { navigator, server } = await showScreen(
    GroceryCouponDetailsScreen,
    { couponData },
    { marketplace: "daily", answers: { "coupon/set": reply, "cart/get": cart } },
  );
  await settle(1000);
  expect(screen.queryByText(/Until/)).toBeNull();
  await press("Apply");
  await settle(1000);
  // `bodies` and `asked` run in step: the place of the path gives the place of its body.
  expect(server.bodies[server.asked.findIndex((path) => path.endsWith("coupon/set"))]).toEqual({
    couponCode: "TEN",
  });
  expect(navigator.dismissOverlay.mock.calls.length > 0).toBe(isClosed);
});
