/*
 * Follows money into and out of the credits: a card payment confirmed on the bank's page, a
 * transfer to a bank with a code, and a gift card that is bought and then redeemed. The balance or
 * a message proves that each amount arrived. Buttons that move money are pressed twice in quick
 * succession, as impatient fingers do, and the tests go on as after one press. Both end by
 * expecting an empty list of errors.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { codeOnPhone, openPath, said, shown, usedPhone } from "./phone";

test("credits are topped up through the bank's page, and some of them go to a bank", async () => {
  const { page, errors } = await usedPhone({ isSignedIn: true });
  await page.getByRole("tab", { name: "Account" }).click();
  await shown(page, "AccountScreen").getByRole("button", { name: "Credits" }).click();
  const wallet = shown(page, "WalletScreen");
  // The balance to start from, on which the sum after the top-up rests.
  await wallet.getByText("AED 20.00").waitFor();
  expect(await findBarriers(page, [], [])).toEqual([]);

  await wallet.getByRole("button", { name: "Add credits" }).click();
  const topUp = shown(page, "WalletTopUpScreen");
  await topUp.getByLabel("Another amount").click();
  // Going through a string yields its characters, so the keys 7 and 5 are pressed in turn. The
  // exact name keeps a digit from matching other buttons that merely contain it.
  for (const digit of "75") await topUp.getByRole("button", { name: digit, exact: true }).click();
  await topUp.getByRole("button", { name: "Change" }).click();
  await topUp.getByRole("radio", { name: /3155/ }).click();
  await topUp.getByLabel("Security code").fill("123");
  expect(await findBarriers(page, [], [])).toEqual([]);
  // The second press must not pay again: the balance awaited below is 20 + 75 = 95, while two
  // payments would make it 170.
  await topUp.getByRole("button", { name: "Add the credits" }).dblclick();
  await shown(page, "WebViewScreenWithCancel").waitFor();
  // Until the bank's page has arrived it takes no press.
  await page.locator(".nav-shield").waitFor({ state: "detached" });
  // The bank's page sits in a frame, which locators of the page itself don't reach into.
  await page.frameLocator("iframe").getByRole("button", { name: "Confirm the payment" }).click();
  await wallet.getByText("AED 95.00").waitFor();

  await wallet.getByRole("button", { name: "Send to bank" }).click();
  const transfer = shown(page, "BankTransferScreen");
  await transfer.getByRole("checkbox", { name: /Everything/ }).click();
  await transfer.getByRole("checkbox", { name: /The account is mine/ }).click();
  expect(await findBarriers(page, [], [])).toEqual([]);
  await transfer.getByRole("button", { name: "Submit" }).click();
  // Names are compared without regard to case here, so it is the screen that tells this button
  // from the "Submit" before it.
  await shown(page, "BankTransferDetailsConfirmScreen").getByRole("button", { name: "SUBMIT" }).click();
  const code = shown(page, "BankTransferOTPScreen");
  // Right after a code was sent, another can't be asked for yet, so the button has to be there but
  // disabled.
  await code.getByRole("button", { name: "Send another code", disabled: true }).waitFor();
  await code.getByRole("textbox").fill(await codeOnPhone(page));
  await code.getByRole("button", { name: "Confirm the transfer" }).dblclick();
  await page.getByRole("button", { name: "WHAT HAPPENS NEXT" }).click();
  await page.getByText("Your transfer to the bank").first().waitFor();
  expect(errors).toEqual([]);
});

test("a gift card is bought by its occasion, and becomes credits", async () => {
  const { page, errors } = await usedPhone({ isSignedIn: true });
  await openPath(page, "/gift-cards");
  const store = shown(page, "GiftCardsLandingScreen");
  await store.getByRole("button", { name: "Birthday" }).click();
  const form = shown(page, "GiftCardsCategoryScreen");
  await form.getByRole("radio", { name: "Design 2 of 4" }).click();
  expect(await findBarriers(page, [], [])).toEqual([]);
  await form.getByRole("checkbox", { name: "It's for me" }).click();
  await form.getByRole("button", { name: "CONTINUE" }).click();
  const checkout = shown(page, "GiftCardsCheckoutScreen");
  await checkout.getByLabel("Security code").fill("123");
  expect(await findBarriers(page, [], [])).toEqual([]);
  await checkout.getByRole("button", { name: "PLACE ORDER" }).dblclick();
  const status = shown(page, "GiftCardsPaymentStatusScreen");
  await status.getByText("Your gift cards are ready").waitFor();
  expect(await findBarriers(page, [], [])).toEqual([]);
  // Read while the purchase is still in front, and kept for redeeming the card on another screen.
  const code = await codeOnPhone(page);
  await status.getByRole("button", { name: "Done" }).click();

  await openPath(page, "/gift-cards");
  // `store` was made before the purchase, but it is looked up again at each use and so finds the
  // screen that has just been opened.
  await store.getByRole("button", { name: "Redeem a gift card" }).click();
  await store.getByLabel("Gift card code").fill(code);
  await store.getByRole("button", { name: "Top up" }).click();
  // No amount is picked on the way, so the 50.00 is what the form starts with.
  await said(page, "AED 50.00 added to your credits");
  expect(errors).toEqual([]);
});
