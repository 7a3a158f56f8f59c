/*
 * Opens the grocery list against a fake server and checks what it asks for, what it shows
 * meanwhile and which page views it tracks. Most of the searches are answered through later(),
 * whose reply stays open until the test calls answer, so the state in between can be looked at.
 * The spies on tracking and alerts are shared by the whole file and cleared before each test. The
 * table of payloads calls GroceryCatalogUtils directly, without drawing anything.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert, Text } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { later, Refused } from "../../../shell/testing/fakeServer";
import { press, settle, show } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import type { CatalogListing, CatalogSearchQuery } from "../../../src/catalog/CatalogPageData";
import type { CatalogListProps } from "../../../src/catalog/listing/CatalogList";
import { IsActiveScreen } from "../../../src/cms/IsActiveScreen";
import { registerModules } from "../../../src/cms/moduleTable";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import type { GroceryFiltersScreenProps } from "../filters/GroceryFiltersScreen";
import type { GroceryNavPill } from "./CategoryNavigationStructure";
import { GroceryCatalogList } from "./GroceryCatalogList";
import { GroceryCatalogUtils } from "./GroceryCatalogUtils";

/**
 * Both spies do nothing when called, so no event leaves the test and no dialog opens, while the
 * calls are still recorded.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => {
  track.mockClear();
  alert.mockClear();
});
// The selected marketplace is a static field that outlives a test, so it is put back for whatever
// runs next.
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * The name equals the data, so a checkbox is found by the same word that the search body is
 * expected to hold.
 */
const pill = (code: string, data: string, isSelected = false): GroceryNavPill => ({
  code,
  name: data,
  data,
  isSelected,
});

/**
 * By default the shelf "fruit" is selected and no pill is. The code "offer" stands in both rows,
 * which lets a test check that its values are gathered under one key. What comes in "more"
 * replaces whole fields and is not merged into them.
 */
const listing = (name: string, more: Partial<CatalogListing> = {}): CatalogListing => ({
  type: "catalog",
  canonical_url: `/${name}`,
  hits: [{ sku: name, psku_code: `p${name}`, name, price: 5 }],
  nbHits: 1,
  nbPages: 1,
  search: { page: 1 },
  categoryNavigationStructure: {
    mainCategory: { code: "fresh", name: "Fresh food" },
    subCategories: [
      { code: "fruit", name: "Fruit", isSelected: true },
      { code: "dairy", name: "Dairy" },
    ],
    navPills: [[pill("offer", "deal"), pill("brand", "b1")], [pill("offer", "today")]],
  },
  ...more,
});

/**
 * The navigator is passed after the props, so the one handed back is surely the one the list uses,
 * whether the test brought it or not.
 */
async function open(props: Partial<CatalogListProps> = {}, answers = {}) {
  const navigator = props.navigator ?? fakeNavigator();
  const view = await show(
    <GroceryCatalogList catalog={listing("apples")} {...props} navigator={navigator} />,
    {
      marketplace: "daily",
      answers,
    },
  );
  return { ...view, navigator };
}
const isOn = (name: string) => screen.getByRole("checkbox", { name }).getAttribute("aria-checked");
/**
 * Other events go through the same spy, so page views are picked out by name.
 */
const pages = () => track.mock.calls.filter(([name]) => name === "page_catalog");

// Each row gives a shelf, rows of pills and the expected filter. In the second one, k has 1 in the
// first row of pills and 3 in the next, with x between them, and the result is k: ["1", "3"], x:
// ["2"]. The first shows that a pill that isn't selected leaves no key behind.
test.each<[string, string | undefined, GroceryNavPill[][], CatalogSearchQuery["f"]]>([
  ["the shelf alone", "M", [[pill("a", "1")]], { category: ["M"] }],
  [
    "values in the order of their rows",
    "M",
    [[pill("k", "1", true), pill("x", "2", true)], [pill("k", "3", true)]],
    { category: ["M"], k: ["1", "3"], x: ["2"] },
  ],
  ["a category after the shelf", "M", [[pill("category", "D", true)]], { category: ["M", "D"] }],
  ["no shelf where there is none", undefined, [[pill("k", "1", true)]], { k: ["1"] }],
])("a search by pills has %s", (_, shelf, rows, f) => {
  expect(GroceryCatalogUtils.getCatalogRequestPayload(shelf, rows)).toEqual({ f });
});

test.each([
  ["heads a tab, below the tab's bar", true, ThemeManager.metrics.contentTopOffset],
  ["was opened, below the status bar", false, ThemeManager.metrics.statusBarHeight],
])("a list begins, where it %s", async (_, isTab, top) => {
  const { container } = await open({ navigator: { ...fakeNavigator(), isTabScreen: () => isTab } });
  // The table holds the metric's function and not its number, so it is called here, once the list
  // has been drawn.
  expect(getComputedStyle(container.firstElementChild as Element).paddingTop).toBe(`${top()}px`);
});

test("two quick pills are one search, and its answer takes the place of the list", async () => {
  const { reply, answer } = later();
  const { server } = await open({}, { "catalog/search": reply });
  // Both clicks come without a pause, so the second falls before anything was sent for the first.
  // Two requests, or one without "deal", would fail the check of the bodies below.
  for (const name of ["deal", "b1"]) fireEvent.click(screen.getByRole("checkbox", { name }));
  await settle();
  expect([isOn("deal"), isOn("b1")]).toEqual(["true", "true"]);
  expect(server.bodies).toEqual([{ f: { category: ["fruit"], offer: ["deal"], brand: ["b1"] } }]);
  answer(listing("pears"));
  await settle();
  expect(screen.getByText("pears")).toBeTruthy();
  expect(screen.queryByText("apples")).toBeNull();
  // The pills follow the new listing, in which none is selected, and no longer what was pressed.
  expect([isOn("deal"), isOn("b1")]).toEqual(["false", "false"]);
  expect(pages().map(([, page]) => page?.curl)).toEqual(["/apples", "/pears"]);
});

