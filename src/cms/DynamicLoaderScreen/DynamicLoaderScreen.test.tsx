/*
 * Tests how the loader screen asks for a page, repeats failed requests, changes store tabs and
 * completes a light page with the full one. The page request is replaced by a mock that keeps each
 * call open in asked, so a test decides when and in which order answers arrive. Requests are
 * addressed by their index in that list, which makes the number and order of requests part of what
 * is tested. Store records, the marketplace and the track mock outlive a single test and are reset
 * around each one.
 */
import { act, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { type FakePlatform, fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { configureStore } from "../../app/configureStore";
import { CartActions } from "../../cart/CartActions";
import { CatalogService } from "../../catalog/CatalogService";
import { EventEmitter } from "../../links/EventEmitter";
import { Marketplace } from "../../marketplace/Marketplace";
import { StoresUtil } from "../../navigation/StoresUtil";
import { appStore } from "../../store/appStore";
import { registerModules } from "../moduleTable";
import { DynamicLoaderScreen, type DynamicLoaderScreenProps } from ".";

// A minimal module that prints its widgetCode, so a test can tell by the text which answer is on
// the screen.
registerModules({ textLinks: ({ item }) => <Text>{item.widgetCode}</Text> });

const fetchPage = vi.spyOn(CatalogService, "getDynamicLoaderData");
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
/**
 * Other events go through track as well, so only the failure reports are picked out.
 */
const failures = () => track.mock.calls.filter(([name]) => name === "dynamic_api_failed");

type Reply = Awaited<ReturnType<typeof CatalogService.getDynamicLoaderData>>;

/**
 * One open request. Calling succeed or fail settles its promise inside act, so the screen has
 * taken the answer in once the call is awaited.
 */
interface Answer {
  path: string;
  isLight: boolean;
  succeed(widgetCode: string, more?: object): Promise<void>;
  fail(_?: string): Promise<void>;
}
let asked: Answer[] = [];
let phone: FakePlatform;
let navigator = fakeNavigator();

/**
 * The extra members are spread last, so they can replace the type: a product answer turns "static"
 * into "detail".
 */
const page = (widgetCode: string, more: object = {}) => ({
  type: "static" as const,
  data: [{ modules: [{ type: "textLinks", widgetCode }] }],
  ...more,
});

beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  appStore.set(configureStore());
  navigator = fakeNavigator();
  asked = [];
  track.mockClear();
  // The reset drops the fixed answer that one test sets, and every request is left pending again.
  fetchPage.mockReset().mockImplementation(
    (path, _isImage, _imageId, _box, isLight = false) =>
      new Promise((resolve, reject) => {
        asked.push({
          path,
          isLight,
          succeed: (widgetCode, more) =>
            act(async () => resolve({ data: page(widgetCode, more) } as unknown as Reply)),
          // The error carries the request's address in config.url, as the failure report needs it:
          // path "/a" is reported as "/api/a".
          fail: () =>
            act(async () => reject(Object.assign(new Error("Down"), { config: { url: `/api${path}` } }))),
        });
      }),
  );
});
afterEach(() => {
  // Some tests fake the timers and some switch to the food marketplace; both would otherwise leak
  // into the next test.
  vi.useRealTimers();
  Marketplace._selectedMarketplace = "zarn";
});

function open(props: Partial<DynamicLoaderScreenProps> = {}) {
  const store = appStore.get();
  if (!store) throw new Error("No store");
  return render(
    <Provider store={store}>
      <DynamicLoaderScreen
        componentId="screen"
        navigator={navigator}
        screenTabIndex={1}
        unstructured="/a"
        {...props}
      />
    </Provider>,
  );
}
/**
 * Fails with the missing index, which says more than an error about undefined when the screen
 * asked less often than expected.
 */
const at = (index: number): Answer => {
  const answer = asked[index];
  if (!answer) throw new Error(`Request ${index} was not sent`);
  return answer;
};
const shows = (text: string) => expect(screen.queryByText(text)).toBeTruthy();
const retry = () => act(async () => screen.getByRole("button", { name: /retry|again|action/i }).click());

test("a failed page is asked for once more, silently", async () => {
  open();
  await at(0).fail();
  expect(failures()).toEqual([]);
  await at(1).succeed("Hello");
  shows("Hello");
  expect(failures()).toEqual([]);
});

test("a second failure is shown and reported; the button tries again", async () => {
  open();
  // The first failure leads to a silent repeat, which is request 1. When that fails too there is
  // no third request until the button is pressed, and a single report covers both failures.
  await at(0).fail();
  await at(1).fail();
  expect(asked).toHaveLength(2);
  expect(failures()).toEqual([["dynamic_api_failed", { api: "/api/a", msg: "Down" }]]);
  await retry();
  await at(2).succeed("Hello");
  shows("Hello");
});

