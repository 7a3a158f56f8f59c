/*
 * Runs the store screens, the banner and the search bar against a faked
 * HTCatalogService.getContentSearch. The fake answers from found, by the type of the search, and
 * writes each search down in searches. Both are set anew before each test, and a test changes
 * found before it opens a screen or presses retry. The checks then look at the text on the screen,
 * the calls to the navigator or the recorded searches.
 */
import { fireEvent, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { press, settle, show, showScreen } from "../../../shell/testing/showScreen";
import { HTCatalogService, type HTContentSearch } from "../catalog/HTCatalogService";
import HTOverlayScreen, { type HTOverlayScreenProps } from "../kit/HTOverlayScreen";
import { HTSearchBar } from "../search/HTSearchBar";
import HTStoreCategory from "./HTStoreCategory";
import HTStoreHomePage from "./HTStoreHomePage";
import HTStoreListingScreen from "./HTStoreListingScreen";
import { StoreServiceabilityBanner } from "./StoreServiceabilityBanner";

/**
 * Open and within reach; tests spread it and replace the one part they are about.
 */
const store = {
  type: "storeModule",
  storeCode: "noor",
  name: "Noor Corner Shop",
  areaName: "Marina",
  operationality: { isOperational: true, operationalMsg: "24 hours" },
  estimatedDeliveryTime: 15,
};
const milk = {
  type: "productModule",
  productCode: "milk",
  name: "Milk",
  price: 10,
  discountedPrice: 8,
  priceDiscount: -2,
};
/**
 * Has two shapes of row: one wraps its modules, the other lists results. The shelves "dairy" and
 * "fruit" come from the second, in this order, which the tab tests rely on.
 */
const page = {
  results: [
    { modules: [{ type: "storeHeader" }, { type: "productCarouselOffers", products: [milk] }] },
    {
      type: "searchQueryResults",
      results: ["dairy", "fruit"].map((code) => ({
        type: "superCategoryModule",
        superCategoryCode: code,
        title: code,
      })),
    },
  ],
};

/** What is found, by the kind of search; a text is why it fails. */
let found: Record<string, object | string>;
let searches: HTContentSearch[];
beforeEach(() => {
  found = { page: { results: [store] }, super_category: page, product: { results: [milk], nbPages: 1 } };
  searches = [];
  // found is looked up at the time of the call, so replacing the whole object also works while a
  // screen is open. The search is recorded before the answer is chosen, so failed ones count too.
  vi.spyOn(HTCatalogService, "getContentSearch").mockImplementation((async (search: HTContentSearch) => {
    searches.push(search);
    const data = found[search.type];
    // Has the form of a failed HTTP answer, from which the message on the screen is taken.
    if (typeof data === "string") throw { response: { data: { error: data } } };
    return { data };
  }) as never);
});

const open = () => showScreen(HTStoreHomePage, { storeCode: "noor" } as never, { marketplace: "rerududire" });

test.each([
  [1.26, 25, /- AED 25$/],
  ["1.26", "1,025", /- AED 1,025$/],
])("a store says who it is: %s", async (roadDistance, minOrder, least) => {
  // Each amount is tried as a number and as text: 1.26 and "1.26" must both read 1.3 km, and
  // "1,025" must keep its comma.
  const serviceabilityInfo = { roadDistance, distanceUnit: "km" };
  found.page = { results: [{ ...store, serviceabilityInfo, minOrder }] };
  await open();
  screen.getByText("Marina (1.3 km)");
  screen.getByText("Open");
  screen.getByText(least);
});

test.each([
  ["search", "Search in Noor Corner Shop", "HTStoreSearchScreen", {}],
  ["button", "fruit", "HTStoreCategory", { categoryItem: { superCategoryCode: "fruit" } }],
])("a store leads by its %s %j to the %s", async (role, name, opened, more) => {
  const { navigator } = await open();
  await press(name, role);
  // toMatchObject checks the length of the list of calls, so this also proves that there was one
  // push and no more.
  expect(navigator.push.mock.calls).toMatchObject([
    [{ screen: `zarn.${opened}`, passProps: { storeCode: "noor", ...more } }],
  ]);
});

test("a store that is closed is shown all the same, and says why", async () => {
  const operationality = {
    isOperational: false,
    operationalMsgDetails: "Back at 6.",
    operationalStatusCode: "x",
  };
  // A least order of 0 must leave no line, which the check for "- AED" below confirms.
  found.page = { results: [{ ...store, minOrder: 0, operationality }] };
  await open();
  for (const text of ["Closed", "Back at 6.", "Marina", "Milk"]) screen.getByText(text);
  expect(screen.queryByText(/- AED/)).toBeNull();
});

test("a store out of reach is left, once, however its message is closed", async () => {
  // With this status useHTStoreInfo holds the store back and stays loading, so the rows are not
  // drawn although they were found.
  found.page = { results: [{ ...store, operationality: { operationalStatusCode: "not_serviceable" } }] };
  const { navigator, unmount } = await open();
  expect(screen.queryByText("Milk")).toBeNull();
  const [{ passProps }] = navigator.showOverlay.mock.calls[0] as [{ passProps: HTOverlayScreenProps }];
  // The page is gone before its message is answered. The callbacks in passProps must work without
  // it, so the overlay is then shown alone with them.
  unmount();
  await showScreen(HTOverlayScreen, passProps, { marketplace: "rerududire" });
  await press("OK");
  // Gives the closing of the overlay time to finish, so that a second pop from onDismiss would be
  // counted as well.
  await settle(400);
  expect(navigator.pop).toHaveBeenCalledOnce();
});

test("a store that is gone can be asked for again", async () => {
  // An answer without a store is no failure: there is no error text, but the retry must still load
  // the store. The rows have come already and are not asked for again.
  found.page = { results: [] };
  await open();
  found.page = { results: [store] };
  await press(/try again|retry/i);
  screen.getByText("Milk");
});

test("a store that doesn't say why it is closed has no empty box", async () => {
  const banner = <StoreServiceabilityBanner operationality={{ isOperational: false }} />;
  const { container } = await show(banner, { marketplace: "rerududire" });
  // An empty box has no text either, so the next check looks for the element itself.
  expect(container.textContent).toBe("");
  expect(container.querySelector("[dir]")).toBeNull();
});

test("a store that didn't load can be asked for again", async () => {
  // Both searches fail with the same text, yet getByText accepts a single match only: the page
  // shows one of the two errors, not both. The retry then has to repeat both searches.
  found.page = "Try later";
  found.super_category = "Try later";
  await open();
  screen.getByText("Try later");
  found = { ...found, page: { results: [store] }, super_category: page };
  await press(/try again|retry/i);
  screen.getByText("Milk");
});

test("a shelf that a link names is the chosen one, and another is a press away", async () => {
  // openShelf is a const declared further down. That works because test bodies run after the whole
  // module has been evaluated.
  await openShelf({ superCategoryCode: "fruit" });
  // Keeps the shelf of each product search; other searches yield an empty array, which flatMap
  // drops.
  const shelves = () =>
    searches.flatMap((search) => (search.type === "product" ? search["f[super_category_code]"] : []));
  expect(screen.getByRole("tab", { selected: true }).textContent).toBe("fruit");
  // The exact list shows that opening the screen searches the named shelf once and doesn't load
  // the first shelf before it.
  expect(shelves()).toEqual(["fruit"]);
  await press("dairy", "tab");
  expect(shelves()).toEqual(["fruit", "dairy"]);
});

const openShelf = (categoryItem: object) =>
  showScreen(HTStoreCategory, { storeCode: "noor", categoryItem } as never, { marketplace: "rerududire" });
const tabs = () => screen.getAllByRole("tab").map(({ textContent }) => textContent);

test("every shelf has its tab, once, also where a row shows some of them", async () => {
  const popular = {
    type: "superCategories",
    superCategories: [{ superCategoryCode: "fruit", title: "fruit" }],
  };
  // "fruit" is now in the popular row and in the full list. It keeps its first place and its
  // second mention is dropped, so the tabs read fruit, dairy.
  found.super_category = { results: [popular, ...page.results] };
  await openShelf({ superCategoryCode: "dairy", title: "dairy" });
  expect(tabs()).toEqual(["fruit", "dairy"]);
  expect(screen.getByRole("tab", { selected: true }).textContent).toBe("dairy");
});

test("shelves that didn't load come with the products, when these are asked for again", async () => {
  // Shelves and products fail together, and one press on retry must bring back both.
  found = { ...found, super_category: "Try later", product: "Try later" };
  await openShelf({ superCategoryCode: "fruit" });
  found = { ...found, super_category: page, product: { results: [milk], nbPages: 1 } };
  await press(/try again|retry/i);
  screen.getByText("Milk");
  expect(tabs()).toEqual(["dairy", "fruit"]);
});

test.each([
  [
    { data: { storeType: "7" }, queryParams: { q: "a" } },
    { "f[department_code]": "7", q: "a" },
  ],
  [{ data: { storeType: "", title: "All" } }, {}],
])("stores are listed by %o", async (props, filters) => {
  found.store = { results: [{ type: "searchQueryResults", results: [store] }] };
  const { navigator } = await showScreen(HTStoreListingScreen, props as never, {
    marketplace: "rerududire",
  });
  // page and limit are not in the props; the paginated hook adds them. In the second case no
  // department filter may appear.
  expect(searches).toEqual([{ type: "store", ...filters, page: 1, limit: 30 }]);
  await press(/Noor/);
  expect(navigator.push).toHaveBeenCalledWith(
    expect.objectContaining({ screen: "zarn.HTStoreHomePage", passProps: { storeCode: "noor" } }),
  );
});

test("a search begins with two letters, and an empty bar says nothing", async () => {
  const [goToSearchResults, onSearchQueryChange] = [vi.fn(), vi.fn()];
  const bar = (searchQuery: string) => (
    <HTSearchBar viewClearButton {...{ searchQuery, goToSearchResults, onSearchQueryChange }} />
  );
  // Three characters but one letter: the blanks around it must not count towards the two that are
  // needed.
  const { rerender } = await show(bar(" a "));
  const submit = () => fireEvent.keyDown(screen.getByRole("textbox"), { key: "Enter" });
  submit();
  expect(goToSearchResults).not.toHaveBeenCalled();
  rerender(bar("ab"));
  submit();
  expect(goToSearchResults).toHaveBeenCalledExactlyOnceWith("ab");
  // The bar still gets "ab" as its searchQuery, since the handler is a spy and feeds nothing back.
  // So the clear button is still there to press.
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "" } });
  await press("Clear the search");
  // Emptying the field reports undefined, while the clear button calls the handler without an
  // argument. The lengths of the two lists tell them apart.
  expect(onSearchQueryChange.mock.calls).toEqual([[undefined], []]);
});
