/*
 * Checks the filters from the outside: controls are pressed by role and name, and the search
 * handed to a callback is compared with the expected one. The catalogue service, tracking and the
 * error alert are spied on or mocked, while the store and the components are real. `answer` builds
 * a listing, `openFilters` and `detail` prepare the props of a screen, and `press` also waits for
 * what a press sets off.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import type { ReactElement } from "react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import type { BrandsPage, CatalogListing, CatalogNavPill, CatalogSearchQuery } from "../CatalogPageData";
import { CatalogService } from "../CatalogService";
import { CatalogListNavPill } from "./CatalogListNavPill";
import { FilterBrandScreen } from "./FilterBrandScreen";
import { addSeparationLetters } from "./FilterBrandScreen/addSeparationLetters";
import { FilterExpress } from "./FilterExpress";
import { FilterGenericScreen } from "./FilterGenericScreen";
import { FilterPriceScreen } from "./FilterPriceScreen";
import { FiltersScreen, type FiltersScreenProps } from "./FiltersScreen";
import { MidRollFilter } from "./MidRollFilter";
import { optionRows } from "./MidRollFilter/cardValues";

/**
 * `vi.mock` is moved above the imports, so the function that its factory uses has to be hoisted as
 * well.
 */
const alert = vi.hoisted(() => vi.fn());
vi.mock("../../api/showGenericError", () => ({ showGenericError: alert }));
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
/**
 * These two are only watched: unless a test supplies an answer, the real method runs.
 */
const getCatalogData = vi.spyOn(CatalogService, "getCatalogData");
const getBrands = vi.spyOn(CatalogService, "getPaginatedBrands");

// Clearing forgets the recorded calls but keeps the implementations, so tracking stays silent in
// each test.
beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  vi.clearAllMocks();
});
// The marketplace is static state that outlives a test, so it is put back for the next one.
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * Each call makes a new store, so nothing passes from one render to the next through it.
 */
const show = (element: ReactElement) => render(<Provider store={configureStore()}>{element}</Provider>);
/**
 * An empty async `act` lets settled promises and the state updates that follow them run before the
 * test goes on.
 */
const rest = () => act(async () => undefined);
const press = async (name: string | RegExp, role = "button") => {
  // The same name can occur more than once on a screen; the last one in the document is pressed.
  // Without a match `getAllByRole` throws.
  fireEvent.click(screen.getAllByRole(role, { name }).at(-1) as HTMLElement);
  await rest();
};

/**
 * A listing as the server would send it for `search`. The page is 1 unless the search names
 * another, and the pill is selected only when the search holds brand "x".
 */
const answer = (search: CatalogSearchQuery, nbHits: number): CatalogListing => ({
  search: { page: 1, ...search },
  nbHits,
  canonical_url: "/tv",
  facets: [
    { code: "brand", type: "brand", name: "Brand", data: [{ code: "x", name: "Xavi" }] },
    { code: "is_fbz", name: "Hidden" },
    { code: "product_rating", type: "product_rating", name: "Rating", data: { min: 1 } },
  ],
  navPills: [{ code: "x", name: "Only Xavi", filter: "brand", isSelected: search.brand?.includes("x") }],
});

/**
 * Opens the screen on a listing of 9 items. `more` replaces single props but leaves `initialData`
 * alone, so a test can pass a search that differs from the one that was loaded.
 */
function openFilters(more: Partial<FiltersScreenProps> = {}) {
  const initialData = answer({ q: "tv" }, 9);
  const navigator = fakeNavigator();
  const onApplyFilter = vi.fn();
  const { search = {}, facets, navPills, nbHits } = initialData;
  const props = { search, facets, navPills, nbHits, initialData, onApplyFilter, ...more };
  show(<FiltersScreen {...props} componentId="filters" navigator={navigator} />);
  // Queues the answer to one request; several calls are used up in their order.
  const answers = (data: CatalogListing) => getCatalogData.mockResolvedValueOnce({ data } as never);
  return { initialData, navigator, onApplyFilter, answers };
}
/**
 * Open at the front, so the button is found whatever its name says before "Apply".
 */
const apply = /Apply$/;

