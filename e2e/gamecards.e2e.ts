/*
 * Buys a game card, from the list of brands through filters, order details and checkout to the
 * codes, then looks the order up among the past ones. The quantity chosen halfway decides how many
 * codes are expected later. Buttons that commit to something are pressed twice in a row, and the
 * list of past orders shows whether that made a second order.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { openPath, shown, usedPhone } from "./phone";

test("a game card is found by its brand and region, and paid once", async () => {
  const { page, errors } = await usedPhone({ isSignedIn: true });
  await openPath(page, "/gamecards");
  const store = shown(page, "GameCardsLandingScreen");
  await store.getByRole("button", { name: "Pixoryn" }).waitFor();
  expect(await findBarriers(page, [], [])).toEqual([]);
  await store.getByRole("button", { name: "Pixoryn" }).click();
  const brand = shown(page, "GameCardsStoreScreen");
  await brand.getByRole("button", { name: "Filters" }).click();
  const filters = shown(page, "GameCardsFiltersScreen");
  for (const region of ["United Arab Emirates", "Saudi Arabia", "United Kingdom", "Canada"]) {
    await filters.getByRole("checkbox", { name: region }).click();
  }
  expect(await findBarriers(page, [], [])).toEqual([]);
  await filters.getByRole("button", { name: "SHOW CARDS" }).click();
  expect(await findBarriers(page, [], [])).toEqual([]);
  await brand.getByRole("button", { name: /USD/ }).nth(1).click();

  const details = shown(page, "GameCardsOrderDetailsScreen");
  // Raises the quantity from one to two, which is why two codes are counted after payment.
  await details.getByRole("button", { name: "One more" }).click();
  expect(await findBarriers(page, [], [])).toEqual([]);
  await details.getByRole("button", { name: "CONTINUE" }).dblclick();
  const checkout = shown(page, "GameCardsOrderPlacementScreen");
  await checkout.getByLabel("Security code").fill("123");
  expect(await findBarriers(page, [], [])).toEqual([]);
  await checkout.getByRole("button", { name: "PLACE ORDER" }).dblclick();
  const status = shown(page, "GameCardsPaymentStatusScreen");
  await status.getByText("Your codes are ready").waitFor();
  // Without `exact`, the heading "Your codes are ready" would match as well and make it 3.
  expect(await status.getByText("Your code", { exact: true }).count()).toBe(2);
  expect(await findBarriers(page, [], [])).toEqual([]);

  await status.getByRole("button", { name: "Continue shopping" }).click();
  // `store` is a locator, looked up again at each use, so it still works after the screens in
  // between.
  await store.getByRole("button", { name: "Past orders" }).click();
  const orders = shown(page, "GameCardsPastOrdersScreen");
  await orders.getByText("Pixoryn card, 10 USD").waitFor();
  // Two presses on PLACE ORDER that both counted would list this card twice.
  expect(await orders.getByText(/^Pixoryn card, 10/).count()).toBe(1);
  expect(await findBarriers(page, [], [])).toEqual([]);
  expect(errors).toEqual([]);
});