// The first search stays open while the second, which carries both pills, is refused. The first
// answer then arrives too late to count: "late" must not replace "apples", and only the refusal
// raises an alert.
test("a newer pill overtakes a slow one; what fails leaves the list and its pills as the server last said", async () => {
  const slow = later();
  const { server } = await open({}, { "catalog/search": slow.reply });
  await press("deal", "checkbox");
  server.replies["catalog/search"] = new Refused("Not now");
  await press("today", "checkbox");
  await settle();
  expect(server.bodies.at(-1)).toEqual({ f: { category: ["fruit"], offer: ["deal", "today"] } });
  slow.answer(listing("late"));
  await settle();
  expect(screen.getByText("apples")).toBeTruthy();
  expect([isOn("deal"), isOn("today")]).toEqual(["false", "false"]);
  expect(alert.mock.calls).toEqual([[expect.anything(), "Not now"]]);
});

test("another listing's pills don't stop this one's search", async () => {
  const [one, other] = [later(), later()];
  const first = await open({}, { "catalog/search": one.reply });
  fireEvent.click(screen.getByRole("checkbox", { name: "deal" }));
  await settle();
  first.server.replies["catalog/search"] = other.reply;
  // A search for a different listing object, started while the first is still open. If searches
  // were told apart by time alone, this one would make the answer with "pears" look outdated.
  GroceryCatalogUtils.handleFilteringCatalogItems({
    listing: {},
    payload: {},
    onBeforeFilterRequest: () => undefined,
    onFilterRequestSuccess: () => undefined,
    onFilterRequestFailure: () => undefined,
  });
  await settle();
  one.answer(listing("pears"));
  await settle();
  expect(screen.getByText("pears")).toBeTruthy();
});

// Unlike the pills, a shelf changes what the whole list is about, so the old goods must be gone
// before the answer is there. The body holds the new shelf only.
test("another shelf shows where its goods will stand until they are there", async () => {
  const { reply, answer } = later();
  const { server } = await open({}, { "catalog/search": reply });
  await press("Dairy", "tab");
  await settle();
  expect(screen.queryByText("apples")).toBeNull();
  expect(server.bodies).toEqual([{ f: { category: ["dairy"] } }]);
  answer(listing("milk"));
  await settle();
  expect(screen.getByText("milk")).toBeTruthy();
});

test("an answer that comes after the page has closed is no page view", async () => {
  const { reply, answer } = later();
  const { unmount } = await open({}, { "catalog/search": reply });
  fireEvent.click(screen.getByRole("checkbox", { name: "deal" }));
  await settle();
  unmount();
  answer(listing("pears"));
  await settle();
  // The one page view is that of the opening. The answer after unmount adds none, and raises no
  // alert either.
  expect(pages()).toHaveLength(1);
  expect(alert).not.toHaveBeenCalled();
});

/**
 * The explicit undefined matters: spread over the default listing it removes the shelves and
 * pills.
 */
const flat = { categoryNavigationStructure: undefined, facets: [{ code: "price", data: [] }] };

test("without shelves a sheet narrows it, and what it found takes the place of the list", async () => {
  const catalog = listing("all", flat);
  const navigator = fakeNavigator();
  await open({ catalog, navigator, searchQuery: "tea", userInput: "te" });
  await press("Sort and filter");
  const [opened] = navigator.showOverlay.mock.calls.at(-1) as unknown as [
    { screen: string; passProps: GroceryFiltersScreenProps },
  ];
  expect(opened).toMatchObject({ screen: "zarn.GroceryFiltersScreen", passProps: { initialData: catalog } });
  // The sheet itself is never drawn, as the fake navigator only records the call. The test plays
  // its part by calling onApplyFilter, inside act because this changes the list's state from
  // outside an event.
  act(() => opened.passProps.onApplyFilter(listing("green tea", flat), false));
  expect(screen.getByText("green tea")).toBeTruthy();
  // The page view keeps apart what was typed, "te" as sb, and what was searched for, "tea" as st.
  expect(pages().at(-1)?.[1]).toMatchObject({ sb: "te", st: "tea", curl: "/green tea" });
});

test("the home has no way back, and leads to all aisles", async () => {
  const { navigator } = await open({ isHomeScreen: true });
  expect(screen.queryByRole("button", { name: "Back" })).toBeNull();
  await press("Aisles");
  expect(navigator.showOverlay).toHaveBeenCalledWith(
    expect.objectContaining({ screen: "zarn.GroceryCategoriesOverlayScreen" }),
  );
});

// The module registered here only prints the value of IsActiveScreen, which makes visible what the
// list hands down to its rows.
test("its rows rest while another screen covers it", async () => {
  registerModules({
    textLinks: () => (
      <IsActiveScreen.Consumer>
        {(isActive) => <Text>{isActive ? "moves" : "rests"}</Text>}
      </IsActiveScreen.Consumer>
    ),
  });
  const catalog = listing("apples", { cms: { data: [{ modules: [{ type: "textLinks" }] }] } });
  await open({ catalog, isActiveScreen: false });
  expect(screen.getByText("rests")).toBeTruthy();
});
