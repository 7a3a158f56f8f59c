/*
 * Buys groceries in their first form as a signed-in customer, from the search through the weekly
 * items, the cart and the rewards to the choice of a card and the order. Barriers are looked for
 * at nearly every stop, in whatever state the step before has left the page. The card chosen on
 * the way is what the confirmation is finally checked for.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { expectNoErrors, shown, startAnew, usedPhone } from "./phone";

const barriers = (page: Page) => findBarriers(page, [], ["label-content-name-mismatch"]);

test("groceries as they were first: what is bought every week is paid by card", async () => {
  const phone = await usedPhone({ isSignedIn: true });
  const { page } = phone;
  // Switched on before the link below opens the groceries, so that they come up in their first
  // form.
  await startAnew(page, () => window.device.setFirstGroceries(true));
  await shown(page, "HomeScreen").waitFor();
  await page.evaluate(() => window.device.openLink("https://daily.zarn.example/uae-en/"));

  expect(await barriers(page)).toEqual([]);

  // Once the video is out of the way.
  const home = shown(page, "GroceryHomeScreen");
  await home.getByRole("button", { name: "Close" }).click();
  await home.getByRole("button", { name: /Search for/ }).click();
  const search = shown(page, "SearchScreen");
  await search.getByRole("button", { name: "Add to cart" }).first().waitFor();
  expect(await barriers(page)).toEqual([]);
  await search.getByRole("button", { name: "Add to cart" }).first().click();
  // Exact, since a plain search for 1 would also be content with a price or an amount such as 12.
  await search.getByText("1", { exact: true }).waitFor();
  await search.getByRole("link", { name: "See all" }).click();
  // The link has to lead to the list with its Items tab already chosen.
  await shown(page, "DailyMyItemsScreen").getByRole("tab", { name: "Items", selected: true }).waitFor();
  expect(await barriers(page)).toEqual([]);
  await page.getByRole("tab", { name: /Cart/ }).click();

  const cart = shown(page, "DailyCartScreen");
  await cart.getByRole("button", { name: /My rewards/ }).click();
  const spendings = shown(page, "DailyMonthlySpendingsScreen");
  await spendings.getByText("Month by month").waitFor();
  expect(await barriers(page)).toEqual([]);
  await page.evaluate(() => window.device.back());
  await cart.getByRole("button", { name: /Pay with/ }).click();
  const methods = shown(page, "DailyPaymentMethodsScreen");
  // The card is known by its last digits, and the same 4242 is looked for in the cart and on the
  // confirmation.
  await methods.getByRole("radio", { name: /4242/ }).click();
  await methods.getByPlaceholder("CVV").fill("123");
  // Checked with the card chosen and its CVV filled in, a state that the plain list of methods
  // doesn't show.
  expect(await barriers(page)).toEqual([]);
  await methods.getByRole("checkbox", { name: "I agree to the" }).click();
  await methods.getByRole("button", { name: "Pay this way" }).click();
  await page.getByRole("button", { name: "Done" }).click();
  // The earlier press took any button that begins to speak of paying. Now its name must hold the
  // card, which shows that the choice has reached the cart.
  await cart.getByRole("button", { name: /Pay with.*4242/ }).waitFor();
  expect(await barriers(page)).toEqual([]);

  await cart.getByRole("button", { name: "Place order" }).click();
  await shown(page, "OrderConfirmationScreen").waitFor();
  expect(await shown(page, "OrderConfirmationScreen").textContent()).toContain("4242");
  expectNoErrors(phone);
});
