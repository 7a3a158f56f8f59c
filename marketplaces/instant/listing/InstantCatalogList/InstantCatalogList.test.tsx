/*
 * Mounts the instant listing against a fake server and navigator, presses what a customer would
 * press, and checks what follows: request bodies, opened screens, tracked events and what is on
 * show. One fixture serves both as the catalog passed in and as the default answer to a search,
 * and open() wires the two together. A test that needs another answer passes it to open(), or
 * replaces the entry in server.replies before the press that asks for it. The tracking spy and the
 * selected marketplace are shared between tests, so they are reset around each one.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { later, Refused } from "../../../../shell/testing/fakeServer";
import { press, settle, show } from "../../../../shell/testing/showScreen";
import "../../../../src/app/lateParts";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { registerModules } from "../../../../src/cms/moduleTable";
import { Text } from "../../../../src/kit/Text";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { InstantCatalogActions } from "../../catalog/InstantCatalogActions";
import { modules } from "../../modules/modules";
import type { InstantListing } from "../InstantListing";
import { InstantCatalogList } from ".";

// Text links are drawn as their bare widgetCode, so a test can find a row by its text.
registerModules(modules, { textLinks: ({ item }) => <Text>{item.widgetCode}</Text> });
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
beforeEach(() => {
  track.mockClear();
});
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * A pill for the side bar: it has no isSticky, and its parent is "fresh", so choosing "dairy" is
 * expected to ask for ["fresh", "dairy"].
 */
const shelf = (code: string, isSelected = false) => ({
  code,
  name: code,
  filter: "category",
  parentCode: "fresh",
  isSelected,
});
/**
 * The search starts on page 3 with a filter and a sort already chosen, so a test can see which of
 * these a press keeps and which it resets. Members of more replace whole top-level members and
 * aren't merged into them: a new search has to bring its own f.
 */
const listing = (more: Partial<InstantListing> = {}): InstantListing => ({
  canonical_url: "/fruit",
  search: {
    page: 3,
    f: { category: ["fresh", "fruit"], filter_attr_diet: ["light"] },
    sort: { by: "price" },
  },
  nbHits: 40,
  nbPages: 3,
  filterAttributesSelectedCount: 1,
  filterAttributes: [{ code: "filter_attr_diet", title: "Diet" }],
  sortAttributes: [{ by: "price", dir: "asc", title: "Price: lowest first" }],
  customPills: [
    {
      type: "single",
      title: "Light",
      attributeCode: "filter_attr_diet",
      optionCode: "light",
      isSelected: true,
    },
    { type: "single", title: "Organic", attributeCode: "filter_attr_diet", optionCode: "organic" },
    { type: "dropdown", title: "Brand", attributeCode: "filter_attr_brand", countSelected: 0 },
    {
      type: "price",
      title: "Price range",
      attributeCode: "filter_attr_price",
      maxDefault: 9,
      isSelected: true,
    },
  ],
  navPills: [
    { code: "category", name: "Fresh", filterName: "You're in", isSticky: true },
    shelf("fruit", true),
    shelf("dairy"),
    { ...shelf("all"), f: { category: ["fresh"] } },
  ],
  facets: [
    {
      code: "category",
      data: [
        { code: "fresh", name: "Fresh", count: 9 },
        { code: "care", name: "Care" },
      ],
    },
  ],
  displayType: "sideBar",
  results: [],
  ...more,
});

/**
 * The answers are spread last, so a test can put a refusal or a delayed reply in place of the
 * default listing.
 */
async function open(more: Partial<InstantListing> = {}, answers = {}) {
  const navigator = fakeNavigator();
  const opened = await show(
    <InstantCatalogList catalog={listing(more)} navigator={navigator} isActiveScreen />,
    {
      marketplace: "zarninstant",
      navigator,
      answers: { "catalog/search": listing(more), ...answers },
    },
  );
  // Gives the filters of the requests so far, in the order they were sent, leaving page and sort
  // aside.
  const filters = () => opened.server.bodies.map((body) => (body as { f: object }).f);
  return { ...opened, navigator, filters };
}
/**
 * The page view is left out, so that the lists below name just what the presses caused.
 */
