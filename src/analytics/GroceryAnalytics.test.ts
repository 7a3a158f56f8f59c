/*
 * Checks which delivery slot grocery events carry, that a failure in tracking stays away from the
 * caller, and what is reported of a failed order. The store's state is mocked, and the events are
 * read where they would enter `AnalyticsZAT.track`.
 */
import { AxiosError, type AxiosResponse } from "axios";
import { beforeEach, expect, test, vi } from "vitest";
import type { AppState } from "../store/AppState";
import { appStore } from "../store/appStore";
import { AnalyticsZAT } from "./AnalyticsZAT";
import { GroceryAnalytics } from "./GroceryAnalytics";

/**
 * `trackPage` is left real and calls `track`, so page events are caught here too, under their
 * "page_" names.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const state = vi.spyOn(appStore, "getState");
/**
 * The mocked state outlasts a test, because only `track` is cleared between them.
 */
const holdSlot = (deliverySlot?: object) =>
  state.mockReturnValue({ groceryCart: { cartData: { deliverySlot } } } as unknown as AppState);

// `void` keeps the mock from being returned: Vitest would call a returned function as a cleanup.
beforeEach(() => void track.mockClear());

test("events carry the cart's own slot, and pages that of their caller first", () => {
  holdSlot({ code: "s1", deliveryDate: "2026-03-04" });
  GroceryAnalytics.trackZAT("event", { deliverySlot: "s2" });
  GroceryAnalytics.trackZATPage("page", { deliverySlot: "s2" });
  GroceryAnalytics.trackZATPage("page");
  expect(track.mock.calls).toEqual([
    ["event", { deliverySlot: "s1", deliverySlotDate: "2026-03-04" }],
    ["page_page", { deliverySlot: "s2" }],
    ["page_page", { deliverySlot: "s1" }],
  ]);
});

// The first event is lost with the error from the store, so only the second is recorded. `toEqual`
// overlooks its undefined slot fields.
test("no event fails its caller", () => {
  state.mockImplementation(() => {
    throw new Error("No store");
  });
  expect(() => GroceryAnalytics.trackZAT("event")).not.toThrow();
  holdSlot();
  GroceryAnalytics.trackZAT("event");
  expect(track.mock.calls).toEqual([["event", {}]]);
});

test("an order's error is reported without what was sent and answered", () => {
  holdSlot();
  const response = { status: 502, data: { card: "4111" }, headers: { cookie: "secret" } };
  const error = new AxiosError("Bad gateway", "", undefined, {}, response as unknown as AxiosResponse);
  GroceryAnalytics.trackOrderError("place_order", { total: 12 }, error);
  expect(track.mock.calls[0]?.[1]).toEqual({
    step: "place_order",
    request: { total: 12 },
    message: "Bad gateway",
    status: 502,
  });
});
