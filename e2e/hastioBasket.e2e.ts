/*
 * Puts an earlier order into the basket again, then removes a product, adds one more of another
 * and applies a discount code. Number and total are read from the screen before a change and
 * polled after it, as the new values may take a moment.
 */
import { expect, test } from "vitest";
import { expectNoErrors, front, shown, usedPhone } from "./phone";

test("an earlier order is put into the basket again, which can be changed there", async () => {
  const phone = await usedPhone({ isSignedIn: true });
  const { page } = phone;
  await front(page).getByTestId("switcher_button_hastio").click();
  await page.getByRole("tab", { name: "Orders" }).click();
  await shown(page, "HTOrdersScreen").getByRole("button", { name: "Order again" }).first().click();

  const basket = shown(page, "HTBasketScreen");
  // "In your basket (4)" gives 4, so one removal has to bring it to 3.
  const count = async () =>
    Number(/\d+/.exec((await basket.getByText(/^In your basket \(\d+\)/).textContent()) ?? "")?.[0]);
  const before = await count();
  await basket.getByRole("button", { name: "Remove from cart" }).first().click();
  await expect.poll(count).toBe(before - 1);
  const total = () =>
    basket
      .getByText(/^AED \d/)
      .last()
      .textContent();
  const smaller = await total();
  await basket.getByRole("button", { name: "One more" }).first().click();
  // Any other total will do; the price itself isn't worked out.
  await expect.poll(total).not.toBe(smaller);
  await basket.getByRole("textbox").fill("HELLO10");
  await basket.getByRole("button", { name: "Apply" }).click();
  await basket.getByText("10% off your cart").waitFor();
  await page.evaluate(() => window.device.back());
  await shown(page, "HTOrdersScreen").waitFor();
  expectNoErrors(phone);
});