const events = () => track.mock.calls.map(([name]) => name).filter((name) => name !== "page_catalog");

test("a pill takes its own choice off or adds it to the others, also before the last one has come", async () => {
  // This reply is never given, so the second press happens while the first search is still under
  // way.
  const answer = later();
  const { filters, server } = await open({}, { "catalog/search": answer.reply });
  await press("Light", "checkbox");
  await press("Organic", "checkbox");
  // The second request builds on the first choice and not on the last answer: "light" is taken
  // off, leaving [], and "organic" is then added to that. Built on the answer, it would have been
  // ["light", "organic"].
  expect(filters()).toEqual([
    { category: ["fresh", "fruit"], filter_attr_diet: [] },
    { category: ["fresh", "fruit"], filter_attr_diet: ["organic"] },
  ]);
  // The fixture stands on page 3, so page 1 shows that a changed filter starts the listing over.
  expect(server.bodies).toMatchObject([{ page: 1 }, { page: 1 }]);
  // The mark has already changed although no answer has come.
  expect(screen.getByRole("checkbox", { name: "Light" }).getAttribute("aria-checked")).toBe("false");
  expect(events()).toEqual(["filter_pill_clear", "filter_pill_click"]);
});

/**
 * The opened screens get the current search from page 1, while initialSearch, expected in the
 * filters row below, still has the page 3 it came with.
 */
const search = { ...listing().search, page: 1 };
const brand = { code: "filter_attr_brand", title: "Brand" };
const price = { code: "filter_attr_price", title: "Price range", data: { maxDefault: 9 } };
test.each([
  ["Price", "SortScreen", { sortAttributes: listing().sortAttributes }, ["sort_click"]],
  [
    "Filter (1)",
    "FiltersScreen",
    { search, nbHits: 40, initialSearch: listing().search, filterAttributes: listing().filterAttributes },
    ["filter_click"],
  ],
  ["Brand", "FilterGenericScreen", { search, filterAttribute: brand }, ["filter_pill_dropdown_click"]],
  ["Price range", "FilterPriceScreen", { search, filterAttribute: price }, []],
])(
  "the pill “%s” opens its screen with the search from its first page",
  async (name, opened, passProps, sent) => {
    const { navigator } = await open();
    await press(name);
    // Calls to both methods are gathered into one list, and an array has to match in length too,
    // so this also proves that nothing else was opened.
    expect(
      [navigator.showOverlay, navigator.showModal].flatMap(({ mock }) => mock.calls.flat()),
    ).toMatchObject([{ screen: `zarn.Instant${opened}`, passProps }]);
    expect(events()).toEqual(sent);
  },
);

test("a choice whose code comes as a number is taken off again", async () => {
  const pill = { title: "Gluten-free", attributeCode: "filter_attr_diet", optionCode: 7 };
  const { filters, server } = await open({ customPills: [pill] });
  // Set after the listing is open, so the pill starts out unselected and the first press brings
  // the selected one, with the code 7 as a number among the chosen filters.
  server.replies["catalog/search"] = listing({
    customPills: [{ ...pill, isSelected: true }],
    search: { f: { filter_attr_diet: ["light", 7] } },
  });
  await press("Gluten-free", "checkbox");
  await press("Gluten-free", "checkbox");
  // The first request adds "7" as text; the second takes the number 7 off again. The category is
  // gone from the second because the answer's own search, on which it builds, had none.
  expect(filters()).toEqual([
    { category: ["fresh", "fruit"], filter_attr_diet: ["light", "7"] },
    { filter_attr_diet: ["light"] },
  ]);
});

