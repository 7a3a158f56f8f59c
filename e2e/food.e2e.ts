/*
 * Follows food orders through two tests: a guest's basket that becomes an order, and a delivered
 * meal that is rated and complained about with a photo. The first presses on bare coordinates, so
 * placeAtRest has to find a spot that no longer moves. Both look for barriers at each stage
 * through expectNoBarriers, which asks again while something is still fading in.
 */
import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { codeOnPhone, newPhone, passOnboarding, said, shown, signIn } from "./phone";
import { photo } from "./photo";

/** Where it stands once the menu has stopped scrolling. */
async function placeAtRest(control: Locator) {
  let place = await control.boundingBox();
  // Ends after three readings in a row, 100 ms apart, that match the one before and lie above 600.
  // Heights of 900, 500, 300, 300, 300, 300 count 0, 0, 1, 2, 3. A missing box or any movement
  // starts the count again, so the control has to come to rest in the upper part of the screen.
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
  expect.poll(() => findBarriers(page, [], ["label-content-name-mismatch"])).toEqual([]);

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
    // The mouse neither scrolls nor waits as a locator's click does, which is what makes the
    // presses quick. All six land on one point: for a box at (200, 300) that is (292, 316).
    await page.mouse.click((place?.x ?? 0) + 92, (place?.y ?? 0) + 16);
  }
  // The button's name begins with the amount, so a single lost press would leave a 5 and fail
  // here.
  const checkout = restaurant.getByRole("button", { name: /^6\s*Checkout/ });
  await checkout.waitFor();
  await expectNoBarriers(page);

  await checkout.click();
  await shown(page, "SingleLoginSignUpScreen").getByRole("textbox").fill("layla@mail.example");
  await page.keyboard.press("Enter");
  await shown(page, "VerifySignInScreen").waitFor();
  await page.keyboard.type(await codeOnPhone(page));

  const payment = shown(page, "FoodCheckoutScreen");
  await payment.getByRole("radio", { name: "Cash on delivery" }).click();
  await expectNoBarriers(page);
  await payment.getByRole("button", { name: "Place order" }).click();
  // An order number, F and eight digits, shows that the order was really taken and not only that
  // the screen opened.
  await shown(page, "FoodOrderTrackingScreen")
    .getByText(/F\d{8}/)
    .waitFor();
});

test("a meal of last week is complained about with a photo, and rated", async () => {
  const { page } = await newPhone();
  await passOnboarding(page);
  await signIn(page);
  await page.evaluate(() => window.device.openLink("https://food.zarn.example/"));
  await shown(page, "FoodHomeScreen").waitFor();
  await page.getByRole("tab", { name: "Account" }).click();
  await shown(page, "FoodAccountScreen").getByRole("button", { name: "Your food orders" }).click();
  const orders = shown(page, "FoodMyOrdersScreenWithBack");
  await orders.getByText("Delivered").first().waitFor();
  await expectNoBarriers(page);
  await orders.getByRole("button", { name: "Slice of Creek" }).first().click();
  const details = shown(page, "FoodMyOrderDetailsScreen");
  await details.getByText("Order summary").waitFor();
  await expectNoBarriers(page);

  // Pressing a star opens the rating screen, and the four stars are expected back in the order's
  // details once the rating is sent.
  await details.getByRole("button", { name: "4 of 5 stars" }).click();
  const rating = shown(page, "FoodRatingScreen");
  await rating.getByRole("checkbox", { name: "Still hot" }).click();
  await expectNoBarriers(page);
  await rating.getByRole("button", { name: "Send rating" }).click();
  await said(page, "Thank you!");
  await details.getByText("4 · Good").waitFor();

  await page.getByRole("button", { name: "Need help?" }).click();
  const help = shown(page, "FoodOrderHelp");
  await help.getByRole("button", { name: "Something is missing" }).click();
  await help.getByRole("button", { name: "One more" }).first().click();
  await help.getByRole("button", { name: "Add a photo" }).click();
  // Listened for before the presses that lead to it, since an event that comes before anyone waits
  // for it is missed.
  const camera = page.waitForEvent("filechooser");
  await page.getByRole("button", { name: "Take a photo" }).click();
  // Exact, because a name is otherwise matched by any part of it and in either case.
  await page.getByRole("button", { name: "Allow", exact: true }).click();
  // The chooser comes only after the permission is given, so it is awaited here and not sooner.
  await (await camera).setFiles(photo);
  // Waits until Send can be pressed, so the barriers are judged on the form with its photo.
  await help.getByRole("button", { name: "Send", exact: true, disabled: false }).waitFor();
  await expectNoBarriers(page);
  await help.getByRole("button", { name: "Send", exact: true }).click();
  await help.getByRole("button", { name: "Back to home" }).click();
  await shown(page, "FoodAccountScreen").waitFor();
});
