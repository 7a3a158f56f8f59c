/*
 * Tries the ways of getting about that don't rely on plain presses: a swipe from the edge, a
 * second press on a tab, scrolling caused by focus, and the keyboard alone. The swipe is sent
 * through the browser's own touch input, and the keyboard tests follow the focus, since losing it
 * would leave such a person nowhere. Where languages differ, the same steps run with mirrored
 * places or translated names.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { expectNoErrors, openPath, shown, usedPhone } from "./phone";

/** A real finger: browsers may take its way for scrolling, or for their own way back. */
async function swipe(page: Page, from: number, to: number): Promise<void> {
  const finger = await page.context().newCDPSession(page);
  // The protocol wants no touch points when the finger lifts, so leaving `x` out sends an empty
  // list.
  const send = (type: "touchStart" | "touchMove" | "touchEnd", x?: number) =>
    finger.send("Input.dispatchTouchEvent", { type, touchPoints: x === undefined ? [] : [{ x, y: 420 }] });
  await send("touchStart", from);
  // Ten even steps make a movement out of it: from 6 to 340 each is 33.4 long, so the finger
  // passes 39.4 and 72.8 and ends at exactly 340.
  for (let step = 1; step <= 10; step += 1) await send("touchMove", from + ((to - from) * step) / 10);
  await send("touchEnd");
}

// The Arabic numbers mirror the English ones on a screen 390 wide: 390 - 6 = 384, and 390 - 340 =
// 50.
test.each([
  ["en", 6, 340],
  ["ar", 384, 50],
] as const)("a finger from the leading edge leaves a screen (%s)", async (language, from, to) => {
  const phone = await usedPhone({ language });
  const { page } = phone;
  await openPath(page, "/uae-en/all/");
  const listing = shown(page, "DynamicLoaderScreen");
  await listing.waitFor();
  // First the opposite way, from the middle or far side towards the edge, which must leave the
  // listing where it is.
  await swipe(page, to, from);
  expect(await listing.isVisible()).toBe(true);
  await swipe(page, from, to);
  await shown(page, "HomeScreen").waitFor();
  expectNoErrors(phone);
});

test("a press on the selected tab leads back to the top of its page", async () => {
  const { page } = await usedPhone();
  const banner = shown(page, "HomeScreen").locator('img[src*="/banner/"]').first();
  await banner.waitFor();
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the page first.
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 2000);
  await expect
    .poll(() => banner.isVisible().then(async (is) => is && (await banner.boundingBox())?.y))
    .not.toBeGreaterThan(0);
  await page.getByRole("tab", { name: "Home" }).click();
  await expect.poll(async () => (await banner.boundingBox())?.y).toBeGreaterThan(0);
});

test("what gets the focus scrolls its own list, never the whole screen", async () => {
  const { page } = await usedPhone({ os: "android" });
  // The tabs wait beneath the screen while it does without them.
  await openPath(page, "/gift-cards");
  await shown(page, "GiftCardsLandingScreen").getByRole("button", { name: "Birthday" }).waitFor();
  const places = await page.locator(".nav-layer").evaluateAll((layers) =>
    layers.map((layer) => {
      // A box that can scroll keeps the 50, one that can't reads 0 again.
      layer.scrollTop = 50;
      return layer.scrollTop;
    }),
  );
  // One layer that moved is enough to fail. So is finding no layer, since the maximum of nothing
  // is -Infinity.
  expect(Math.max(...places)).toBe(0);
});

test("who presses with the keyboard goes on with what takes the button's place", async () => {
  const { page } = await usedPhone();
  await openPath(page, "/uae-en/all/");
  const listing = shown(page, "DynamicLoaderScreen");
  await listing.getByRole("button", { name: "Add to cart" }).first().focus();
  // The handle keeps the list alive in the page, and each `jsonValue` reads what it holds by then.
  // Listening begins after the button got the focus, so the first entry is where Enter led.
  const names = await page.evaluateHandle(() => {
    const names: (string | null)[] = [];
    addEventListener("focusin", () => names.push(document.activeElement?.getAttribute("aria-label") ?? null));
    return names;
  });
  await page.keyboard.press("Enter");
  // The stepper folds up again.
  await expect.poll(async () => (await names.jsonValue()).at(-1)).toMatch(/in your cart/);
  expect((await names.jsonValue())[0]).toMatch(/^One more/);
});

test.each([
  ["en", "Add to cart: Full-Fat Milk", "Skip to the bar below", /View cart/],
  ["ar", "أضف إلى العربة: حليب كامل الدسم", "انتقل إلى الشريط السفلي", /عرض العربة/],
] as const)(
  "who fills the cart with the keyboard soon gets there (%s)",
  async (language, add, skip, cart) => {
    const { page } = await usedPhone({ language, isSignedIn: true });
    await page.evaluate(() => window.device.openLink("https://daily.zarn.example/"));
    const home = shown(page, "GroceryHomeScreen");
    await home.getByRole("button", { name: add }).first().focus();
    await page.keyboard.press("Enter");
    const viewCart = home.getByRole("button", { name: cart });
    await viewCart.waitFor();
    // Polled, because the focus may move a moment after the key.
    const hasFocus = (name: string | RegExp) =>
      expect.poll(() => page.evaluate(() => document.activeElement?.textContent)).toMatch(name);

    // Another Tab goes on in the page, as if nothing had been between.
    await page.keyboard.press("Tab");
    await hasFocus(skip);
    await page.keyboard.press("Tab");
    // Passed by, the skip button is gone, and the focus is on something in the page again.
    expect(await page.getByRole("button", { name: skip }).count()).toBe(0);
    expect(await home.locator(":focus").count()).toBe(1);
    await page.keyboard.press("Shift+Tab");

    // The same way once more, but now the skip button is pressed instead of passed, which must
    // bring the focus to the cart.
    await page.keyboard.press("Enter");
    await page.keyboard.press("Tab");
    await page.keyboard.press("Enter");
    await hasFocus(cart);
    await page.keyboard.press("Tab");
    expect(
      await page
        .getByRole("tab")
        .first()
        .evaluate((tab) => tab === document.activeElement),
    ).toBe(true);
  },
);
