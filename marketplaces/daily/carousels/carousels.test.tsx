/*
 * Tests both carousels by rendering them with made-up rows and a fake navigator. Events are read
 * from one spy on `AnalyticsZAT.track`, and the rows are drawn again on and off the screen to show
 * that an impression isn't repeated. The other checks cover where the tiles come from, what a
 * press opens and what is sent along.
 */
import { fireEvent, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { show } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { ModuleHelper } from "../../../src/cms/ModuleHelper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { GroceryMiniCarousel, type MiniCarousel } from "./GroceryMiniCarousel";
import { ProductCarouselDailyModule } from "./ProductCarouselDailyModule";

/**
 * Replaced, not just watched, so no event goes out.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
// The spy is shared, so its calls are cleared between tests. `void` matters: Vitest would take a
// returned function for a cleanup, and `mockClear` returns the mock.
beforeEach(() => void track.mockClear());

const navigator = fakeNavigator();
/**
 * Copies `item` into a new object at each call. Tests that draw a row repeatedly pass it again in
 * `more`, which is spread last, so that each draw gets the same object and `isFirstTime` can
 * recognise it.
 */
const inputsFor = (item: object, more: Partial<ModuleInputs> = {}): ModuleInputs => ({
  item: { widgetCode: "w", ...item } as ModuleInputs["item"],
  index: 0,
  navigator,
  products: [],
  isViewable: false,
  isTrackable: false,
  isInScreenBounds: false,
  parentContext: { plx: "page_home", previousHitId: "h" },
  ...more,
});
/**
 * Gives the payloads of the events with this name, in the order they were sent.
 */
const events = (name: string) => track.mock.calls.flatMap(([event, sent]) => (event === name ? [sent] : []));

/**
 * Only the third has a deal: 9.5 instead of 14, which shows later that the tile displays the deal
 * price.
 */
const items = Array.from({ length: 7 }, (_, at) => ({
  sku: `S${at}`,
  pskuCode: `P${at}`,
  title: `No. ${at}`,
  price: 12 + at,
  dealPrice: at === 2 ? 9.5 : null,
}));

test("what is bought every week stands there at once, and what is seen of it is told once", async () => {
  const row: MiniCarousel = {
    type: "groceryMiniCarousel",
    widgetCode: "w",
    items,
    numPerView: 5.25,
  } as never;
  const draw = (isInScreenBounds: boolean) => (
    <GroceryMiniCarousel {...inputsFor(row, { item: row as never, isInScreenBounds })} />
  );
  const { rerender } = await show(draw(false), { marketplace: "daily" });
  expect(screen.getAllByRole("button", { name: /^Add to cart/ }).length).toBeGreaterThan(4);
  expect(events("mini_carousel_impression")).toEqual([]);
  // Comes into view, leaves and comes back, which must still make one impression.
  for (const isSeen of [true, false, true]) rerender(draw(isSeen));
  expect(events("mini_carousel_impression")).toMatchObject([{ widgetId: "w" }]);
  // Five, because 5.25 tiles per view show five whole ones. Their positions count from 1.
  expect(events("product_impression").slice(0, 5)).toMatchObject(
    items.slice(0, 5).map(({ sku, pskuCode }, at) => ({ ix: at + 1, sku, psku: pskuCode })),
  );

  // Found by its deal price. "No. 2" is the third tile, so the product page gets `ix` 3.
  fireEvent.click(screen.getByRole("button", { name: /^No\. 2.*9\.50/ }));
  expect(navigator.showOverlay.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.GroceryProductDetailsScreen",
    passProps: {
      sku: "S2",
      name: "No. 2",
      parentContext: { plx: "mini_carousel", previousHitId: "h", ix: 3, widgetCode: "w" },
    },
  });
});

test.each([
  [
    "products that came take the place of the row's own",
    { items, productUrl: "/milk" },
    [{ name: "Milk" }],
    1,
  ],
  ["none of them leave none", { items, productUrl: "/milk" }, [], 0],
  ["a row that names none keeps waiting", {}, [], 0],
])("%s", async (_, item, products, tiles) => {
  const { container } = await show(
    <GroceryMiniCarousel
      {...inputsFor(item, { products: products.map((hit) => ({ ...hit, sku: "M", psku_code: "PM" })) })}
    />,
    { marketplace: "daily" },
  );
  expect(screen.queryAllByRole("button", { name: /^Add to cart/ })).toHaveLength(tiles);
  // Only the last case has no `items` key, so it alone must still show the loader.
  expect(container.querySelector('[role="progressbar"]') !== null).toBe(!("items" in item));
});

const milk = {
  url: "milk",
  sku: "Z1",
  offer_code: "o1",
  sku_config: "c1",
  brand: "Sabahina",
  name: "Milk",
  price: 5,
  plp_specifications: { "Item Count": "2 x 1 L" },
  estimated_delivery: "tomorrow",
};

// The product's url, sku and offer code must all turn up in the link, on the daily domain and not
// the page's own.
test("groceries in another shop open in their own, and each thing is told once", async () => {
  const press = vi.spyOn(ModuleHelper, "handlePress").mockReturnValue(undefined);
  const row = {
    type: "productCarouselDaily",
    productUrl: "/milk",
    moduleHeader: { titleText: "From Daily" },
  };
  const draw = (isInScreenBounds: boolean) => (
    <ProductCarouselDailyModule
      {...inputsFor(row, { item: row as never, products: [milk], isInScreenBounds })}
    />
  );
  const { rerender } = await show(draw(false));
  for (const isSeen of [true, false, true]) rerender(draw(isSeen));
  const tile = screen.getByRole("button", { name: /Sabahina Milk.*2 x 1 L.*Arrives tomorrow/ });
  fireEvent.click(tile);
  // The second press opens the link again but adds no second click event.
  fireEvent.click(tile);
  expect(press.mock.calls.map(([{ linkUrl }]) => linkUrl)).toEqual(
    Array(2).fill("zarn://daily.zarn.example/milk/Z1/p?o=o1"),
  );
  const shared = { wn: "from_daily", toUrl: "/milk", pn: "page_home" };
  // The impression is about the row, so it names no product. The click names the pressed one, at
  // position 0.
  expect(events("widget_impression")).toMatchObject([{ ...shared, sku_config: "" }]);
  expect(events("widget_click")).toMatchObject([{ ...shared, ix: 0, sku_config: "c1" }]);
});