test("the side bar goes to another shelf without what narrowed this one, and back, also when one fails", async () => {
  const { filters, server } = await open({}, { "catalog/search": new Refused("Busy", 500) });
  await press("dairy", "tab");
  const tab = (name: string) => screen.getByRole("tab", { name }).getAttribute("aria-selected");
  // The shelf that was pressed stays marked even though its load was refused.
  expect([tab("dairy"), tab("fruit")]).toEqual(["true", "false"]);
  expect(screen.getByText("That didn't load")).toBeTruthy();
  await press("fruit", "tab");
  server.replies["catalog/search"] = listing();
  // The second press on the same shelf sends nothing, which is why three requests are expected
  // below after four presses.
  await press("all", "tab");
  await press("all", "tab");
  // The diet filter is in none of these. "all" asks for ["fresh"] alone because that pill carries
  // its own f, where the others add their code to the parent's.
  expect(filters()).toEqual([
    { category: ["fresh", "dairy"] },
    { category: ["fresh", "fruit"] },
    { category: ["fresh"] },
  ]);
});

test("the sticky pill leads to the other parts of the shop, and drops every filter", async () => {
  const { navigator, filters } = await open();
  await press("You're in Fresh");
  const [request] = navigator.showOverlay.mock.lastCall ?? [];
  // The names carry the counts from the facets, and "care", which has no count there, shows as 0.
  expect(request).toMatchObject({
    screen: "zarn.ListingOverlayScreen",
    passProps: { selectedItem: "fresh", list: [{ name: "Fresh (9)" }, { name: "Care (0)" }] },
  });
  // Plays the part of the overlay by calling the callback that it was given.
  (request as { passProps: { onSelect: (value: object) => void } }).passProps.onSelect({ code: "care" });
  await settle();
  // The category is now a plain string and not a path of codes, and the diet filter has gone with
  // the old shelf.
  expect(filters()).toEqual([{ category: "care" }]);
});

test("where another part of the shop doesn't come, the shelves lead back, and a retry brings its own", async () => {
  const { navigator, server, filters } = await open({}, { "catalog/search": new Refused("Busy", 500) });
  const selected = () =>
    screen
      .getAllByRole("tab")
      .filter((tab) => tab.getAttribute("aria-selected") === "true")
      .map(({ textContent }) => textContent);
  const chooseCare = async () => {
    await press("You're in Fresh");
    const [request] = navigator.showOverlay.mock.lastCall ?? [];
    (request as { passProps: { onSelect: (value: object) => void } }).passProps.onSelect({ code: "care" });
    await settle();
  };
  await chooseCare();
  // The shelves on show still belong to "fresh", so with "care" chosen none of them is marked.
  expect(selected()).toEqual([]);
  await press("fruit", "tab");
  expect(filters().at(-1)).toEqual({ category: ["fresh", "fruit"] });
  await chooseCare();
  // The good answer has to be in place before the retry, which repeats the failed search for
  // "care" and then shows the shelves that came with it.
  server.replies["catalog/search"] = listing({
    navPills: [shelf("soap"), shelf("paper"), shelf("all", true)],
  });
  await press("Try again");
  expect(filters().at(-1)).toEqual({ category: "care" });
  expect(selected()).toEqual(["all"]);
});

// Both cases have no hits. The message and its button appear just where a filter is selected,
// since otherwise there would be nothing to clear.
test.each([
  ["filters leave nothing", { nbHits: 0 }, true],
  ["there is nothing anyway", { nbHits: 0, filterAttributesSelectedCount: 0 }, false],
])("where %s", async (_, more, isTold) => {
  const { server } = await open(more);
  expect(Boolean(screen.queryByText("No results found"))).toBe(isTold);
  // "Organic" stands for the whole bar of pills, which makes way for the message.
  expect(Boolean(screen.queryByRole("button", { name: "Sort" }) ?? screen.queryByText("Organic"))).toBe(
    !isTold,
  );
  if (!isTold) return;
  await press("Clear filters");
  // Clearing goes back to the search the listing was opened with, from its first page. That search
  // had a diet filter of its own, which therefore stays.
  expect(server.bodies).toEqual([{ ...listing().search, page: 1 }]);
});

