import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { newPhone, passOnboarding, shown } from "./phone";

/** Where it stands once the menu has stopped scrolling. */
async function placeAtRest(control: Locator) {
  let place = await control.boundingBox();
  for (let still = 0; still < 3; ) {
    await control.page().waitForTimeout(100);
    const now = await control.boundingBox();
    still = now && now.y === place?.y && now.y < 600 ? still + 1 : 0;
    place = now;
  }
  return place;
}

/** What fades in is too pale for a moment. */
const expectNoBarriers = (page: Page) =>
  expect.poll(() => findBarriers(page, [], ["label-content-name-mismatch"]), { timeout: 10_000 }).toEqual([]);

test("a guest fills a basket with quick presses, signs in on the way, orders it and follows it", async () => {
  const { page } = await newPhone();
  await passOnboarding(page);
  await page.evaluate(() => window.device.openLink("https://food.zarn.example/uae-en/outlet/forno-marmara/"));
  const restaurant = shown(page, "FoodRestaurantDetailsScreen");
  await restaurant.getByRole("button", { name: "Cold Drinks" }).first().click();
  const add = restaurant.getByRole("button", { name: "Add: Cola" });
  const place = await placeAtRest(add);
  // Where the first press adds a drink the next ones find its plus.
  for (let press = 0; press < 6; press++) {
    await page.mouse.click((place?.x ?? 0) + 92, (place?.y ?? 0) + 16);
  }
  const checkout = restaurant.getByRole("button", { name: /^6\s*Checkout/ });
  await checkout.waitFor();
  await expectNoBarriers(page);

  await checkout.click();
  await shown(page, "SingleLoginSignUpScreen").getByRole("textbox").fill("layla@mail.example");
  await page.keyboard.press("Enter");
  const notice = await page.getByText(/\d{6} is your code/).innerText();
  await shown(page, "VerifySignInScreen").waitFor();
  await page.keyboard.type(/\d{6}/.exec(notice)?.[0] ?? "");

  const payment = shown(page, "FoodCheckoutScreen");
  await payment.getByRole("radio", { name: "Cash at the door" }).click();
  await expectNoBarriers(page);
  await payment.getByRole("button", { name: "Place order" }).click();
  await shown(page, "FoodOrderTrackingScreen")
    .getByText(/F\d{8}/)
    .waitFor();
});
