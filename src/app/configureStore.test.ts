/*
 * Checks two promises of the complete store: what a reset clears and keeps, and that a failing
 * worker recovers without stopping others. The first test folds actions through the root reducer
 * alone; the second drives a real store with a fake platform and mocked services.
 */
import type { UnknownAction } from "redux";
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { CustomerActions } from "../account/CustomerActions";
import { CartActions } from "../cart/CartActions";
import { CartService } from "../cart/CartService";
import { MarketplaceActions } from "../marketplace/marketplaceSlice";
import { SettingsActions } from "../marketplace/settings";
import { WhoamiService } from "../marketplace/WhoamiService";
import { WhoamiActions } from "../marketplace/whoami";
import type { AppState } from "../store/AppState";
import { DeferredDeeplinkActions } from "../store/deferredDeeplink";
import { StoreActions } from "../store/StoreActions";
import { configureStore, rootReducer } from "./configureStore";

test("a store reset leaves nothing of the last customer and marketplace, and keeps what outlives a switch", () => {
  // An undefined state makes each slice return its initial value, the yardstick for the reset
  // below.
  const initial = rootReducer(undefined, { type: "" });
  // Some slices are filled by actions, the carts and search directly in the starting state.
  const filled = [
    WhoamiActions.getWhoamiSuccess({ experiences: [{ name: "zarn", config: {} }] }),
    MarketplaceActions.setSelectedMarketplaceInCommonBottomTab("food"),
    SettingsActions.getSettingsSuccess({ country: { code: "AE" } }),
    CustomerActions.signInSuccess({ id: 1, email: "a@b.example" }),
    DeferredDeeplinkActions.setDeeplink("/cart"),
  ].reduce<AppState>((state, action: UnknownAction) => rootReducer(state, action), {
    ...initial,
    cart: { ...initial.cart, count: 3 },
    groceryCart: { ...initial.groceryCart, isCouponLoading: true },
    instantCart: { ...initial.instantCart, cartData: { ...initial.instantCart.cartData, count: 1 } },
    search: { recentSearches: ["milk"], presearchCMS: [{ type: "bannerModule" }], presearchCMSFood: [] },
  });
  const reset = rootReducer(filled, StoreActions.reset());
  // Compares the whole state, so a slice that newly outlives a reset must be listed here. Within
  // search only the recent searches go.
  expect(reset).toEqual({
    ...initial,
    whoami: filled.whoami,
    marketplace: filled.marketplace,
    search: { ...filled.search, recentSearches: [] },
  });
});

test("a worker that fails is reported, starts again, and takes no other with it", async () => {
  const phone = fakePlatform();
  providePlatform(phone);
  const failure = new Error("unexpected");
  // The failed request is what brings the worker to its failure callback, where the test throws.
  vi.spyOn(WhoamiService, "getWhoami").mockRejectedValue(new Error("down"));
  const store = configureStore();
  const throwing = () => {
    throw failure;
  };
  // Thrown by the callback after the worker's own handling, as a broken screen would.
  store.dispatch(WhoamiActions.getWhoami(undefined, throwing));
  await vi.waitFor(() => expect(phone.crashReporter.captureException).toHaveBeenCalledWith(failure));

  // The same action again: the callback can only run if the worker was restarted after the throw.
  const afterwards = vi.fn();
  store.dispatch(WhoamiActions.getWhoami(undefined, afterwards));
  await vi.waitFor(() => expect(afterwards).toHaveBeenCalled());
  vi.spyOn(CartService, "addToCart").mockRejectedValue(new Error("down"));
  const onDone = vi.fn();
  store.dispatch(CartActions.addToCart("offer", 1, {}, onDone));
  // Called once and without arguments, although the service failed.
  await vi.waitFor(() => expect(onDone).toHaveBeenCalledExactlyOnceWith());
});
