/*
 * Drives the customization screen and the list of customized lines through presses, against a fake
 * server and a cart put into the store beforehand. `customize` and `summarize` open the two
 * screens, and the tests then compare what the server received, what was tracked and which
 * navigator was called. Timers are faked, so waiting is done with `settle`. The spy and the basket
 * outlive a single test, and are put back around each one.
 */
import { screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { Refused, type Reply } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { InstantCartActions } from "../cart/InstantCartActions";
import type { InstantCartLine } from "../cart/InstantCartData";
import { instantBasket } from "../cart/InstantCartService";
import InstantCustomizationScreen from "./InstantCustomizationScreen";
import InstantCustomizationsSummaryScreen from "./InstantCustomizationsSummaryScreen";

/**
 * Replaced once for the whole file, so nothing is really tracked.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
// `mockClear` forgets the calls but keeps the empty implementation above.
beforeEach(() => {
  vi.useFakeTimers();
  track.mockClear();
});
// The basket belongs to its module, not to a rendered screen, so what one test leaves in it would
// reach the next.
afterEach(() => {
  vi.useRealTimers();
  instantBasket.forget();
});

const option = (modifierCode: string, title: string) => ({ modifierCode, title });
/**
 * Writing takes exactly one answer and has to be chosen. Party may be left out and takes one at
 * most. The five that may be bought count over all lines of the cake.
 */
const cake = {
  ...{ sku: "cake", title: "Honey cake", offerPrice: 40, isBuyable: true, quantityMax: 5 },
  modifierGroups: [
    {
      ...{ modifierGroup: "writing", title: "Writing", minSelection: 1, maxSelection: 1 },
      modifiers: [option("none", "Nothing"), option("happy", "Happy birthday")],
    },
    {
      ...{ modifierGroup: "party", title: "Party", minSelection: 0, maxSelection: 1 },
      modifiers: [option("candles", "Candles"), option("sparkler", "Sparkler")],
    },
  ],
};
/**
 * The subtitle repeats the item code, so that a test can find a row by it, as in "Change: plain".
 * The price is that of the whole line: 2 cakes at 40 make 80.
 */
const line = (itemCode: string, qty: number, selectedModifiers: string[]): InstantCartLine => ({
  ...{ sku: "cake", title: "Honey cake", qtyMax: 5, price: 40 * qty },
  ...{ itemCode, qty, selectedModifiers, customizationSubtitle: itemCode },
});
/**
 * Together 3 of the 5 cakes that may be bought, which leaves room for 2 more.
 */
const [plain, happy] = [line("plain", 2, ["none"]), line("happy", 1, ["happy"])];
const cartOf = (...items: InstantCartLine[]) => ({ items, count: 1 });
/**
 * Fills the store by the same action that a successful add dispatches, so the screens find the
 * lines where they look for them.
 */
const holding = (...items: InstantCartLine[]) => [InstantCartActions.addToCartSuccess(cartOf(...items))];

/**
 * `answers` is spread after the default product, so a test can replace the cake itself.
 */
const customize = (props: object = {}, answers: Record<string, Reply> = {}, held: InstantCartLine[] = []) =>
  showScreen(
    InstantCustomizationScreen,
    { sku: "cake", ...props },
    { marketplace: "zarninstant", answers: { "catalog/pdp": cake, ...answers }, actions: holding(...held) },
  );
/**
 * `getByRole` throws where there is no such control, so a missing button fails the test and
 * doesn't pass for an enabled one.
 */
const isOff = (name: string, role = "button") =>
  screen.getByRole(role, { name }).getAttribute("aria-disabled") === "true";

test("what has to be chosen is chosen first, and a refusal keeps the choice", async () => {
  // The first try is refused. The reply is exchanged further down, and the second press has to
  // send the choice made before it.
  const { server, navigator } = await customize({}, { "customization/add": new Refused("Sold out", 409) });
  expect(isOff("ADD")).toBe(true);
  await press("Happy birthday", "radio");
  await press("Candles", "checkbox");
  // Party takes one at most, and Candles has filled it.
  expect(isOff("Sparkler", "checkbox")).toBe(true);
  await press("One more");
  await press("ADD");
  expect(navigator.dismissModal).not.toHaveBeenCalled();
  server.replies["customization/add"] = cartOf(happy);
  await press("ADD");
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
  // The number was raised from 1 to 2 before the refusal and is still there. The codes come in the
  // order of the groups, writing before party.
  expect(server.bodies.at(-1)).toEqual({ sku: "cake", qty: 2, modifiers: ["happy", "candles"] });
  expect(track).toHaveBeenCalledWith(
    "add_to_cart",
    expect.objectContaining({ plx: "page_detail", sku: "cake", q: 2 }),
  );
});

test("a line of the cart is changed in its place, up to what its other lines leave", async () => {
  const opened = { qtyInCart: 2, itemCode: "plain", modifiersInCart: ["none"] };
  const answers = { "customization/set-qty": cartOf(happy) };
  const { server, navigator } = await customize(opened, answers, [plain, happy]);
  // Starts at 2, and four presses would make 6. Of the 5 allowed the other line holds 1, so the
  // number stops at 4.
  for (let time = 0; time < 4; time++) await press("One more");
  await press("Happy birthday", "radio");
  await press("UPDATE");
  expect(server.bodies.at(-1)).toEqual({ sku: "cake", itemCode: "plain", qty: 4, modifiers: ["happy"] });
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
  // Changing a line is no new addition, so it must not be tracked as one.
  expect(track.mock.calls.map(([name]) => name)).not.toContain("add_to_cart");
});

test("where all that there is lies in the cart, nothing more can be added", async () => {
  // One line holds all 5, so even a complete choice leaves the button off.
  await customize({}, {}, [line("plain", 5, ["none"])]);
  await press("Nothing", "radio");
  expect(isOff("ALL IN YOUR CART")).toBe(true);
});

// Each row gives what is laid over the lock, whether the button is then off, and whether the
// explanation shows. An empty `modal` replaces the text and leaves a lock without explanation,
// while `isLocked: false` lifts the lock and hides the text too.
test.each([
  [{}, true, true],
  [{ banner: {} }, true, true],
  [{ modal: {} }, true, false],
  [{ isLocked: false }, false, false],
])(
  "a product whose lock has only an explanation can't be added, and shows it: %j",
  async (more, isLocked, isExplained) => {
    const modal = { title: "Only for members.", ctaText: "Join", cta: "/one" };
    const lockedProductDetails = { ATCOverride: "For members", modal, ...more };
    const { navigator } = await customize({}, { "catalog/pdp": { ...cake, lockedProductDetails } });
    await press("Nothing", "radio");
    expect(isOff("For members")).toBe(isLocked);
    if (!isExplained) return expect(screen.queryByText(/Only for members/)).toBeNull();
    await press(/Only for members/);
    // The product names the link `cta`, and the tooltip screen is expected to get it as `ctaUrl`.
    expect(navigator.showOverlay.mock.lastCall?.[0]).toMatchObject({
      screen: "zarn.InstantTooltipScreen",
      passProps: { modal: { ctaUrl: "/one" } },
    });
  },
);

/**
 * Shared by the tests below and not cleared between them. The last test counts its modals, so one
 * opened in an earlier test would be counted too.
 */
const parentNavigator = fakeNavigator();
const summarize = (answers: Record<string, Reply>, ...held: InstantCartLine[]) =>
  showScreen(
    InstantCustomizationsSummaryScreen,
    { sku: "cake", discountCode: "D", parentNavigator },
    { marketplace: "zarninstant", answers, actions: holding(...held) },
  );

test("the list of choices counts each of them, and leaves with the last", async () => {
  const { server, navigator } = await summarize({ "customization/remove": cartOf(plain) }, plain, happy);
  // Only the line with a single cake offers to remove it, so the pattern finds one button although
  // two lines are listed.
  await press(/^Remove from cart/);
  await settle(500);
  expect(server.bodies.at(-1)).toEqual({ sku: "cake", itemCode: "happy" });
  expect(track).toHaveBeenCalledWith("remove_from_cart", { plx: "page_customizations", sku: "cake" });
  await settle(1000);
  // The answer still holds the plain cake, so the list has to stay.
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();

  // From here on the answer has no cake left. The plain line goes from 2 to 1 first, since the
  // removing button shows at 1, and the milk proves that an otherwise filled cart doesn't keep the
  // list open.
  server.replies["customization/remove"] = cartOf({ sku: "milk", qty: 1 });
  await press(/^One less/);
  await press(/^Remove from cart/);
  await settle(500);
  await settle(1000);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
});

test("a choice is opened once over what the list lay on, with the number that the customer has just set", async () => {
  await summarize({}, plain);
  await press(/^One more/);
  await press("Change: plain");
  await press("Choose another one");
  // Two buttons were pressed, one after the other, but a single modal may come of it: the first.
  const opened = parentNavigator.showModal.mock.calls.map(
    ([request]) => (request as { passProps: object }).passProps,
  );
  // The store still has 2, so the 3 comes from the stepper. `toEqual` passes over undefined
  // properties, which is why `analytics` needn't be listed.
  expect(opened).toEqual([
    {
      ...{ sku: "cake", discountCode: "D", parentNavigator },
      ...{ qtyInCart: 3, itemCode: "plain", modifiersInCart: ["none"] },
    },
  ]);
});
