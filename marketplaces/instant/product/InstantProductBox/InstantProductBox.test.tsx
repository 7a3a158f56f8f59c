/*
 * Drives the tile as a customer would, by pressing what is on the screen, and checks the requests
 * to the server, the analytics events and the screens opened. `showTile` mounts a tile around one
 * sample product, with overrides for the product and for the tile. Time is faked, because changes
 * to the cart are sent only after a pause, and the basket is emptied after each test because it
 * outlives the tile.
 */
import { screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { press, settle, show } from "../../../../shell/testing/showScreen";
import { Analytics } from "../../../../src/analytics/Analytics";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { instantBasket } from "../../cart/InstantCartService";
import type { InstantHit } from "../../catalog/InstantHit";
import { InstantProductBox } from ".";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const added = vi.spyOn(Analytics, "trackInstantAddToCart").mockImplementation(() => undefined);
beforeEach(() => {
  vi.useFakeTimers();
  track.mockClear();
  added.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  // Without this, the quantity left by one test would be the starting number of the next.
  instantBasket.forget();
});

const label = { config: { discount_code: "D" } };
/**
 * The two prices differ so that a test can tell which one was shown or reported, and `index` is
 * expected back as `ix`.
 */
const milk: InstantHit = { sku: "M", title: "Milk", price: 8, sale_price: 6, index: 4, max_qty: 5, label };
const parentContext = { plx: "page_catalog", previousHitId: "catalog:1", canonicalUrl: "/dairy" };

async function showTile(item: Partial<InstantHit>, more: object = {}) {
  const navigator = fakeNavigator();
  const onAddToCart = vi.fn();
  // The server answers 2 whatever it is asked for. A test that asks for 3 can thus see whether the
  // tile follows the server or its own count.
  const answers = { "item/set-qty": { items: [{ sku: "M", qty: 2 }] } };
  const tile = (
    <InstantProductBox item={{ ...milk, ...item }} {...{ navigator, parentContext, onAddToCart }} {...more} />
  );
  return { ...(await show(tile, { answers, navigator, marketplace: "zarninstant" })), onAddToCart };
}

test("quick presses go into the cart as one change, reported once, and the tile ends on the server's number", async () => {
  const { server, onAddToCart } = await showTile({}, { context: { widgetCode: "w" } });
  // Three presses raise the wanted quantity to 3, while nothing is sent yet.
  for (let time = 0; time < 3; time++) await press("One more: Milk");
  expect(server.asked.filter((path) => path.includes("item/"))).toEqual([]);
  // After the pause one request carries the total, not three requests with one each.
  await settle(500);
  expect(server.asked.filter((path) => path.includes("item/"))).toHaveLength(1);
  expect(server.bodies.at(-1)).toEqual({ sku: "M", qty: 3 });
  expect(onAddToCart.mock.calls).toEqual([["M", 3, "/dairy"]]);
  expect(added.mock.calls).toMatchObject([[{ sku: "M", q: 3, ix: 4, wc: "w", phid: "catalog:1", price: 6 }]]);
  // The tile asked for 3 and the server said 2, so 2 is what must remain.
  expect(screen.getByText("2")).toBeTruthy();
});

// An index may send a text for a number.
test.each([
  [{ sale_price: "" as unknown as number }, 8],
  [{ price: "" as unknown as number }, 6],
  [{ sale_price: 9 }, 9],
])("a tile shows the price that it reports: %j", async (item, price) => {
  // The text "0" is truthy in JavaScript. In a carousel a discount takes the place of the badge,
  // so finding the vegan badge below shows that "0" counted as no discount.
  const none = "0" as unknown as number;
  await showTile({ ...item, badges: ["unheard", "vegan"], discountPercent: none }, { isCarousel: true });
  expect(screen.getByText(`${price}.00`, { exact: false })).toBeTruthy();
  expect(screen.getByRole("img", { name: "Vegan" })).toBeTruthy();
  await press("One more: Milk");
  await settle(500);
  // Must equal the price found on the screen above: 8 when the sale price is an empty text, 6 when
  // only the sale price is a number, and 9 when the sale price is higher than the price.
  expect(added.mock.lastCall).toMatchObject([{ price }]);
});

test.each([
  [{}, "showOverlay", "InstantProductDetailsScreen"],
  // As bestsellers come.
  [{ index: undefined, ix: 4 }, "showOverlay", "InstantProductDetailsScreen"],
  [{ isCustomizable: true }, "showModal", "InstantCustomizationScreen"],
] as const)("a press on a tile %j opens the right screen", async (item, way, name) => {
  // Both layouts must open the same screen with the same data. The first tile is unmounted so that
  // the press finds only one.
  for (const horizontal of [false, true]) {
    const trackClick = vi.fn();
    const { navigator, unmount } = await showTile(item, { horizontal, trackClick });
    await press(/^Milk/);
    // `way` names the navigator's method: an overlay for the details, a modal for a product with
    // choices.
    expect(navigator[way].mock.lastCall?.[0]).toMatchObject({
      screen: `zarn.${name}`,
      passProps: { sku: "M", discountCode: "D", parentContext: { plx: "page_catalog", ix: 4 } },
    });
    expect(trackClick).toHaveBeenCalledOnce();
    unmount();
  }
});

test("what can't be bought says why, and has no stepper; without a reason it keeps it", async () => {
  const { unmount } = await showTile({ is_buyable: false, not_buyable_reason: "Sold out" });
  expect(screen.getByText("Sold out")).toBeTruthy();
  // The reason takes the place of the stepper; `TileControl` never draws both.
  expect(screen.queryByRole("button", { name: "One more: Milk" })).toBeNull();
  unmount();
  // Not buyable but without a reason: hiding the stepper would leave an unexplained gap, so it
  // stays.
  await showTile({ is_buyable: false });
  expect(screen.getByRole("button", { name: "One more: Milk" })).toBeTruthy();
});

const explained = { trackingCode: "t", cta: "/one" };
// The first row has its texts in the banner, the second only in the modal, so both sources of
// `LockedLayer` are covered. The rows also switch between the stepper and the button for products
// with choices.
test.each([
  [false, { banner: { title: "Members", label: "Why?" }, modal: explained }],
  [true, { modal: { ...explained, title: "Members", ctaText: "Why?" } }],
])(
  "a locked product can't be added (customisable: %s), and explains itself",
  async (isCustomizable, lock) => {
    const lockedProductDetails = { isLocked: true, ...lock };
    const more = { isCarousel: true, context: { widgetCode: "w" } };
    const { navigator } = await showTile({ isCustomizable, lockedProductDetails }, more);
    const control = screen.getByRole("button", { name: isCustomizable ? "ADD: Milk" : "One more: Milk" });
    // A lock disables the control but leaves it on the screen.
    expect(control.getAttribute("aria-disabled")).toBe("true");
    expect(screen.getByText("Members")).toBeTruthy();
    await press("Why?");
    const event = { sku: "M", c: "t", lc: "catalog", wc: "w" };
    expect(track.mock.lastCall).toEqual(["lock_sku_click", event]);
    // `flat` joins the arguments of all calls into one list, whose first entry is the request for
    // the overlay.
    const [request] = navigator.showOverlay.mock.calls.flat() as { passProps: Record<string, () => void> }[];
    const passProps = request?.passProps ?? {};
    // The lock's `cta` arrives in the overlay under the name `ctaUrl`.
    expect(passProps.modal).toMatchObject({ ctaUrl: "/one" });
    // Calls the callback directly, as the overlay would when skipped. The event must carry the
    // same fields as the click before it, plus the action.
    passProps.onSkip?.();
    expect(track.mock.lastCall).toEqual(["lock_sku_modal", { ...event, ac: "skip" }]);
  },
);
