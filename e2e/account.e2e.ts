import { expect, test } from "vitest";
import { codeOnPhone, expectNoErrors, openPath, shown, usedPhone } from "./phone";

test("a newcomer who taps a heart signs in with the code that comes, and finds the heart filled", async () => {
  const phone = await usedPhone();
  const { page } = phone;
  await openPath(page, "/mobiles");
  await shown(page, "DynamicLoaderScreen")
    .getByRole("button", { name: /Smartphone/ })
    .first()
    .click();
  await page.getByRole("button", { name: "Save to wishlist" }).last().click();

  const entry = shown(page, "SingleLoginSignUpScreen");
  await entry.getByRole("textbox").fill("mona@mail.example");
  const message = page.waitForFunction(() => document.querySelector<HTMLElement>(".phone-banner"));
  await entry.getByRole("button", { name: "Continue" }).click();
  const check = shown(page, "VerifySignInScreen");
  await check.getByLabel("Digit 1 of 6").waitFor();
  const notification = await message;
  const code = await codeOnPhone(page);
  await page.keyboard.type(code.replace(/\d/g, (digit) => String(9 - Number(digit))));
  await check.getByText(/That code isn't right/).waitFor();
  phone.errors.length = 0;
  // The phone offers the code as its message arrives, and on a busy machine has taken it away by now.
  await notification.evaluate((banner) => banner?.click());
  await page.getByRole("button", { name: "Remove from wishlist" }).last().waitFor();
  expect(await entry.count()).toBe(0);
  expectNoErrors(phone);
});