test("a page without content is reported with its address", async () => {
  // Every call gets the same answer, so the silent repeat finds no content either: two requests,
  // one report.
  fetchPage.mockResolvedValue({ data: "", config: { url: "/api/a" } } as unknown as Reply);
  open();
  await act(async () => undefined);
  expect(fetchPage).toHaveBeenCalledTimes(2);
  expect(failures()).toEqual([["dynamic_api_failed", { api: "/api/a", msg: "The page has no content" }]]);
});

test("an answer at hand is shown without a request, until the catalog reloads", async () => {
  // Data passed as a prop takes the place of the first request, so the reload further down is
  // request 0.
  open({ data: page("Given") });
  shows("Given");
  expect(asked).toHaveLength(0);
  await act(async () => EventEmitter.catalogReload());
  expect(at(0).path).toBe("/a");
});

/**
 * Builds a product in two sizes whose offer codes contain the colour, for example "Green-XL". The
 * cart call thus reveals both choices.
 */
const product = (sku: string, price = 10) => ({
  type: "detail",
  product: {
    sku,
    groups: [{ options: ["Red", "Green"].map((name) => ({ sku: name, name, offer_code: `${name}-S` })) }],
    variants: ["S", "XL"].map((variant) => ({
      sku: `${sku}-${variant}`,
      variant,
      offers: [{ offer_code: `${sku}-${variant}`, price, stock: 9 }],
    })),
  },
});

test.each(["Red", "Green"])(
  "what was chosen on a product's page in %s stays where it is loaded anew",
  async (colour) => {
    const getProduct = vi.spyOn(CatalogService, "getProductBySKU");
    // Answers for the green product, which is fetched on its own; the page itself brings the red
    // one.
    const answer = (price?: number) =>
      getProduct.mockResolvedValue({ data: product("Green", price) } as never);
    const addToCart = vi.spyOn(CartActions, "addToCart").mockReturnValue({ type: "none" } as never);
    const choose = async (role: string, name: string | RegExp) => {
      const control = await screen.findByRole(role, { name }, { timeout: 10_000 });
      await act(async () => control.click());
    };
    answer();
    open();
    await at(0).succeed("", product("Red"));
    if (colour === "Green") await choose("radio", "Green");
    await choose("radio", "XL");
    // The quantity button is found by the 1 at the end of its name; the radio after it then sets
    // the quantity to 2.
    await choose("button", / 1$/);
    await choose("radio", "2");

    // The page always comes back with red, also when green had been chosen. The price for green is
    // set before the page answers, and the new price on the screen proves that fresh data arrived.
    const loadAnew = async (load: number, price: number) => {
      await act(async () => EventEmitter.catalogReload());
      answer(price);
      await at(load).succeed("", product("Red", price));
      await screen.findByText(new RegExp(`${price}`));
    };
    await loadAnew(1, 12);
    // Goes out with the quantity 2 that was chosen before the reload, in the size and colour
    // chosen then.
    await choose("button", "add_to_cart");
    // While these two are on their way the page doesn't offer two more.
    await loadAnew(2, 13);
    await choose("button", "add_to_cart");
    // Only the code and the quantity are compared: 2 from the first press, then 1.
    expect(addToCart.mock.calls.slice(-2).map((call) => call.slice(0, 2))).toEqual([
      [`${colour}-XL`, 2],
      [`${colour}-XL`, 1],
    ]);
  },
);

/**
 * A page with this record belongs to a store with three tabs. Its code tells whether two pages are
 * of the same store.
 */
const store = (storeCode: string) => ({
  storeInfo: {
    storeCode,
    settings: {
      name: storeCode,
      color: "#eee",
      tabs: [
        { name: "Tab A", url: "/a" },
        { name: "Tab B", url: "/b" },
        { name: "Tab C", url: "/c" },
      ],
    },
  },
});
const pressTab = (name: string) => act(async () => screen.getByRole("tab", { name }).click());

test("the page of a store tab that the customer has left again never shows", async () => {
  open();
  await at(0).succeed("Page A", store("S"));
  // Tab A is already shown, so pressing it sends nothing.
  await pressTab("Tab A");
  expect(asked).toHaveLength(1);
  await pressTab("Tab B");
  await pressTab("Tab C");
  expect(asked.map(({ path }) => path)).toEqual(["/a", "/b", "/c"]);
  // The answers arrive in reverse: C is shown first, and the late B has to be dropped because its
  // tab was left.
  await at(2).succeed("Page C", store("S"));
  await at(1).succeed("Page B", store("S"));
  shows("Page C");
  expect(screen.queryByText("Page B")).toBeNull();
});

