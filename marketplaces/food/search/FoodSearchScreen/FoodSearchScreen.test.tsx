/*
 * Exercises the food search screen with a real store, a fake navigator and a stubbed suggestion
 * service. Each test queues its answers first, then types or clicks, and moves the fake clock
 * forward so that requests and timers run. What counts is the text shown, the navigation, the
 * recent searches in the store and the tracked page.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { configureStore } from "../../../../src/app/configureStore";
import { SearchActions } from "../../../../src/search/SearchActions";
import { SearchService } from "../../../../src/search/SearchService";
import { appStore } from "../../../../src/store/appStore";
import { FoodAnalytics } from "../../FoodAnalytics";
import { FoodSearchScreen } from ".";

/**
 * One spy serves the whole file, so the reset in beforeEach is needed to drop calls and unused
 * queued answers of the test before.
 */
const suggest = vi.spyOn(SearchService, "getSearchSuggestions");
let navigator: ReturnType<typeof fakeNavigator>;
let store: ReturnType<typeof configureStore>;

beforeEach(() => {
  vi.useFakeTimers();
  providePlatform(fakePlatform());
  store = configureStore();
  appStore.set(store);
  navigator = fakeNavigator();
  suggest.mockReset();
});
afterEach(() => {
  appStore.set(undefined);
  vi.useRealTimers();
});

const show = () =>
  render(
    <Provider store={store}>
      <FoodSearchScreen componentId="search" navigator={navigator} screenTabIndex={0} />
    </Provider>,
  );
const type = (value: string) => fireEvent.change(screen.getByRole("textbox"), { target: { value } });
/**
 * The async variant also lets promises settle between timers, and act applies the state changes
 * they cause. Hence wait(0) is enough for work that needs no delay.
 */
const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));
/**
 * Serves a single request, so it must be queued before the text that triggers it is typed.
 */
const answer = (...data: unknown[]) => suggest.mockResolvedValueOnce({ data: { data } } as never);
const recent = () => store.getState().search.recentSearches;

// The stored "pizza" moves from fourth place to the front instead of appearing twice, and without
// the spaces that were typed. The context passed to the restaurant keeps " pizza " as it was
// entered.
test("a restaurant opens, and the bare text leads the recent searches", async () => {
  const others = ["a", "b", "c", "pizza", "d", "e"].map((query) => ({ query, categories: [] }));
  store.dispatch(SearchActions.setRecentSearches(others));
  show();
  answer({ type: "outlet", outletCode: "p1", name: "Pizza <b>One</b>", operatingStatusCode: "open" });
  type(" pizza ");
  await wait(200);
  // The bold part of the name is an element of its own, so "One" is found alone and the click
  // bubbles up to the row.
  fireEvent.click(screen.getByText("One"));
  await wait(0);
  expect(navigator.push.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.FoodRestaurantDetailsScreen",
    passProps: { outletCode: "p1", context: { query: " pizza ", sourceType: "SEARCH_OULTET" } },
  });
  expect(recent().map((entry) => (typeof entry === "string" ? entry : entry.query))).toEqual([
    "pizza",
    "a",
    "b",
    "c",
    "d",
    "e",
  ]);
});

// Stored entries may be objects or plain strings. The empty answer brings up the message that
// quotes the query, and the list stays equal because nothing was opened.
test("a recent search is searched for again and not stored anew", async () => {
  const searches = [{ query: "soup", categories: [] }, "old text"];
  store.dispatch(SearchActions.setRecentSearches(searches));
  show();
  answer();
  fireEvent.click(screen.getByText("old text"));
  await wait(200);
  expect(suggest).toHaveBeenCalledExactlyOnceWith("?q=old%20text");
  expect(screen.getByText('"old text"')).toBeTruthy();
  expect(recent()).toEqual(searches);
});

test("a closed restaurant says when it opens, not how it delivers; broken rows stay away", async () => {
  show();
  const delivery = { time: "20-30", tag: "Free delivery" };
  answer(
    {
      type: "outlet",
      outletCode: "o",
      name: "Late Bar",
      operatingStatusCode: "closed",
      operatingMsg: "Opens at 6",
      delivery,
    },
    { type: "outlet", outletCode: "x", name: "Shut", operatingStatusCode: "closed", delivery },
    { type: "outlet", outletCode: "u", name: "Unknown fee", delivery: null },
    { type: "searchSuggestion", text: "No link" },
    { type: "riddle", text: "Unknown", linkUrl: "/x" },
  );
  type("bar");
  await wait(200);
  expect(["Late Bar", "Opens at 6", "Shut"].map((text) => screen.queryByText(text) !== null)).toEqual([
    true,
    true,
    true,
  ]);
  // A string has to match the whole text, so "Unknown" finds the riddle row but not the restaurant
  // "Unknown fee", which may be shown.
  for (const text of ["Free delivery", /food_delivery_fee/, "No link", "Unknown"]) {
    expect(screen.queryByText(text)).toBeNull();
  }
});

// "piz" is replaced after 500 ms, before its second is over, while "pizza & co" rests for 500 +
// 1000 ms and is the one reported.
test("a page counts once the text has rested for a second", async () => {
  const track = vi.spyOn(FoodAnalytics, "trackPageCatalog").mockImplementation(() => undefined);
  show();
  for (const text of ["piz", "pizza & co"]) {
    answer({ type: "searchSuggestion", text, linkUrl: "/x" });
    type(text);
    await wait(500);
  }
  await wait(1000);
  expect(track).toHaveBeenCalledExactlyOnceWith({ canonicalUrl: "/suggestions?q=pizza & co" });
});
