import { expect, test } from "vitest";
import { expectNoErrors, openPath, shown, usedPhone } from "./phone";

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
  await entry.getByRole("button", { name: "Continue" }).click();
  const check = shown(page, "VerifySignInScreen");
  await check.getByLabel("Digit 1 of 6").waitFor();
  await page.locator(".phone-banner").waitFor();
  const code = await page.evaluate(() => window.device.messages().at(-1)?.code ?? "");
  await page.keyboard.type(code.replace(/\d/g, (digit) => String(9 - Number(digit))));
  await check.getByText(/That code isn't right/).waitFor();
  phone.errors.length = 0;
  // The phone offers the code as its message arrives.
  await page.locator(".phone-banner").click();
  await page.getByRole("button", { name: "Remove from wishlist" }).last().waitFor();
  expect(await entry.count()).toBe(0);
  expectNoErrors(phone);
});
