/*
 * Drives the filter and sort screens as a customer would, by pressing and typing, and checks what
 * reaches the shop, the caller, analytics and the navigator. Requests are answered by a fake
 * server under "catalog/search", whose recorded bodies show which search was sent. The track and
 * alert spies are shared by all tests and emptied before each of them. Time is faked too, so a
 * sheet that needs a moment to close has to be given it with settle before its dismissal can be
 * expected.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { later, Refused, type Reply } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import type { InstantListing } from "../listing/InstantListing";
import InstantFilterGenericScreen from "./InstantFilterGenericScreen";
import InstantFilterPriceScreen from "./InstantFilterPriceScreen";
import InstantFiltersScreen from "./InstantFiltersScreen";
import InstantSortScreen from "./InstantSortScreen";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
// mockClear forgets the recorded calls but keeps the stubbed behaviour, so the two spies need no
// new set-up for each test.
beforeEach(() => {
  vi.useFakeTimers();
  track.mockClear();
  alert.mockClear();
});
afterEach(() => vi.useRealTimers());

/**
 * The options cover the odd shapes a shop may send: a missing count, which is shown as 0, a
 * numeric code, a missing title, which keeps the option off the screen, and a numeric title. Five
 * options therefore give four checkboxes.
 */
const brand = {
  code: "brand",
  title: "Brand",
  options: [
    { code: "a", title: "Almarra", count: 3 },
    { code: "b", title: "Bustan" },
    { code: 3, title: "Cara" },
    { code: "d" },
    { code: 1920, title: 1920 as unknown as string },
  ],
};
/**
 * Reads aria-disabled, so it tells what assistive technology is told about the button.
 */
const isOff = (name: string) => screen.getByRole("button", { name }).getAttribute("aria-disabled") === "true";
const listing: InstantListing = { nbHits: 4, search: { f: { brand: ["a", "3"] } } };

/**
 * Opens the brand filter over a search that already has a category, a sort order and page 3, so
 * that tests can see what survives a request. Values in f are added to the category and count as
 * filters in force. The screen is a sheet unless isOverlay is false, which decides between
 * dismissOverlay and pop at the end.
 */
async function choose(f: object, reply: Reply = listing, isOverlay = true) {
  const onApplyFilter = vi.fn();
  const search = { f: { category: ["fruit"], ...f }, sort: { by: "price" }, page: 3 };
  const shown = await showScreen(
    InstantFilterGenericScreen,
    { search, filterAttribute: brand, onApplyFilter, isOverlay },
    { marketplace: "zarninstant", answers: { "catalog/search": reply } },
  );
  return { ...shown, onApplyFilter };
}

test("the chosen values filter the listing from its first page, in the order of the presses", async () => {
  const { server, onApplyFilter, navigator } = await choose({});
  expect([isOff("Clear all"), isOff("Confirm"), screen.getAllByRole("checkbox").length]).toEqual([
    true,
    true,
    4,
  ]);
  // Bustan is pressed twice and so drops out again. That leaves "a" and 3, and the numeric code is
  // sent as the string "3".
  for (const name of ["Almarra (3)", "Bustan (0)", "Cara (0)", "Bustan (0)"]) await press(name, "checkbox");
  await press("Confirm");
  await settle(1000);
  expect(server.bodies).toEqual([
    { f: { category: ["fruit"], brand: ["a", "3"] }, sort: { by: "price" }, page: 1 },
  ]);
  expect(onApplyFilter).toHaveBeenCalledExactlyOnceWith(listing);
  expect(track).toHaveBeenLastCalledWith("filter_pill_dropdown_applied", { fc: "brand", fv: ["a", "3"] });
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
});

