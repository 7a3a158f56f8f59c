/*
 * Walks through the grocery home of a returning customer: repeating earlier products, moving the
 * delivery to another address, and visiting an aisle and the account. The number on the cart's tab
 * links the first two parts, as it is read after adding and again after the move.
 * `expectNoBarriers` is called on the screens in between.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { expectNoErrors, shown, usedPhone } from "./phone";

const expectNoBarriers = async (page: Page) =>
  expect(await findBarriers(page, [], ["label-content-name-mismatch"])).toEqual([]);

test("last week is repeated in three presses, and goes where it can be kept cool", async () => {
  const phone = await usedPhone({ isSignedIn: true });
  const { page } = phone;
  await page.evaluate(() => window.device.openLink("https://daily.zarn.example/uae-en/"));
  const home = shown(page, "GroceryHomeScreen");
  const lastWeek = home.getByTestId("groceryMiniCarousel");
  const add = lastWeek.getByRole("button", { name: "Add to cart" });
  // `nth` counts from zero: with 3 left it waits for `nth(2)`, then `nth(1)`, then `nth(0)`. A
  // product that was added loses this button name, so `first()` comes to mean the next one.
  for (const left of [3, 2, 1]) {
    await add.nth(left - 1).waitFor();
    await add.first().click();
  }
  await page.getByRole("tab", { name: /Cart/ }).getByText("3").waitFor();
  await expectNoBarriers(page);

  await home.getByRole("button", { name: /^Deliver to/ }).click();
  const addresses = shown(page, "DailyAddressSelectScreen");
  await addresses.getByRole("radio", { name: /Work/ }).click();
  await expectNoBarriers(page);
  await addresses.getByRole("button", { name: "DELIVER HERE" }).click();
  // The new address can't have all that is in the cart. Going on takes the number on the tab from
  // 3 to 1.
  const question = shown(page, "GroceryCartResolutionScreen");
  await question.getByRole("button", { name: "Go on without it" }).click();
  await home.getByRole("button", { name: "Deliver to Business Bay" }).waitFor();
  await page.getByRole("tab", { name: /Cart/ }).getByText("1").waitFor();

  await home.getByRole("button", { name: "Aisles" }).click();
  const aisles = shown(page, "GroceryCategoriesOverlayScreen");
  await aisles.getByRole("button", { name: "Bakery" }).waitFor();
  await expectNoBarriers(page);
  await aisles.getByRole("button", { name: "Bakery" }).click();
  await page.getByRole("tab", { name: "Bakery", selected: true }).waitFor();

  await page.getByRole("tab", { name: "Account" }).click();
  const account = shown(page, "GroceryAccountScreen");
  await account.getByRole("button", { name: "Payment" }).waitFor();
  await expectNoBarriers(page);
  expectNoErrors(phone);
});
