/*
 * Opens the app through links and notifications, on a cold start, from the background and in the
 * middle of a change of marketplace. `startWith` loads the page anew at a link, while
 * `window.device` brings links and notifications to the page that is already running. Most checks
 * end in `expectOpenedOnce`, which looks for a screen opened twice. The last tests cover web pages
 * inside the app and what its events record of a link.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { expectNoErrors, shown, usedPhone } from "./phone";

/** The app is not running, and a press on a link starts it. */
const startWith = (page: Page, link: string) => page.goto(new URL(link, page.url()).href);

/**
 * Counts the screens in the whole document, so a duplicate hidden beneath the front one makes it
 * 2. The second wait for the screen checks that nothing has covered it meanwhile.
 */
async function expectOpenedOnce(page: Page, name: string): Promise<void> {
  await shown(page, name).waitFor();
  // A link that is followed twice leaves a second screen, beneath or soon after.
  await page.waitForTimeout(2500);
  expect(await page.locator(`[data-screen="zarn.${name}"]`).count()).toBe(1);
  await shown(page, name).waitFor();
}

// Two rows cover both systems and both languages without running all four pairs.
test.each([
  ["ios", "en"],
  ["android", "ar"],
] as const)(
  "a link opens its screen once, from a cold start and from the background (%s, %s)",
  async (os, language) => {
    const phone = await usedPhone({ os, language });
    const { page } = phone;
    await startWith(page, "/uae-en/electronics/?sort=new");
    await expectOpenedOnce(page, "DynamicLoaderScreen");
    await page.evaluate(() => window.device.background());
    await page.evaluate(() => window.device.openLink("zarn://gamecards/brand/pixoryn"));
    await expectOpenedOnce(page, "GameCardsStoreScreen");
    expectNoErrors(phone);
  },
);

test.each(["ios", "android"] as const)("a notification opens its link once (%s)", async (os) => {
  const { page } = await usedPhone({ os });
  // Notifying and pressing happen in one call, with no round trip to the test between them.
  // Without a banner nothing is pressed, and the check below fails.
  await page.evaluate(async () => {
    window.device.background();
    await window.device.notify({ title: "Gifts for Eid", data: { link: "zarn://gift-cards" } });
    // It stays for a few seconds only.
    document.querySelector<HTMLElement>(".phone-banner")?.click();
  });
  await expectOpenedOnce(page, "GiftCardsLandingScreen");

  const message = { title: "Play", data: { link: "https://www.zarn.example/gamecards" } };
  // Starting from a notification loads the page again, so the wait for `load` is set up before the
  // start.
  await Promise.all([
    page.waitForEvent("load"),
    page.evaluate((pressed) => window.device.startFrom(pressed), message),
  ]);
  await expectOpenedOnce(page, "GameCardsLandingScreen");
  // It belongs to that start: later tabs don't open it again.
  await page.evaluate(() => window.device.openLink("https://food.zarn.example/"));
  await shown(page, "FoodHomeScreen").waitFor();
  // Leaves time for a late second opening, which would cover the food screen.
  await page.waitForTimeout(2500);
  await shown(page, "FoodHomeScreen").waitFor();
});

test.each(["choice", "splash"])(
  "a link that comes with the %s of another marketplace opens there",
  async (moment) => {
    const { page } = await usedPhone();
    const food = shown(page, "HomeScreen").getByRole("button", { name: "Food" }).first();
    // Runs inside the page, because the link has to come at an exact moment: right after the
    // press, or as the splash appears.
    await food.evaluate((button: HTMLElement, isOnSplash) => {
      const open = () => window.device.openLink("zarn://gift-cards");
      // The splash may be gone within one frame.
      const watcher = new MutationObserver(() => {
        if (!document.querySelector('[data-screen="zarn.SplashScreen"]')) return;
        // Opening the link changes the document too, so the watcher stops first and the link is
        // opened once.
        watcher.disconnect();
        open();
      });
      // The watcher has to be in place before the press that brings the splash.
      if (isOnSplash) watcher.observe(document.body, { childList: true, subtree: true });
      button.click();
      if (!isOnSplash) open();
    }, moment === "splash");
    await expectOpenedOnce(page, "GiftCardsLandingScreen");
    // `attached` is enough, as the marketplace's home lies beneath the gift cards.
    await page.locator('[data-screen="zarn.FoodHomeScreen"]').waitFor({ state: "attached" });
  },
);

test("a web page opens in the app, and leads back to the shop", async () => {
  const phone = await usedPhone();
  const { page } = phone;
  await startWith(page, "/returns?webviewWithSession=1");
  await expectOpenedOnce(page, "WebViewScreenWithCancel");
  // The link is pressed inside the web page, yet has to open a screen of the app.
  await page.frameLocator("iframe").getByRole("link", { name: "See today's deals" }).click();
  await shown(page, "DynamicLoaderScreen").waitFor();
  expectNoErrors(phone);
});

test("nobody learns the token of a link to a new password", async () => {
  const { page } = await usedPhone();
  await startWith(page, "/reset-limit?token=SECRET&utm_source=mail");
  await expectOpenedOnce(page, "SingleLoginSignUpScreen");
  // As one string, the events can be searched at any depth.
  const events = await page.evaluate(() => JSON.stringify(window.device.events()));
  // Proves that the link was recorded, with its token emptied and the rest kept. Without this, an
  // empty list of events would pass the next check.
  expect(events).toContain("/reset-limit?token=&utm_source=mail");
  expect(events).not.toContain("SECRET");
});
