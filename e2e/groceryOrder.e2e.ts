/*
 * Orders groceries from a shelf to the confirmation, with a choice of delivery time and a card
 * payment that the bank's page has to confirm. The card is confirmed before the order is placed,
 * so checkout is visited twice, once to choose the card and once to order with it. Checkout and
 * order buttons are pressed twice in a row to show that haste does no harm.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { shown, usedPhone } from "./phone";

const barriers = (page: Page) => findBarriers(page, [], ["label-content-name-mismatch"]);

test("groceries come when it suits the customer, and are paid once", async () => {
  const { page, errors } = await usedPhone({ isSignedIn: true });
  await page.evaluate(() => window.device.openLink("https://daily.zarn.example/dairy"));
  const shelf = shown(page, "DynamicLoaderScreen");
  // `first()` is looked up anew in each round, so the second press lands on whichever button has
  // this name by then.
  for (let count = 0; count < 2; count++)
    await shelf.getByRole("button", { name: "Add to cart" }).first().click();
  await page.getByRole("button", { name: "View cart" }).last().click();

  const cart = shown(page, "GroceryCartScreen");
  await cart.getByRole("button", { name: /Villa 12/ }).click();
  const slots = shown(page, "GroceryDeliverySlotsScreen");
  await slots.getByRole("radio", { name: /Tmrw/ }).click();
  await slots.getByRole("radio", { name: /22:00/ }).click();
  expect(await barriers(page)).toEqual([]);
  // A slot at 22:00 tomorrow brings up a question. Keeping the time closes only the question, so
  // the slots need their own Cancel before the cart can be pressed again.
  await slots.getByRole("button", { name: "Continue" }).click();
  const question = shown(page, "GroceryCartResolutionScreen");
  expect(await barriers(page)).toEqual([]);
  await question.getByRole("button", { name: "Keep my time" }).click();
  await slots.getByRole("button", { name: "Cancel" }).click();
  expect(await barriers(page)).toEqual([]);

  await cart.getByRole("button", { name: "Checkout" }).dblclick();
  const checkout = shown(page, "GroceryCheckoutScreen");
  await checkout.getByRole("button", { name: "Choose how to pay", exact: true }).click();
  const payment = shown(page, "GroceryPaymentMethodsScreen");
  await payment.getByRole("radio", { name: /3155/ }).click();
  await payment.getByLabel("Security code").fill("123");
  expect(await barriers(page)).toEqual([]);
  await payment.getByRole("button", { name: "Continue" }).click();
  await shown(page, "WebViewScreenWithCancel").waitFor();
  // The shield keeps presses from the page in the iframe until it is removed.
  await page.locator(".nav-shield").waitFor({ state: "detached" });
  await page.frameLocator("iframe").getByRole("button", { name: "Confirm the payment" }).click();

  await checkout.getByText("Card ending in 3155").waitFor();
  expect(await barriers(page)).toEqual([]);
  await checkout.getByRole("button", { name: /Place order/ }).dblclick();
  const thanks = shown(page, "GroceryOrderConfirmationScreen");
  // `exact` keeps longer texts that merely contain "paid" from matching.
  await thanks.getByText("Paid", { exact: true }).waitFor();
  expect(await barriers(page)).toEqual([]);
  await thanks.getByRole("button", { name: "Continue shopping" }).click();
  await shown(page, "GroceryHomeScreen").waitFor();
  expect(errors).toEqual([]);
});