test("without pills, shelves or filters there are only the rows", async () => {
  // An object without members, as may come among the shelves, must not turn into a tab.
  const none = {} as never;
  await open({ filterAttributes: [], sortAttributes: [], customPills: [], navPills: [none] });
  expect(screen.queryAllByRole("tab")).toEqual([]);
  expect(screen.getAllByRole("button").map((button) => button.getAttribute("aria-label"))).toEqual([
    "Search",
  ]);
});

test("what goes with an added product shows under its row alone, and the list moves there", async () => {
  const answer = later();
  const rowOf = (widgetCode: string) => ({ type: "textLinks", widgetCode });
  const rows = [rowOf("Row 1"), rowOf("Row 2")];
  const { store } = await open(
    { results: [{ modules: rows }], postATCCMSLimit: 2 },
    { "post-atc-cms": answer.reply },
  );
  // The listing's id is made at run time, so it is read from the store, where the open listing has
  // its entry.
  const catalogId = Object.keys(store.getState().instantCatalog.plpPopupsMap)[0] ?? "";
  const added = { sku: "milk", quantity: 1 };
  // Addressed to a different listing, so nothing may appear in this one.
  await act(async () => void store.dispatch(InstantCatalogActions.getPostATCPopupCMS("another", 0, added)));
  expect(screen.queryByTestId("awaited")).toBeNull();
  // The void keeps act from waiting for the request, whose answer is held back until the
  // placeholder has been checked.
  await act(async () => void store.dispatch(InstantCatalogActions.getPostATCPopupCMS(catalogId, 0, added)));
  expect(screen.getAllByTestId("awaited")).toHaveLength(1);
  answer.answer({ results: [{ modules: [rowOf("Goes with it")] }] });
  await settle();
  const texts = screen.getAllByText(/Row|Goes/).map(({ textContent }) => textContent);
  // The order matters: the addition stands between the row it belongs to and the next one.
  expect(texts).toEqual(["Row 1", "Goes with it", "Row 2"]);
});

// In the second case there is a sticky pill and an empty one, neither of which makes a side bar,
// so the tiles get the full width.
test.each([
  ["beside shelves", {}, true],
  ["alone", { navPills: [{ code: "all", isSticky: true }, {} as never] }, false],
])(
  "the products of a row that stands %s fit, and say which answer they come from",
  async (_, more, isNarrow) => {
    const row = { type: "instantProductBox", numPerRow: 3, products: [{ sku: "milk", title: "Milk" }] };
    const results = [{ modules: [row] }];
    const { navigator } = await open({
      displayType: "navPill",
      results,
      analytics: { td: "fruit" },
      ...more,
    });
    // The width is set on the element around the button, not on the button itself.
    const tile = screen.getByRole("button", { name: "Milk" }).parentElement as Element;
    const width = ThemeManager.metrics.productBoxWidth(3, isNarrow);
    expect(getComputedStyle(tile).width).toBe(`${width}px`);
    await press("Milk");
    expect(navigator.showOverlay.mock.lastCall?.[0]).toMatchObject({
      passProps: { analytics: { td: "fruit" } },
    });
  },
);

test("adding from what goes with a product leaves it open, and asks for nothing more", async () => {
  const rowOf = (sku: string) => ({
    modules: [{ type: "instantProductBox", products: [{ sku, name: sku, price: 5, max_qty: 9 }] }],
  });
  const { store, server } = await open(
    { results: [rowOf("bread"), rowOf("jam")], postATCCMSLimit: 5 },
    { "post-atc-cms": { results: [rowOf("butter")] } },
  );
  // The position counts the add buttons on the whole screen, from 0 at the top.
  const add = async (position: number) => {
    fireEvent.click((await screen.findAllByRole("button", { name: /^One more/ }))[position] as HTMLElement);
    await settle(700);
  };
  await add(1);
  // After jam was added at position 1, butter stands beneath it and has position 2. Adding butter
  // must neither ask again nor move the open index away from jam's row, which is 1.
  await add(2);
  expect(server.asked.filter((path) => path.endsWith("post-atc-cms"))).toHaveLength(1);
  expect(store.getState().instantCatalog.visiblePopupModuleIndex).toBe(1);
});