test.each([
  ["with gaps in its record", { storeCode: "S", settings: { tabs: null, callToActions: [null] } }],
  ["with an empty record, which is none", []],
])("a page shows for a store %s", async (_, storeInfo) => {
  open();
  await at(0).succeed("Page", { storeInfo });
  shows("Page");
  // A null entry is removed from callToActions and null tabs count as missing, while an empty
  // array counts as no store at all.
  const kept = Array.isArray(storeInfo) ? undefined : { storeCode: "S", settings: { callToActions: [] } };
  expect(StoresUtil.getStoreInfo(1)).toEqual(kept);
});

test("the top bar changes with the store and not within it", async () => {
  // Only these two timer functions are faked, so promises still settle as usual.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  // Each change of the bar is recorded as its colour, so a superfluous update shows up as an extra
  // entry.
  const bars = () =>
    phone.navigation.mergeOptions.mock.calls.map(([, { topBar }]) => topBar?.background?.color);
  const { unmount } = open();
  await at(0).succeed("Page A", store("S"));
  // Tab B belongs to the same store S, so the list of colours must still hold a single entry.
  await pressTab("Tab B");
  await at(1).succeed("Page B", store("S"));
  expect(bars()).toEqual(["#eee"]);

  // Another page of the tab forgot the store when it closed.
  StoresUtil.clearStoreInfo(1);
  // Appearing doesn't restore the store at once; it is still missing here and back after 200 ms.
  act(() => navigator.appear());
  expect(StoresUtil.getStoreInfo(1)).toBeUndefined();
  act(() => vi.advanceTimersByTime(200));
  expect(StoresUtil.getStoreInfo(1)?.storeCode).toBe("S");

  await pressTab("Tab C");
  // An answer without a store turns the bar white again.
  await at(2).succeed("Plain page");
  expect(bars()).toEqual(["#eee", "rgba(255,255,255,1)"]);
  unmount();
  expect(StoresUtil.getStoreInfo(1)).toBeUndefined();
});

test("a page that came with its answer also brings its store back", () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  // No request answers here, so the store that comes back on appearing has to be taken from the
  // given data.
  open({ data: page("Given", store("S")) });
  act(() => navigator.appear());
  act(() => vi.advanceTimersByTime(200));
  expect(StoresUtil.getStoreInfo(1)?.storeCode).toBe("S");
});

/**
 * Both the marketplace and the home flag are set, as the light request is expected for this
 * screen. The marketplace is put back after each test.
 */
const openFoodHome = () => {
  Marketplace._selectedMarketplace = "food";
  return open({ unstructured: "/", isHomeScreen: true });
};

test("the food home shows its light page first and completes it in place", async () => {
  openFoodHome();
  // Both requests go out together: index 0 is the light one and index 1 the full one.
  expect(asked.map(({ isLight }) => isLight)).toEqual([true, false]);
  await at(0).succeed("Light", { isCompleteResponse: false });
  shows("Light");
  await at(1).succeed("Full", { isCompleteResponse: true });
  shows("Full");
  // A page that is mounted afresh reports itself again.
  expect(track.mock.calls.filter(([name]) => name === "page_static")).toHaveLength(1);
});

// The numbers are indices in asked: which request answers first, and which one comes too late.
test.each([
  ["light", 0, 1],
  ["full", 1, 0],
])("after a complete %s answer nothing comes of the other request", async (_, first, second) => {
  // The late request may bring a page or an error, and neither may replace the first page. The
  // list is emptied for each round, so the indices start at 0 again.
  for (const end of ["succeed", "fail"] as const) {
    asked = [];
    const { unmount } = openFoodHome();
    await at(first).succeed("First", { isCompleteResponse: true });
    await at(second)[end]("Second");
    shows("First");
    unmount();
  }
});

test("a failure of the light page repeats both; one of the full page shows at once", async () => {
  openFoodHome();
  await at(0).fail();
  // The failed light request starts a new pair at indices 2 and 3; request 1 is left open and
  // plays no further part.
  expect(asked.map(({ isLight }) => isLight)).toEqual([true, false, true, false]);
  await at(2).succeed("Light");
  // The full request of the repeated pair fails. This is reported at once, with no further silent
  // repeat.
  await at(3).fail();
  expect(failures()).toHaveLength(1);
  await retry();
  // Skips the four requests so far. The light page is already there, so the button asks for the
  // full one alone.
  expect(asked.slice(4).map(({ isLight }) => isLight)).toEqual([false]);
});