// An answer with nbHits 0 is handled like a refused request: the listing isn't handed back, the
// screen isn't popped, and Bustan stays ticked after both buttons.
test.each([
  ["nothing is found", { nbHits: 0 }, "Nothing fits that. Try something else."],
  ["the server says no", new Refused("Busy", 500), "Busy"],
])("where %s the customer hears why, and the choice stays", async (_, reply, text) => {
  const { onApplyFilter, navigator } = await choose({ brand: ["b"] }, reply, false);
  for (const button of ["Confirm", "Clear all"]) {
    await press(button);
    expect(alert).toHaveBeenLastCalledWith(expect.anything(), text);
    expect(screen.getByRole("checkbox", { name: "Bustan (0)" }).getAttribute("aria-checked")).toBe("true");
  }
  expect([onApplyFilter, navigator.pop].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
});

// In the first half Bustan is part of the search itself, so clearing has to fetch the listing anew
// with an empty brand list. In the second half Cara is merely ticked and was never applied, so
// clearing closes the sheet without a request.
test("clearing asks the shop only where the filter is in force", async () => {
  const first = await choose({ brand: ["b"] }, listing, false);
  await press("Clear all");
  expect(first.server.bodies).toMatchObject([{ f: { brand: [] } }]);
  expect(first.navigator.pop).toHaveBeenCalledOnce();
  expect(track.mock.calls.map(([name]) => name)).toEqual(["filter_clear_all"]);
  first.unmount();
  const second = await choose({});
  await press("Cara (0)", "checkbox");
  await press("Clear all");
  await settle(1000);
  expect(second.server.asked).toEqual([]);
  expect(second.navigator.dismissOverlay).toHaveBeenCalledOnce();
});

// The answer is held back until the screen is unmounted. The isHere check after the request then
// stops the listing from reaching a caller who no longer expects it.
test("who has closed the filter meanwhile doesn't get it", async () => {
  const late = later();
  const { onApplyFilter, unmount } = await choose({ brand: ["b"] }, late.reply);
  await press("Confirm");
  unmount();
  late.answer(listing);
  await settle();
  expect(onApplyFilter).not.toHaveBeenCalled();
});

// Case doesn't matter: "AR" finds both Almarra and Cara. "192" finds the title 1920, which is a
// number here, so the search has to cope with titles that aren't strings.
test("values are found by any part of their titles", async () => {
  await choose({});
  const type = (value: string) => fireEvent.change(screen.getByRole("textbox"), { target: { value } });
  type("AR");
  expect(screen.getAllByRole("checkbox").map(({ textContent }) => textContent)).toEqual([
    "Almarra (3)",
    "Cara (0)",
  ]);
  type("192");
  expect(screen.getAllByRole("checkbox")).toHaveLength(1);
  type("x");
  expect(screen.getByText("Nothing fits that. Try something else.")).toBeTruthy();
});

// The search starts with a minimum of 5 and an open maximum, written as ["5", ""]. A maximum of 3
// lies below that and turns Apply off. Arabic digits are accepted and sent as "30", and two empty
// ends are sent as an empty list, which removes the filter.
test("a price has two ends, of which one may stay open, and none takes the filter away", async () => {
  const onApplyFilter = vi.fn();
  const price = {
    code: "filter_attr_price",
    title: "Price",
    data: { minDefault: 2, maxDefault: 90, minUser: 5 },
  };
  const { server } = await showScreen(
    InstantFilterPriceScreen,
    { search: { f: { [price.code]: ["5", ""] } }, filterAttribute: price, onApplyFilter },
    { marketplace: "zarninstant", answers: { "catalog/search": listing } },
  );
  const type = (name: string, value: string) =>
    fireEvent.change(screen.getByRole("textbox", { name }), { target: { value } });
  type("Maximum", "3");
  expect(isOff("Apply")).toBe(true);
  type("Maximum", "٣٠");
  await press("Apply");
  type("Maximum", "");
  type("Minimum", "");
  await press("Apply");
  expect(server.bodies.map((body) => (body as { f: object }).f)).toEqual([
    { [price.code]: ["5", "30"] },
    { [price.code]: [] },
  ]);
});

test("all filters are chosen one after another, and shown in the listing once at the end", async () => {
  const onApplyFilter = vi.fn();
  const filterAttributes = [brand, { code: "filter_attr_price", title: "Price" }];
  const initialSearch = { f: { category: ["fruit"] } };
  const search = { ...initialSearch, sort: { by: "price" } };
  const { server, navigator } = await showScreen(
    InstantFiltersScreen,
    { search, nbHits: 9, filterAttributes, initialSearch, onApplyFilter },
    { marketplace: "zarninstant", answers: { "catalog/search": { nbHits: 9, search } } },
  );
  expect(isOff("Reset")).toBe(true);
  await press("Brand");
  // The navigator only records the push, so no brand screen opens. The test takes the callback out
  // of the recorded props and calls it in that screen's place.
  const [request] = navigator.push.mock.calls.flat() as {
    passProps: { onApplyFilter: (answer: object) => void };
  }[];
  expect(request).toMatchObject({
    screen: "zarn.InstantFilterGenericScreen",
    passProps: { isOverlay: false },
  });
  const filtered = { nbHits: 4, search: { f: { ...initialSearch.f, brand: ["a", "3"] }, sort: search.sort } };
  request?.passProps.onApplyFilter(filtered);
  await settle();
  expect(screen.getByRole("button", { name: /^Brand ?2$/ })).toBeTruthy();
  // Reset asks for the filters of initialSearch but keeps the current sort order. The same brand
  // answer is then given again, to show that the listing beneath gets nothing before the final
  // button is pressed, and then the latest answer.
  await press("Reset");
  expect(server.bodies).toEqual([{ ...search, page: 1 }]);
  request?.passProps.onApplyFilter(filtered);
  await settle();
  expect(onApplyFilter).not.toHaveBeenCalled();
  await press("Show 4 products");
  expect(onApplyFilter).toHaveBeenCalledExactlyOnceWith(filtered);
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});

// As a server writes what isn't there.
const nothing = null as unknown as undefined;

// Null stands in both places where a value may be absent: the filters of the search and the chosen
// ends of the price. The defaults 2 and 90 must not turn up as typed values, so both boxes start
// empty.
test("filters open while none has been chosen, and a price has no ends of its own yet", async () => {
  const data = { minDefault: 2, maxDefault: 90, minUser: nothing, maxUser: nothing };
  const price = { code: "filter_attr_price", title: "Price", data };
  const search = { f: nothing };
  const props = { search, initialSearch: search, filterAttributes: [brand, price], onApplyFilter: vi.fn() };
  const { unmount } = await showScreen(InstantFiltersScreen, props, { marketplace: "zarninstant" });
  expect(screen.getByRole("button", { name: "Brand" })).toBeTruthy();
  unmount();
  await showScreen(InstantFilterPriceScreen, { ...props, filterAttribute: price });
  expect(screen.getAllByRole<HTMLInputElement>("textbox").map(({ value }) => value)).toEqual(["", ""]);
});

// The attribute without a title gets no row, which leaves two of three. The press on Price comes
// while the sheet is still closing and is ignored, so the caller and analytics hear of "All"
// alone.
test("one press sorts, and says by what", async () => {
  const onApplySort = vi.fn();
  const price = { by: "price", dir: "asc", title: "Price" } as const;
  const sortAttributes = [{ title: "All" }, price, { by: "secret" }];
  await showScreen(InstantSortScreen, { sortAttributes, onApplySort }, { marketplace: "zarninstant" });
  expect(screen.getAllByRole("radio")).toHaveLength(2);
  await press("All", "radio");
  await press("Price", "radio");
  expect(onApplySort).toHaveBeenCalledExactlyOnceWith({ title: "All" });
  expect(track.mock.calls).toEqual([["sort_applied", { sv: "popularity-desc" }]]);
});
