/*
 * Exercises the filter sheet through its rendered controls, against a fake server whose recorded
 * requests show what the choices turn into. Shared facets cover a category tree, prices sent as
 * texts, a list with numeric codes, and lists stored in two different places of the search. Most
 * tests open the sheet, press controls, apply, and then compare the request body and the parent's
 * callback. Two tables check the selection texts and the slider's arithmetic directly.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { later, Refused } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import type { CatalogSearchQuery } from "../../../src/catalog/CatalogPageData";
import { I18n } from "../../../src/i18n/I18n";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import GroceryFiltersScreen from "./GroceryFiltersScreen";
import { valueAt } from "./GroceryRangeSlider/track";
import { selectionName } from "./selectionName";

/**
 * Both spies replace the real calls for the whole file. Clearing them before a test drops the
 * recorded calls but keeps the empty implementations.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => {
  track.mockClear();
  alert.mockClear();
});
// The selected marketplace is global, and the sheet is opened under "daily", so it is set again
// after each test.
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

const node = (code: string, ...children: object[]) => ({
  code,
  name: `The ${code}`,
  id_category: code,
  children,
});
/**
 * Three levels deep, so that going down to a leaf and back up passes through a middle level.
 */
const category = {
  code: "category",
  name: "Category",
  data: [node("root", node("fresh", node("fruit"), node("dairy")), node("care"))],
};
const brand = {
  code: "brand",
  name: "Brand",
  data: [
    { code: "b1", name: "One" },
    { code: "b2", name: "Two" },
  ],
};
/**
 * Unlike brand, which has its own key in the filters, a choice here is expected under
 * dynamicFilters.
 */
const diet = { code: "diet", name: "Diet", data: [{ code: "bio", name: "Organic" }] };
/**
 * The code and the name are numbers on purpose, since choices are kept as texts.
 */
const rating = { code: "rating", name: "Rating", data: [{ code: 4, name: 4, count: 2 }] };
const price = { code: "price", name: "Price", data: { min: "0.50", max: "99.50" } };

const found = { nbHits: 3, search: { page: 1 }, facets: [] };

/**
 * The 40 hits given here are the count before the first Apply, which the analytics check relies
 * on.
 */
async function open(search: CatalogSearchQuery = {}, answers: object = { "catalog/search": found }) {
  const onApplyFilter = vi.fn();
  const initialData = { nbHits: 40 };
  const view = await showScreen(
    GroceryFiltersScreen,
    { search, facets: [category, price, brand, diet, rating], initialData, onApplyFilter },
    { marketplace: "daily", answers: { ...answers } },
  );
  return { ...view, onApplyFilter, initialData };
}
const apply = () => press("Apply");

test("what is chosen goes out together, from the first page, and all else as it came", async () => {
  const { server, onApplyFilter } = await open({ page: 3, q: "tea", f: { other: 1 } });
  await press(/^Sort by/);
  await press("Price: low to high", "radio");
  await press(/^Category/);
  await press(/The fresh/, "radio");
  await press(/The dairy/, "radio");
  await press(/^Brand/);
  // Opening Brand closes Category, so no radio may be left on the sheet.
  expect(screen.queryByRole("radio")).toBeNull();
  await press(/Two/, "checkbox");
  await press(/^Diet/);
  await press(/Organic/, "checkbox");
  await apply();
  // The page goes from 3 back to 1, while the query and the unrelated filter pass through
  // untouched.
  expect(server.bodies).toEqual([
    {
      q: "tea",
      page: 1,
      sort: { by: "price", dir: "asc" },
      f: { other: 1, category: ["dairy"], brand: ["b2"], dynamicFilters: { diet: ["bio"] } },
    },
  ]);
  expect(onApplyFilter.mock.calls).toEqual([[found, false]]);
  expect(track).toHaveBeenCalledWith(
    "plp_filter_applied",
    expect.objectContaining({ nbHitsBefore: 40, nbHitsAfter: 3 }),
  );
});

test("a value whose code and name are numbers can be chosen, and taken off again", async () => {
  const { server } = await open();
  await press(/^Rating/);
  // Looked up afresh on each call, so that it reads the state after the latest press.
  const box = () => screen.getByRole("checkbox", { name: /^4/ }).getAttribute("aria-checked");
  await press(/^4/, "checkbox");
  expect(box()).toBe("true");
  await press(/^4/, "checkbox");
  expect(box()).toBe("false");
  await apply();
  // Taking off the last value leaves an empty list in the request rather than dropping the key.
  expect(server.bodies).toMatchObject([{ f: { dynamicFilters: { rating: [] } } }]);
});

test("each filter is cleared by itself, and all of them without a request", async () => {
  const { server, onApplyFilter, initialData } = await open({
    page: 2,
    sort: { by: "price", dir: "asc" },
    f: { category: ["fruit"], brand: ["b1"], priceMin: 5, priceMax: 9 },
  });
  for (const name of [/^Sort by/, /^Category/, /^Price/, /^Brand/]) {
    await press(name);
    await press("Clear");
  }
  await apply();
  // A cleared price is sent as the facet's full range, turned from texts into numbers, and a
  // cleared sort as null.
  expect(server.bodies).toEqual([
    { page: 1, sort: null, f: { category: [], brand: [], priceMin: 0.5, priceMax: 99.5 } },
  ]);
  await press("Clear all");
  expect(onApplyFilter).toHaveBeenLastCalledWith(initialData, true);
  // Still the one request from Apply: clearing everything asked the server for nothing.
  expect(server.asked).toHaveLength(1);
});

