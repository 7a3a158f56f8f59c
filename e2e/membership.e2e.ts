/*
 * Walks a signed-in customer through a whole membership: joining, changing the card and leaving.
 * The steps build on each other, since the card can be changed only after joining, and the test
 * ends where it began, with the plans on offer. The screens are held as locators, which look the
 * page up anew at each use, so the landing and membership screens serve again after others have
 * covered them.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { expectNoErrors, said, shown, usedPhone } from "./phone";

test("a customer joins from the home, pays with another card that the bank asks about, and leaves again", async () => {
  const phone = await usedPhone({ isSignedIn: true });
  const { page } = phone;
  await shown(page, "HomeScreen").getByRole("button", { name: "Zarn One" }).click();
  const landing = shown(page, "VIPSubscriptionScreen");
  await landing.getByRole("button", { name: "See all plans" }).click();
  const plans = shown(page, "VIPChangePlanScreen");
  await plans.getByRole("textbox", { name: "Security code" }).fill("123");
  // Looked at while the form is open and filled in, because the next press moves on from it.
  expect(await findBarriers(page, [], [])).toEqual([]);
  await plans.getByRole("button", { name: "Try 30 days free" }).click();
  await said(page, "Welcome to Zarn One!");

  await landing.getByRole("button", { name: "Manage membership" }).click();
  const membership = shown(page, "VIPManageMembershipScreen");
  await membership.getByRole("button", { name: "Change the card" }).click();
  const payment = shown(page, "VIPPaymentScreen");
  // This card is picked by its digits, and the same digits are awaited on the membership screen
  // later, which shows that the change has arrived there.
  await payment.getByRole("radio", { name: /3155/ }).click();
  await payment.getByRole("textbox", { name: "Security code" }).fill("123");
  expect(await findBarriers(page, [], [])).toEqual([]);
  await payment.getByRole("button", { name: "Use this from now on" }).click();
  await shown(page, "WebViewScreenWithCancel").waitFor();
  // Until the bank's page has arrived it takes no press.
  await page.locator(".nav-shield").waitFor({ state: "detached" });
  // The bank's page lives in a frame of its own, which locators of the outer page don't look into.
  await page.frameLocator("iframe").getByRole("button", { name: "Confirm the payment" }).click();
  await membership.getByText("3155").waitFor();

  await membership.getByRole("button", { name: "Leave Zarn One" }).click();
  const farewell = shown(page, "VIPCancelMembershipScreen");
  await farewell.getByRole("button", { name: "Leave all the same" }).click();
  await farewell.getByRole("radio", { name: "It costs too much" }).click();
  await farewell.getByRole("button", { name: "Leave now" }).click();
  const goodbye = shown(page, "VIPCancelledOverlayScreen");
  await goodbye.getByText("You've left Zarn One").waitFor();
  await goodbye.getByRole("button", { name: "OK" }).click();
  // This button stood here before the customer joined, so its return shows that the landing no
  // longer treats the customer as a member.
  await landing.getByRole("button", { name: "See all plans" }).waitFor();
  expectNoErrors(phone);
});
