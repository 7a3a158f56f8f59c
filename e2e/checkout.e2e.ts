/*
 * Places orders from a checkout that both tests reach in the same way, with a signed-in customer
 * and one product. The first test pays at once and goes on to the list of orders. The second
 * spoils the answer to the order and the loading of further scripts, and still expects the
 * confirmation.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { newPhone, openPath, passOnboarding, shown, signIn } from "./phone";

/** Layla, who has an address and a card, at the checkout with something in her cart. */
async function openCheckout() {
  const { page } = await newPhone();
  await passOnboarding(page);
  await signIn(page);
  await shown(page, "HomeScreen").getByRole("button", { name: "Add to cart" }).first().click();
  await expect.poll(() => page.getByRole("tab", { name: /^Cart/ }).innerText()).toContain("1");
  await openPath(page, "/cart");
  await shown(page, "CartScreen").getByRole("button", { name: "Checkout" }).click();
  const checkout = shown(page, "CheckoutV2Screen");
  // This button stands for a checkout that is ready, so neither test has to wait again before
  // using it.
  await checkout.getByRole("button", { name: "Place order" }).waitFor();
  return { page, checkout };
}

test("a customer who is known pays with one press, and finds the order", async () => {
  const { page, checkout } = await openCheckout();
  expect(await findBarriers(page, [], ["label-content-name-mismatch"])).toEqual([]);
  await checkout.getByRole("button", { name: "Place order" }).click();
  const confirmation = shown(page, "OrderConfirmationV2Screen");
  await confirmation.getByText("Your order is placed").waitFor();
  await confirmation.getByRole("button", { name: "See my orders" }).click();
  await shown(page, "OrdersV2Screen").waitFor();
});

test("an order whose answer is lost is found again, and confirmed though no code comes any more", async () => {
  const { page, checkout } = await openCheckout();
  await checkout.getByRole("radio", { name: /Cash on delivery/ }).click();
  // The choice has to be settled before the trouble begins, so that only placing the order meets
  // it.
  await checkout.getByRole("radio", { name: /Cash on delivery/, checked: true }).waitFor();
  // The fetch is returned and therefore awaited, so the trouble is in place before the order is
  // sent.
  await page.evaluate(() =>
    fetch("/net/api-app.zarn.example/trouble", { method: "POST", body: '{"place-order":"answer"}' }),
  );
  // From here on no further script arrives. Set any earlier, this could keep the checkout itself
  // from opening.
  await page.route("**/assets/*.js", (route) => route.abort());
  await checkout.getByRole("button", { name: "Place order" }).click();
  await shown(page, "OrderConfirmationV2Screen").waitFor();
});