test("each step is counted at once; what was fetched last is applied", async () => {
  const { answers, onApplyFilter, navigator } = openFilters();
  // Of the three facets only the brand is listed: the other two names must not appear.
  expect(screen.getAllByText(/^(Brand|Hidden|Rating)$/).map(({ textContent }) => textContent)).toEqual([
    "Brand",
  ]);
  const narrow = answer({ q: "tv", brand: ["x"] }, 4);
  answers(narrow);
  await press("Only Xavi", "checkbox");
  expect(getCatalogData.mock.lastCall?.[0]).toEqual({ q: "tv", page: 1, brand: ["x"] });
  expect(screen.getByText("4 items")).toBeTruthy();
  expect(screen.getByText("Xavi")).toBeTruthy();
  // The second press must change nothing: one call, one dismissal and still a single request.
  await press(apply);
  await press(apply);
  // The second argument is false for a listing that was fetched, and true where the initial one is
  // handed back, as the next two tests expect.
  expect(onApplyFilter.mock.calls).toEqual([[narrow, false]]);
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
  expect(getCatalogData).toHaveBeenCalledOnce();
});

test("a choice that leaves nothing is refused and told", async () => {
  const { answers, onApplyFilter, initialData } = openFilters();
  answers(answer({ q: "tv", brand: ["x"] }, 0));
  await press("Only Xavi", "checkbox");
  expect(alert).toHaveBeenCalledWith(I18n.t("no_products_matched"));
  // The count goes back to 9 instead of showing 0, and Apply then returns the initial listing.
  expect(screen.getByText("9 items")).toBeTruthy();
  await press(apply);
  expect(onApplyFilter).toHaveBeenCalledWith(initialData, true);
});

test("refining back to the first search brings the first answer back", async () => {
  const { answers, onApplyFilter, initialData } = openFilters();
  // The first round selects the pill, the second takes it off again. For the second the `brand`
  // key is missing altogether, because spreading undefined adds nothing.
  for (const brand of [["x"], undefined]) {
    answers(answer({ q: "tv", ...(brand && { brand }) }, 5));
    await press("Only Xavi", "checkbox");
  }
  await press(apply);
  // The queued answers count 5 items, yet the initial listing with its 9 is expected, and no
  // applied filter is tracked.
  expect(onApplyFilter).toHaveBeenCalledWith(initialData, true);
  expect(track.mock.calls.filter(([name]) => name === "filter_applied")).toEqual([]);
});

test("what the listing had changed itself is fetched when it is applied, and again after a failure", async () => {
  // The search passed in is on page 3 while the loaded listing is on page 1, so Apply can't simply
  // hand back what is there.
  const { answers, onApplyFilter, navigator } = openFilters({ search: { q: "tv", page: 3 } });
  getCatalogData.mockRejectedValueOnce(new Error("offline"));
  await press(apply);
  expect(alert).toHaveBeenCalledOnce();
  // After a failure the screen stays open, which is what makes the second press possible.
  expect(navigator.dismissModal).not.toHaveBeenCalled();
  const first = answer({ q: "tv" }, 9);
  answers(first);
  await press(apply);
  expect(getCatalogData.mock.lastCall?.[0].page).toBe(1);
  expect(onApplyFilter.mock.calls).toEqual([[first, false]]);
});

// The columns are a name, whether the older filter is used, and the filters before and after the
// press. Switching on writes only the name that the flag picks, as "express" or as ["1"].
// Switching off removes both names whatever the flag says, and a filter such as the size is left
// as it was.
test.each<[string, boolean, CatalogSearchQuery["f"], CatalogSearchQuery["f"]]>([
  ["on", false, { size: ["M"] }, { size: ["M"], fulfillment: "express" }],
  ["on by its older name", true, {}, { is_fbz: ["1"] }],
  ["off", false, { size: ["M"], fulfillment: "express" }, { size: ["M"] }],
  ["off when the server sent a list", false, { fulfillment: ["express"] }, {}],
  ["off by its older name", true, { is_fbz: ["1"] }, {}],
  ["off where a link has the older name", false, { is_fbz: ["1"], size: ["M"] }, { size: ["M"] }],
  ["off under both names", true, { is_fbz: ["1"], fulfillment: "express" }, {}],
])("express goes %s", async (_, useLegacyFilter, before, after) => {
  const onPress = vi.fn();
  show(<FilterExpress search={{ q: "tv", f: before }} useLegacyFilter={useLegacyFilter} onPress={onPress} />);
  await press("express", "checkbox");
  expect(onPress).toHaveBeenCalledWith({ q: "tv", f: after });
});

