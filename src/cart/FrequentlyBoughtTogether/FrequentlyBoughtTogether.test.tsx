/*
 * Covers ticking, buying, price display and impressions of the row of offers. The tests render it
 * through show with the real reducer and spied analytics, and play the server themselves by
 * calling the onDone callback found in the dispatched action. Timers are faked so that the return
 * to the first state can be reached at once.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import type { CartActions } from "../CartActions";
import { FrequentlyBoughtTogether } from "./FrequentlyBoughtTogether";

/**
 * Each offer stands for a price case: one just small enough to keep its decimals, one with no sale
 * price, and one whose sale price is 0 and must not be taken for missing.
 */
const offers = [
  { offer_code: "a", sku: "A", title: "Phone", price: 1000, sale_price: 999.99 },
  { offer_code: "b", sku: "B", title: "Case", price: 1234.5, sale_price: null },
  { offer_code: "c", sku: "C", title: "Film", price: 5, sale_price: 0 },
];

beforeEach(() => {
  vi.useFakeTimers();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

function show(buyDisabled = false) {
  const trackAdding = vi.spyOn(Analytics, "trackAddToCart").mockReturnValue(undefined);
  const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
  const store = legacy_createStore(rootReducer);
  const dispatch = vi.spyOn(store, "dispatch");
  const ref = createRef<ViewableRow>();
  const { container } = render(
    <Provider store={store}>
      <FrequentlyBoughtTogether
        ref={ref}
        fbtOffers={offers}
        navigator={fakeNavigator()}
        buyDisabled={buyDisabled}
      />
    </Provider>,
  );
  // A function, so that it counts the impressions at the time of asking.
  const seen = () => track.mock.calls.filter(([name]) => name === "product_impression");
  // Prices may hold no-break spaces; they become plain ones so that the patterns can be written
  // with the space bar.
  return { dispatch, trackAdding, ref, seen, text: container.textContent?.replaceAll("\u00a0", " ") };
}

const ticked = () => screen.getAllByRole("checkbox").map((box) => box.getAttribute("aria-checked"));
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

test("what stays ticked goes to the cart together; a refusal changes nothing, a success begins anew", () => {
  const { dispatch, trackAdding } = show();
  const requests = () =>
    dispatch.mock.calls as unknown as [ReturnType<typeof CartActions.addMultipleProducts>][];
  fireEvent.click(screen.getByRole("checkbox", { name: "Case" }));
  press("Add 2 to cart");
  // Pressed again while the first request is under way: the list of requests below must still have
  // one entry.
  press("Add 2 to cart");
  expect(requests().map(([{ offerCodes }]) => offerCodes)).toEqual([["a", "c"]]);
  // The index is the place among all offers, not among the ticked ones, so "c" keeps 2 although
  // "b" is left out.
  expect(trackAdding.mock.calls.map(([, { offerCode, ix }]) => [offerCode, ix])).toEqual([
    ["a", 0],
    ["c", 2],
  ]);
  // Called without an argument, onDone means a refusal: the ticks stay as the shopper left them.
  act(() => requests()[0]?.[0].onDone?.());
  expect(ticked()).toEqual(["true", "false", "true"]);

  press("Add 2 to cart");
  act(() => requests()[1]?.[0].onDone?.(true));
  // The button is disabled while it reports success, so the count stays at the two requests made
  // before.
  press("Added to cart");
  expect(dispatch).toHaveBeenCalledTimes(2);
  // As long as addedTime in the component, after which all offers are ticked again.
  act(() => vi.advanceTimersByTime(3000));
  expect(ticked()).toEqual(["true", "true", "true"]);
});

test("nothing can be bought before its deal begins; prices are short", () => {
  const { dispatch, text } = show(true);
  press("Add 3 to cart");
  expect(dispatch).not.toHaveBeenCalled();
  // 999.99 keeps its decimals, 1234.5 is rounded to 1,235, and the film costs its sale price of 0
  // rather than 5.
  expect(text).toMatch(/ 999\.99Phone.* 1,235Case.* 0Film/);
});

test("offers count as seen once, and only while their row is on the screen", () => {
  const { ref, seen } = show();
  expect(seen()).toEqual([]);
  // The row comes into view twice, yet each offer is to be counted once.
  for (const isSeen of [true, false, true]) act(() => ref.current?.onViewableChanged?.(isSeen));
  expect(seen().map(([, event]) => [event?.offerCode, event?.pn])).toEqual(
    ["a", "b", "c"].map((code) => [code, "page_detail_fbt"]),
  );
});
