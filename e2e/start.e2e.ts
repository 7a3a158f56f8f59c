/*
 * Checks how the app starts: for a new customer, with a part of its code held back, after a
 * refusal by the server, and without any storage. Most of these tests first bring a phone into a
 * known state, then change what the browser gets or allows, and reload, since only a new start
 * meets the change. Another test goes through the marketplaces in a single session.
 */
import { expect, test } from "vitest";
import { expectNoErrors, front, newPhone, passOnboarding, shown, usedPhone } from "./phone";

test.each([
  ["en", "UAE", "ltr", "Home"],
  ["ar", "KSA", "rtl", "الرئيسية"],
] as const)(
  "a new customer picks a country and lands in the tabs (%s)",
  async (language, country, dir, home) => {
    const phone = await newPhone({ language });
    const { page } = phone;
    await passOnboarding(page, country);
    expect(await page.evaluate(() => document.documentElement.dir)).toBe(dir);
    await page.getByRole("tab", { name: home }).waitFor();
    // The choice is remembered: the next start goes straight to the shop.
    await page.reload();
    await shown(page, "HomeScreen").waitFor();
    expectNoErrors(phone);
  },
);

test("every marketplace opens from the switcher", async () => {
  const phone = await usedPhone();
  const { page } = phone;
  // Each one is opened from the marketplace before it, not from a fresh home, so the order is part
  // of the test. The last row leads back to where it began.
  for (const [name, screen] of [
    ["Daily", "GroceryHomeScreen"],
    ["Food", "FoodHomeScreen"],
    ["Instant", "InstantHomeScreen"],
    ["Hastio", "HTLandingScreen"],
    ["Money", "MoneyHomeScreen"],
    ["Zarn", "HomeScreen"],
  ] as const) {
    await front(page).getByRole("button", { name }).first().click();
    // Money shows newcomers around first.
    if (name === "Money") await page.getByRole("button", { name: "Skip" }).click();
    await shown(page, screen).waitFor();
    if (name === "Instant") await page.getByRole("button", { name: "Good to know" }).click();
  }
  expectNoErrors(phone);
});

test("the home is complete before the features' code comes, and what was pressed meanwhile opens then", async () => {
  const phone = await newPhone();
  const { page } = phone;
  await passOnboarding(page);
  // The promise's function runs at once, so by the time the route is set up this already holds the
  // real resolver.
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Set up after the onboarding, so it holds back the code only for the start that follows. The
  // request waits for `release` and then goes on unchanged.
  await page.route("**/assets/features-*.js", async (route) => {
    await held;
    await route.continue();
  });
  await page.reload();
  await front(page).locator('img[src*="/banner/"]').first().waitFor();
  // A text that the start lacks shows as its key.
  expect(await page.locator("body").innerText()).not.toMatch(/\b[a-z]+_[a-z_]+\b/);
  // This press has to come before the release, or it would not show that an early press is kept
  // until the code is there.
  await page.getByRole("tab", { name: "Cart" }).click();
  release();
  await front(page).getByRole("heading", { name: "Cart", exact: true }).waitFor();
  expectNoErrors(phone);
});

test("a failed start says what went wrong, and the retry works, also below a long text", async () => {
  const { page } = await usedPhone({ size: { width: 320, height: 480 } });
  // These 28 characters, repeated 20 times, make 560, a long text for a window of 320 by 480. The
  // retry button has to stay within reach below it.
  const error = "We are closed for a moment. ".repeat(20);
  await page.route("**/_svc/whoami-v1/whoami*", (route) => route.fulfill({ status: 503, json: { error } }));
  await page.reload();
  await page.getByText(error).waitFor();
  // Without this the retry would be answered with the same 503.
  await page.unroute("**/_svc/whoami-v1/whoami*");
  await page.getByRole("button", { name: /try again|retry/i }).click();
  await shown(page, "HomeScreen").waitFor();
});

test("a browser that keeps nothing can shop all the same", async () => {
  const { page } = await newPhone();
  // The script runs before the page's own at each load, so it takes effect with the reload below.
  // The getters throw on the mere mention of the storage, not only when something is written to
  // it.
  await page.addInitScript(() => {
    for (const name of ["localStorage", "sessionStorage"])
      Object.defineProperty(window, name, {
        configurable: true,
        get: () => {
          throw new Error("Refused");
        },
      });
  });
  await page.reload();
  await passOnboarding(page);
});