test("a pill opens the sheet of its filter, and is busy until the listing has loaded", async () => {
  const navigator = fakeNavigator();
  // Keeps the callback of the listing, so that the test itself decides when loading is over.
  let done = () => {};
  const onSearchChange = vi.fn((_search: CatalogSearchQuery, finish: () => void) => {
    done = finish;
  });
  const pill = (navPill: CatalogNavPill) => (
    <CatalogListNavPill
      navPill={navPill}
      index={0}
      length={1}
      search={{}}
      facets={answer({}, 1).facets}
      navigator={navigator}
      onSearchChange={onSearchChange}
    />
  );
  // The pill's own data is an empty list, so the { min: 1 } expected in the sheet has to come from
  // the facet with the same code.
  show(pill({ code: "product_rating", filter: "product_rating", name: "Rating", filterName: "", data: [] }));
  await press("Rating");
  const [{ screen: opened, passProps }] = navigator.showOverlay.mock.lastCall as [never] as [
    { screen: string; passProps: { onApplyFilter: (search: CatalogSearchQuery) => Promise<void> } },
  ];
  expect(opened).toBe("zarn.FilterRatingOverlayScreen");
  expect(passProps).toMatchObject({ data: { min: 1 }, filterName: "Rating" });
  // This promise is fulfilled although `done` hasn't been called: the sheet needn't wait for the
  // listing, and the pill shows the loading instead.
  await act(() => passProps.onApplyFilter({ f: { product_rating: { min: 4 } } }));
  // A function, so that the button is looked up again after each change.
  const button = () => screen.getByRole("button", { name: "Rating" });
  expect(button().getAttribute("aria-busy")).toBe("true");
  act(() => done());
  expect(button().getAttribute("aria-busy")).toBeNull();
});

test.each<[string, CatalogNavPill, string, object]>([
  [
    "stands for one value",
    { code: "new", filter: "condition", data: [] },
    "checkbox",
    { f: { condition: ["new"] } },
  ],
  [
    "is one of several categories",
    { code: "b", filter: "category", isSelected: true },
    "checkbox",
    { category: ["b"] },
  ],
])("a pill that %s narrows the search to it, and says so", async (_, navPill, role, narrowed) => {
  const onSearchChange = vi.fn();
  // With categories "a" and "b" both in the search, pressing the selected "b" keeps only "b"; it
  // doesn't switch it off.
  const search = navPill.filter === "category" ? { category: ["a", "b"] } : {};
  show(
    <CatalogListNavPill
      navPill={{ ...navPill, name: "Pill" }}
      index={0}
      length={1}
      search={search}
      navigator={fakeNavigator()}
      onSearchChange={onSearchChange}
    />,
  );
  await press("Pill", role);
  expect(onSearchChange.mock.lastCall?.[0]).toEqual(narrowed);
  const reported = track.mock.calls.find(([name]) => name === "navpill_facet_clicked");
  // The press is reported as a selection in both cases, even for the pill that was selected
  // before.
  expect(reported?.[1]).toMatchObject({ selected: true, value: navPill.code });
});

/**
 * The props that the detail screens share. Unless a test passes its own function, applying
 * succeeds.
 */
const detail = (
  onApplyFilter = vi.fn(async (_search: CatalogSearchQuery): Promise<unknown> => undefined),
) => ({
  componentId: "filter",
  navigator: fakeNavigator(),
  onApplyFilter,
});

test("a price is applied once it makes sense; a refusal leaves the screen as it is", async () => {
  const opened = detail();
  const { navigator, onApplyFilter } = opened;
  const search = { f: { size: ["M"], price: { min: 20 } } };
  show(<FilterPriceScreen {...opened} code="price" search={search} />);
  const [min, max] = screen.getAllByRole<HTMLInputElement>("textbox");
  if (!min || !max) throw new Error("No fields");
  // The search has no upper end, and the field then shows 10000.
  expect([min.value, max.value]).toEqual(["20", "10000"]);
  // A maximum of 10 is below the minimum of 20, so Apply must not reach the callback.
  fireEvent.change(max, { target: { value: "10" } });
  await press("Apply");
  expect(onApplyFilter).not.toHaveBeenCalled();
  fireEvent.change(max, { target: { value: "100" } });
  // Only the next call is rejected: that press leaves the screen open, and the one after it
  // succeeds and pops it.
  onApplyFilter.mockRejectedValueOnce(new Error("nothing found"));
  await press("Apply");
  // The ends are sent as texts, even the 20 that came as a number, and the size beside the price
  // is kept.
  expect(onApplyFilter).toHaveBeenCalledWith({ f: { size: ["M"], price: { min: "20", max: "100" } } });
  expect(navigator.pop).not.toHaveBeenCalled();
  await press("Apply");
  expect(navigator.pop).toHaveBeenCalledOnce();
});

