import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { newPhone, passOnboarding, shown } from "./phone";

test("a guest fills a basket with quick presses, signs in on the way, orders it and follows it", async () => {
  const { page } = await newPhone();
  await passOnboarding(page);
  await page.evaluate(() => window.device.openLink("https://food.zarn.example/uae-en/outlet/forno-marmara/"));
  const restaurant = shown(page, "FoodRestaurantDetailsScreen");
  await restaurant.getByRole("button", { name: "Cold Drinks" }).first().click();
  const add = restaurant.getByRole("button", { name: "Add: Cola" });
  await expect.poll(async () => (await add.boundingBox())?.y ?? 0).toBeLessThan(600);
  const place = await add.boundingBox();
  // Where the first press adds a drink the next ones find its plus.
  for (let press = 0; press < 6; press++) {
    await page.mouse.click((place?.x ?? 0) + 92, (place?.y ?? 0) + 16);
  }
  const checkout = restaurant.getByRole("button", { name: /^6\s*Checkout/ });
  await checkout.waitFor();
  expect(await findBarriers(page, [], ["label-content-name-mismatch"])).toEqual([]);

  await checkout.click();
  await shown(page, "SingleLoginSignUpScreen").getByRole("textbox").fill("layla@mail.example");
  await page.keyboard.press("Enter");
  const notice = await page.getByText(/\d{6} is your code/).innerText();
  await shown(page, "VerifySignInScreen").waitFor();
  await page.keyboard.type(/\d{6}/.exec(notice)?.[0] ?? "");

  const payment = shown(page, "FoodCheckoutScreen");
  await payment.getByRole("radio", { name: "Cash at the door" }).click();
  expect(await findBarriers(page, [], ["label-content-name-mismatch"])).toEqual([]);
  await payment.getByRole("button", { name: "Place order" }).click();
  await shown(page, "FoodOrderTrackingScreen")
    .getByText(/F\d{8}/)
    .waitFor();
});
