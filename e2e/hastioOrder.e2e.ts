/*
 * Repeats an earlier order, pays for it by card and follows it to its tracking screen. The payment
 * passes through a page of the bank, which has to be confirmed before tracking appears. The way
 * back matters as much: closing the tracking leads to the landing screen, not into the checkout
 * again.
 */
import { test } from "vitest";
import { expectNoErrors, front, shown, usedPhone } from "./phone";

test("an earlier order is ordered again, paid by card, and followed", async () => {
  const phone = await usedPhone({ isSignedIn: true });
  const { page } = phone;
  await front(page).getByTestId("switcher_button_hastio").click();
  await page.getByRole("tab", { name: "Orders" }).click();
  await shown(page, "HTOrdersScreen").getByRole("button", { name: "Order again" }).first().click();
  await shown(page, "HTBasketScreen").getByRole("button", { name: "Checkout" }).click();

  const checkout = shown(page, "HTCheckoutScreen");
  await checkout.getByRole("radio", { name: /3155/ }).click();
  await checkout.getByLabel("Security code").fill("123");
  await checkout.getByRole("button", { name: "Place order" }).click();
  await shown(page, "WebViewScreenWithCancel").waitFor();
  // Until the bank's page has arrived it takes no press.
  await page.locator(".nav-shield").waitFor({ state: "detached" });
  await page.frameLocator("iframe").getByRole("button", { name: "Confirm the payment" }).click();

  const tracking = shown(page, "HTTrackOrderScreen");
  await tracking.getByRole("button", { name: "View order" }).click();
  // The card chosen at checkout has to be the one named on the order.
  await shown(page, "HTOrderDetails").getByText("Mastercard ending in 3155").waitFor();

  // Back leaves the order's details for the tracking beneath them, which has its own Close.
  await page.evaluate(() => window.device.back());
  await tracking.getByRole("button", { name: "Close" }).click();
  await shown(page, "HTLandingScreen").waitFor();
  // The tab that was ordered from is without the checkout, too.
  await page.getByRole("tab", { name: "Orders" }).click();
  await shown(page, "HTOrdersScreen").waitFor();
  expectNoErrors(phone);
});