const sorts = [
  { name: "Popular", sortBy: "popularity" },
  { name: "Cheap", sortBy: "price", sortDir: "asc" },
];
// The code decides where a choice is stored: "tags" has a field of its own, "sort" becomes an
// object with `by` and `dir`, and the others go into `f`. An option with a count has it in its
// name, as in "Red (2)".
test.each<[string, object, string, string, CatalogSearchQuery]>([
  [
    "colour",
    { data: [{ code: "red", name: "Red", count: 2 }] },
    "checkbox",
    "Red (2)",
    { f: { colour: ["red"] } },
  ],
  [
    "radio",
    { data: [{ code: "a", name: "A" }], isSingleSelection: true },
    "radio",
    "A",
    { f: { radio: ["a"] } },
  ],
  ["tags", { data: [{ code: "a", name: "A" }] }, "checkbox", "A", { tags: ["a"] }],
  ["sort", { data: sorts }, "radio", "Cheap", { sort: { by: "price", dir: "asc" } }],
])("the choice of %s goes where it belongs", async (code, more, role, name, expected) => {
  const opened = detail();
  show(<FilterGenericScreen {...opened} {...more} code={code} search={{}} />);
  await press(name, role);
  await press("Apply");
  expect(opened.onApplyFilter).toHaveBeenCalledWith(expected);
});

// The search holds "rare", which the list doesn't offer. Selecting red adds to it, giving ["rare",
// "red"]; after Clear only ["red"] is left.
test.each([
  [["Red (2)"], ["rare", "red"]],
  [["Clear", "Red (2)"], ["red"]],
])("a choice that the list doesn't name stays until it is cleared: %j", async (names, colour) => {
  const opened = detail();
  const data = [{ code: "red", name: "Red", count: 2 }];
  const props = { ...opened, data, code: "colour", search: { f: { colour: ["rare"] } } };
  show(<FilterGenericScreen {...props} isOverlay filterName="Colour" />);
  for (const name of names) await press(name, name === "Clear" ? "button" : "checkbox");
  await press("Apply");
  expect(opened.onApplyFilter).toHaveBeenCalledWith({ f: { colour } });
});

// In the first case the search names no order and the server's mark decides; in the second no
// entry is marked and the search's "popularity" does.
test.each([
  [
    "the one that the server marks",
    sorts.map((sort) => ({ ...sort, isSelected: sort.name === "Popular" })),
    {},
  ],
  ["the search's own where it marks none", sorts, { sort: { by: "popularity" } }],
])("of the orders the current one is %s", async (_, data, search) => {
  show(<FilterGenericScreen {...detail()} data={data} code="sort" search={search} />);
  const current = screen
    .getAllByRole("radio")
    .filter((radio) => radio.getAttribute("aria-checked") === "true");
  expect(current.map((radio) => radio.getAttribute("aria-label"))).toEqual(["Popular"]);
});

test("brands stand under their letters, each time that a run of them begins", () => {
  // The order of the names is kept, so "Anka" after "Bo" opens a second "A". Case doesn't matter
  // for the letter, and the Arabic name shares the "#" of "3M" because it follows directly.
  const names = ["apex", "Arlo", "3M", "فيلكور", "Bo", "Anka"];
  const entries = addSeparationLetters(names.map((name) => ({ code: name, name })));
  expect(entries.map(({ name }) => name)).toEqual([
    "A",
    "apex",
    "Arlo",
    "#",
    "3M",
    "فيلكور",
    "B",
    "Bo",
    "A",
    "Anka",
  ]);
});