test.each([
  ["nothing is found", { ...found, nbHits: 0 }, /fits|match/i],
  ["the server says no", new Refused("Too busy", 500), "Too busy"],
])("where %s the sheet stays, with its choices", async (_, answer, message) => {
  const { server, onApplyFilter } = await open({}, { "catalog/search": answer });
  await press(/^Brand/);
  await press(/One/, "checkbox");
  await apply();
  expect(alert.mock.calls[0]?.[1]).toMatch(message);
  expect(onApplyFilter).not.toHaveBeenCalled();
  // The same sheet now gets a good answer, so the second Apply shows that it wasn't left locked.
  server.replies["catalog/search"] = found;
  await apply();
  // Equal bodies prove that the choices survived the failure.
  expect(server.bodies[1]).toEqual(server.bodies[0]);
  expect(onApplyFilter).toHaveBeenCalledOnce();
});

test("two fingers on the button apply once", async () => {
  const { reply, answer } = later();
  const { server, onApplyFilter } = await open({}, { "catalog/search": reply });
  const button = screen.getByRole("button", { name: "Apply" });
  // Both clicks fall into one act, before React renders again, so a guard held in state would let
  // the second through.
  act(() => {
    fireEvent.click(button);
    fireEvent.click(button);
  });
  await settle();
  answer(found);
  await settle();
  expect([server.asked.length, onApplyFilter.mock.calls.length]).toEqual([1, 1]);
});

test.each([found, new Refused("Too busy", 500)])(
  "once a link has taken the sheet away, its answer %j neither changes nor says anything",
  async (late) => {
    const { reply, answer } = later();
    const { onApplyFilter, unmount } = await open({}, { "catalog/search": reply });
    await apply();
    // The request is already under way here, so its answer arrives with no sheet to receive it.
    unmount();
    answer(late);
    await settle();
    expect([onApplyFilter.mock.calls, alert.mock.calls]).toEqual([[], []]);
  },
);

test("the way back through the categories is as long as the way down", async () => {
  await open({ f: { category: ["dairy"] } });
  await press(/^Category/);
  // Dairy is a leaf, so its siblings are listed under a link back to their parent.
  expect(screen.getByText("< The fresh")).toBeTruthy();
  expect(screen.getByRole("radio", { name: /The fruit/ })).toBeTruthy();
  expect(screen.queryByText("The care")).toBeNull();
  await press("All aisles");
  expect(screen.getByText("The care")).toBeTruthy();
  expect(screen.queryByText(/^</)).toBeNull();
});

// In the last case the filter's own key is present but empty, and it wins over the value under
// dynamicFilters.
test.each<[object, CatalogSearchQuery["f"], string]>([
  [category, { category: ["fruit"] }, "The fruit"],
  [category, { category: [] }, ""],
  [price, { priceMin: 2.5, priceMax: 10 }, "2.5 - 10 AED"],
  [price, { priceMin: 0, priceMax: 10 }, ""],
  [brand, { brand: ["b1", "b2"] }, "2 chosen"],
  [diet, { dynamicFilters: { diet: ["bio"] } }, "1 chosen"],
  [diet, { diet: [], dynamicFilters: { diet: ["bio"] } }, ""],
])("the filter %j says what of %j is chosen", async (facet, f, text) => {
  await open();
  expect(selectionName(facet as typeof brand, { f }, "AED")).toBe(text);
});

// On a track of 200, 51 points are 25.5 of 100 and round to 26. Points beyond either end are
// clamped, and from right to left the fraction is turned round, so 260 gives 0.
test.each([
  [0, false, 0],
  [200, false, 100],
  [-20, false, 0],
  [51, false, 26],
  [0, true, 100],
  [260, true, 0],
])("at %i points, right to left: %s, the slider means %i", (left, isRTL, value) => {
  expect(valueAt(left, { start: 0, length: 200 }, { min: 0, max: 100 }, isRTL)).toBe(value);
});

test("neither end of the prices passes the other, though they come as texts", async () => {
  const { server } = await open({ f: { priceMin: "8", priceMax: "9.00" } });
  await press(/^Price/);
  const [lower, upper] = screen.getAllByRole("slider") as [HTMLElement, HTMLElement];
  // Three steps up from 8 stop at the upper end, 9; the step down on the upper thumb is then held
  // at 9 by the lower one.
  for (const _ of [1, 2, 3]) act(() => void fireEvent.keyDown(lower, { key: "ArrowUp" }));
  act(() => void fireEvent.keyDown(upper, { key: "ArrowDown" }));
  await apply();
  expect(I18n.isRTL()).toBe(false);
  expect(server.bodies).toMatchObject([{ f: { priceMin: 9, priceMax: 9 } }]);
});
