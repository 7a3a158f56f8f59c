/*
 * Checks that the shop can be used by everyone, in two ways. One test visits the intro, the home,
 * several pages and the other shops in both languages and gathers what findBarriers reports on
 * each. The other uses no pointer at all: tabTo moves the focus and fails as soon as it rests on
 * something out of sight, Enter opens, and Escape leads back.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { expectNoErrors, front, newPhone, openPath, passOnboarding, shown } from "./phone";

/** The words in the tab bars of hastio and Money, and hastio's open and closed stores. */
const brands = ["#fe5000", "#a3a8be", "#9ba0b1", "#12cb5c", "#ea4543"];

test.each(["en", "ar"] as const)("nothing keeps anyone from using the shop (%s)", async (language) => {
  const { page } = await newPhone({ language });
  const barriers: Record<string, string[]> = {};
  const check = async (screen: string) => {
    // The suggestions that roll through the search bar are no part of its name.
    const found = await findBarriers(page, brands, ["label-content-name-mismatch"]);
    // Only screens with findings get an entry, so the empty object at the end means none had any,
    // and a failure lists all of them at once.
    if (found.length > 0) barriers[screen] = found;
  };

  await page.getByRole("button", { name: /skip|تخط/i }).waitFor();
  await check("intro");
  await passOnboarding(page);
  const ready = () => front(page).getByRole("heading").first().waitFor();
  await ready();
  await check("home");
  for (const path of ["/mobiles", "/store/noorvie", "/nothing-here"]) {
    await openPath(page, path);
    await shown(page, "DynamicLoaderScreen").waitFor();
    await ready();
    await check(path);
  }
  for (const shop of ["daily", "food", "instant", "hastio"]) {
    // Each round starts from this link again, so the switcher is looked for in the same place
    // whichever shop was open before.
    await page.evaluate(() => window.device.openLink("zarn://"));
    await front(page).getByTestId(`switcher_button_${shop}`).click();
    // Without this wait, a heading of the shop just left could already satisfy ready.
    await front(page).getByTestId(`switcher_button_active_${shop}`).waitFor();
    await ready();
    await check(shop);
  }
  expect(barriers).toEqual({});
});

/** Presses Tab until the focus is on `name`. Whatever has it on the way comes into sight. */
async function tabTo(page: Page, name: RegExp): Promise<void> {
  // The limit turns a name that can't be reached into an error instead of an endless round through
  // the page.
  for (let presses = 0; presses < 60; presses++) {
    await page.keyboard.press("Tab");
    const label = await page.evaluate(
      () => document.activeElement?.ariaLabel ?? document.activeElement?.textContent,
    );
    // What lies uppermost at the middle of the focused element must be the element itself or
    // something inside it, and it needs an outline. With left 20, top 40, width 100 and height 30,
    // the point is (70, 55). Focus on nothing or on the body passes, as there is nothing to show.
    const isSeen = () => {
      const focused = document.activeElement;
      if (!focused || focused === document.body) return true;
      const { left, top, width, height } = focused.getBoundingClientRect();
      const uppermost = document.elementFromPoint(left + width / 2, top + height / 2);
      return focused.contains(uppermost) && getComputedStyle(focused).outlineStyle !== "none";
    };
    // Two seconds leave time for scrolling and movement to end. The label in the error tells where
    // the focus was stuck.
    await page.waitForFunction(isSeen, null, { timeout: 2000 }).catch(() => {
      throw new Error(`The focus is on "${label}", which can't be seen`);
    });
    // Tested after the check for sight, so the element looked for has to be visible too.
    if (name.test(label ?? "")) return;
  }
  throw new Error(`The keyboard doesn't reach ${name}`);
}

test("the keyboard leads from the first start to a product and back", async () => {
  const phone = await newPhone();
  const { page } = phone;
  // A locator is looked up anew at each use, so this means whatever has the focus at that moment.
  const focused = page.locator(":focus");
  const enter = async (name: RegExp) => {
    await tabTo(page, name);
    await page.keyboard.press("Enter");
  };
  // tabTo doesn't wait for its target to appear, so each step first waits for what it is going to
  // press.
  await page.getByRole("button", { name: "Skip" }).waitFor();
  await enter(/^Skip$/);
  await page.getByRole("button", { name: "Saudi Arabia" }).waitFor();
  await enter(/^Saudi Arabia$/);
  await shown(page, "HomeScreen").getByRole("button", { name: "Mobiles" }).waitFor();
  await enter(/^Mobiles$/);
  await front(page).getByRole("heading", { name: "Mobiles" }).waitFor();
  await enter(/Smartphone/);
  await front(page)
    .getByRole("button", { name: /^Picture 1 of/ })
    .waitFor();
  await page.keyboard.press("Escape");
  await front(page).getByRole("heading", { name: "Mobiles" }).waitFor();
  // Going back has to return the focus to the product that was opened, not to the top of the list.
  expect(await focused.textContent()).toContain("Smartphone");
  await page.keyboard.press("Escape");
  await shown(page, "HomeScreen").waitFor();
  expect(await focused.textContent()).toBe("Mobiles");
  expectNoErrors(phone);
});
