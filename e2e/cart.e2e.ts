/*
 * Fills a cart as a guest on a new phone and follows it in two directions: through the sign-in to
 * the checkout and back, and through a refused and an accepted coupon. Both tests wait for the
 * badge on the cart's tab before they open the cart, since the badge changes some time after the
 * press.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { codeOnPhone, newPhone, openPath, passOnboarding, shown } from "./phone";

test("a guest fills the cart, changes it, signs in on the way and comes to the checkout with it", async () => {
  const { page } = await newPhone();
  await passOnboarding(page);
  const badge = page.getByRole("tab", { name: /^Cart/ });
  await page.getByRole("button", { name: "Add to cart" }).first().click();
  await expect.poll(() => badge.innerText()).toContain("1");

  await openPath(page, "/cart");
  const cart = shown(page, "CartScreen");
  // The button's name holds the amount, so finding it by name also checks that the cart begins
  // with one.
  await cart.getByRole("button", { name: "1 in your cart. Change" }).click();
  await cart.getByRole("radio", { name: "3" }).click();
  await expect.poll(() => badge.innerText()).toContain("3");
  expect(await findBarriers(page, [], ["label-content-name-mismatch"])).toEqual([]);

  await cart.getByRole("button", { name: "Checkout" }).click();
  await shown(page, "SingleLoginSignUpScreen").getByRole("textbox").fill("layla@mail.example");
  await page.keyboard.press("Enter");
  // The code is typed to the page and not into a field, so this screen has to be there first to
  // receive the keys.
  await shown(page, "VerifySignInScreen").waitFor();
  await page.keyboard.type(await codeOnPhone(page));
  await shown(page, "CheckoutV2Screen").waitFor();
  await page.evaluate(() => window.device.back());
  // Still three after signing in: the guest's cart was neither lost nor added twice, which would
  // show as 6.
  await cart.getByRole("button", { name: "3 in your cart. Change" }).waitFor();
});

test("a refused coupon says why, and one of the coupon centre brings the price down", async () => {
  const { page } = await newPhone();
  await passOnboarding(page);
  await page.getByRole("button", { name: "Add to cart" }).first().click();
  await expect.poll(() => page.getByRole("tab", { name: /^Cart/ }).innerText()).toContain("1");
  await openPath(page, "/cart");
  const cart = shown(page, "CartScreen");
  const code = cart.getByRole("textbox", { name: "Enter a coupon code" });
  await code.fill("spring25");
  await code.press("Enter");
  // The refusal has to name its reason, so a general error message wouldn't do.
  await cart.getByText("This coupon has expired.").waitFor();

  await cart.getByRole("button", { name: /available offers/ }).click();
  const offers = page.getByRole("dialog", { name: "Coupons and offers" });
  expect(await findBarriers(page, [], ["label-content-name-mismatch"])).toEqual([]);
  await offers.getByRole("button", { name: "Apply: HELLO10" }).click();
  // The sheet has to leave the page altogether before the cart behind it is looked at.
  await offers.waitFor({ state: "detached" });
  await cart.getByText("Coupon HELLO10").waitFor();
  // Counting doesn't wait, so it comes after the coupon's text has shown. By then the field for a
  // code has given way to the coupon.
  expect(await code.count()).toBe(0);
});
