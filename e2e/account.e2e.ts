/*
 * Takes the sign-in through a phone in the browser, on two separate phones. The first test goes
 * from a product's heart to the sign-in, has a wrong code refused, lets the phone's message bring
 * the right one, and ends at the filled heart. The second looks only at the layout, on a screen
 * too low to show the whole form.
 */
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
  // The wait begins before Continue is pressed and is awaited later, so the banner is caught even
  // if it goes away in between.
  const message = page.waitForFunction(() => document.querySelector<HTMLElement>(".phone-banner"));
  await entry.getByRole("button", { name: "Continue" }).click();
  const check = shown(page, "VerifySignInScreen");
  await check.getByLabel("Digit 1 of 6").waitFor();
  const notification = await message;
  const code = await codeOnPhone(page);
  // Each digit d becomes 9 - d, which never equals d, so 123456 is typed as 876543 and can't be
  // right by chance.
  await page.keyboard.type(code.replace(/\d/g, (digit) => String(9 - Number(digit))));
  await check.getByText(/That code isn't right/).waitFor();
  // Emptied in place after the refusal, so that the check at the end counts only errors that come
  // later.
  phone.errors.length = 0;
  // The phone offers the code as its message arrives, and on a busy machine has taken it away by now.
  await notification.evaluate((banner) => banner?.click());
  await page.getByRole("button", { name: "Remove from wishlist" }).last().waitFor();
  expect(await entry.count()).toBe(0);
  expectNoErrors(phone);
});

test("the sign-in scrolls to its button on a phone turned sideways", async () => {
  const size = { width: 844, height: 390 };
  const { page } = await usedPhone({ path: "/sign-in", size });
  const entry = shown(page, "SingleLoginSignUpScreen");
  const bottom = async () => {
    const box = await entry.getByRole("button", { name: "Continue" }).boundingBox();
    // Every comparison with NaN fails, so a button without a box can't pass for one in sight.
    return box ? box.y + box.height : Number.NaN;
  };
  // The button has to start below the edge, or the scrolling would prove nothing.
  expect(await bottom()).toBeGreaterThan(size.height);
  // Where something lies over the heading for a moment, this scrolls by itself.
  await entry.getByRole("heading").hover();
  await page.mouse.wheel(0, 5000);
  await expect.poll(bottom).toBeLessThanOrEqual(size.height);
});