test("brands are searched once for what was typed last, and never mixed", async () => {
  // The search waits for a pause in typing, and fake timers let the test make that pause without
  // waiting.
  vi.useFakeTimers();
  // Each request leaves its resolver here, so replies can be given in any order; index 0 is the
  // request made on opening.
  const asked: ((page: BrandsPage) => void)[] = [];
  getBrands.mockImplementation(
    () => new Promise((resolve) => asked.push((data) => resolve({ data } as never))) as never,
  );
  const brand = (code: string) => ({ code, name: code, count: 1 });
  const reply = (index: number, page: BrandsPage) => act(async () => asked[index]?.(page));
  const opened = detail();
  show(<FilterBrandScreen {...opened} code="brand" search={{ brand: ["Ace"] }} canonicalUrl="/tv" />);
  const nameless = { code: "x", name: null } as never;
  await reply(0, {
    popularBrands: [brand("Ace"), nameless],
    regularBrands: [brand("Ace"), nameless, brand("Bo")],
  });
  // Ace is listed twice, as popular and as regular, and Bo once; the two entries without a name
  // are dropped.
  expect(screen.getAllByRole("checkbox")).toHaveLength(3);
  const type = (text: string) => fireEvent.change(screen.getByRole("textbox"), { target: { value: text } });
  const pause = () => act(async () => vi.advanceTimersByTime(100));
  // Three changes without a pause lead to one request, for "bob".
  for (const text of ["b", "bo", "bob"]) type(text);
  await pause();
  type("c");
  await pause();
  expect(getBrands.mock.calls).toEqual([
    ["/tv", "", 1],
    ["/tv", "bob", 1],
    ["/tv", "c", 1],
  ]);
  // The replies arrive in reverse: "c" is answered first, and the late one for "bob" must not
  // replace its result.
  await reply(2, { brands: [brand("Cy")] });
  await reply(1, { brands: [brand("Bob")] });
  expect(screen.queryByText("Bob (1)")).toBeNull();
  await press("Cy (1)", "checkbox");
  await press("Apply");
  // Ace was chosen before the search and stays, although the results for "c" don't contain it.
  expect(opened.onApplyFilter).toHaveBeenCalledWith({ brand: ["Ace", "Cy"] });
  vi.useRealTimers();
});

test("nine options make two rows that are read down the columns", () => {
  // Eight is the most that fits into one row; the ninth option splits the list into five and four.
  expect(optionRows([1, 2, 3, 4, 5, 6, 7, 8])).toHaveLength(1);
  expect(optionRows([1, 2, 3, 4, 5, 6, 7, 8, 9])).toEqual([
    [1, 3, 5, 7, 9],
    [2, 4, 6, 8],
  ]);
});

test("a card keeps its choice while the list takes it down, shows it in full, and hears of a failure", async () => {
  const navigator = fakeNavigator();
  // The first filtering fails and the second succeeds; the third, by the card's own button, falls
  // back to true.
  const outcomes = [false, true];
  const onFilter = vi.fn((_search: CatalogSearchQuery, done: (isShown: boolean) => void) =>
    done(outcomes.shift() ?? true),
  );
  const togglePageScrolling = vi.fn();
  const onTrackApplyFilter = vi.fn();
  // One object for both renders: the card finds its choice again by this object, while the store
  // is a new one.
  const filterInfo = { type: "brand", filters: [{ filter: "x", text: "Xavi" }] };
  const card = () => (
    <MidRollFilter
      filterInfo={filterInfo}
      search={{ q: "tv", f: { size: ["M"] } }}
      viewAllData={{ code: "brand", data: [] }}
      onFilter={onFilter}
      navigator={navigator}
      togglePageScrolling={togglePageScrolling}
      onTrackViewAll={vi.fn()}
      onTrackApplyFilter={onTrackApplyFilter}
    />
  );
  show(card());
  await press("Xavi", "checkbox");
  // Takes the card down, as a list does with rows out of view; it has to release the page on its
  // way out.
  cleanup();
  expect(togglePageScrolling).toHaveBeenCalledWith(false);
  show(card());
  await press("View all");
  const [{ passProps }] = navigator.push.mock.lastCall as [never] as [
    {
      passProps: { search: CatalogSearchQuery; onApplyFilter: (search: CatalogSearchQuery) => Promise<void> };
    },
  ];
  // The brand is added in its own field and the size in `f` is untouched, although the second card
  // was given a search without a brand.
  const chosen = { q: "tv", f: { size: ["M"] }, brand: ["x"] };
  expect(passProps.search).toEqual(chosen);
  await expect(passProps.onApplyFilter(chosen)).rejects.toBeUndefined();
  await passProps.onApplyFilter(chosen);
  await press("Apply");
  // Two calls come from the opened screen and one from the card, all with the same search.
  expect(onFilter.mock.calls.map(([search]) => search)).toEqual([chosen, chosen, chosen]);
  expect(onTrackApplyFilter.mock.calls).toEqual([[["x"], "view_all"], [["x"], "view_all"], [["x"]]]);
});
