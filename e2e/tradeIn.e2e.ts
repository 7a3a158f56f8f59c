/*
 * Covers two extras around an order. In the first test an old phone is valued while a new one is
 * bought, and the order's number leads from the confirmation to the trade-in request. In the
 * second, in Arabic, a wheel is spun and its prize looked up. Both check for barriers at several
 * stops and end by making sure that the phone met no errors.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { expectNoErrors, front, openPath, shown, usedPhone } from "./phone";

/** The colours of good ratings. */
const ratings = ["#38ae04"];

test("an old phone is traded in for a new one, and found again in the order", async () => {
  const phone = await usedPhone({ isSignedIn: true, path: "/mobiles" });
  const { page } = phone;
  await front(page)
    .getByText(/Smartphone Pro/)
    .first()
    .click();
  await page.getByText("See what it is worth").click();
  await page.getByRole("button", { name: "Next" }).click();
  await page.getByRole("button", { name: "Skip" }).click();

  const choice = shown(page, "TradeInScreen");
  await choice.getByText("See all").waitFor();
  expect(await findBarriers(page, ratings, [])).toEqual([]);
  // Each answer leads on to the next, so their order is fixed, and the last entry is the button
  // that asks for the value. The names are matched exactly, because "Numbrio" would otherwise fit
  // "Numbrio One Pro" as well.
  for (const answer of ["Numbrio", "Numbrio One Pro", "128 GB", "Silver", "See what it is worth"]) {
    await choice.getByRole("button", { name: answer, exact: true }).click();
  }
  const value = shown(page, "TradeInConfirmationScreen");
  // The summary has to repeat all the answers, with the colour before the storage, though it was
  // chosen after it.
  await value.getByText("Numbrio One Pro, Silver, 128 GB").waitFor();
  expect(await findBarriers(page, ratings, [])).toEqual([]);
  await value.getByRole("button", { name: "Continue to checkout" }).click();

  const checkout = shown(page, "CheckoutScreen");
  await checkout.getByText(/^Cash/).first().click();
  await checkout.getByRole("button", { name: "Place order" }).click();
  const confirmation = shown(page, "OrderConfirmationScreen");
  // The whole text has to be an N and eight digits, so a sentence that mentions the number doesn't
  // match. A number such as N12345678 then opens /account/orders/N12345678.
  const number = await confirmation.getByText(/^N\d{8}$/).textContent();

  await openPath(page, `/account/orders/${number}`);
  await shown(page, "OrderDetailsScreen").getByText("View trade-in request").click();
  await shown(page, "TradeInOrderDetailsScreen").getByText("Pickup planned").waitFor();
  expect(await findBarriers(page, ratings, [])).toEqual([]);
  expectNoErrors(phone);
});

test("the wheel gives a prize, which is then among the rewards", async () => {
  const phone = await usedPhone({ isSignedIn: true, language: "ar", path: "/spin-the-wheel/lucky" });
  const { page } = phone;
  const wheel = shown(page, "SpinTheWheelScreen");
  // The button shows that the wheel has been drawn, so the check below doesn't judge a screen that
  // is still loading.
  await wheel.getByRole("button", { name: "أدر العجلة" }).waitFor();
  expect(await findBarriers(page, [], [])).toEqual([]);
  await wheel.getByRole("button", { name: "أدر العجلة" }).click();
  await shown(page, "SpinTheWheelResultScreen").getByRole("button", { name: "حسنًا" }).click();
  // The text speaks of two tries. It is looked for on the wheel's screen, which has to be back in
  // front after the result was closed.
  await wheel.getByText("محاولتان").waitFor();
  await wheel.getByRole("button", { name: "جوائزي" }).click();
  await shown(page, "SpinTheWheelRewardsScreen").getByText("صالحة حتى").first().waitFor();
  expect(await findBarriers(page, [], [])).toEqual([]);
  expectNoErrors(phone);
});
