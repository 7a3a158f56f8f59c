/*
 * Builds one pizza in the dish's form, waiting after each choice until the Add button shows the
 * expected price. It then adds the dish and looks for the same total on the restaurant's checkout
 * button.
 */
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { newPhone, passOnboarding, shown } from "./phone";

test("the price of a pizza follows what is put on it, and that is what the basket holds", async () => {
  const { page } = await newPhone();
  await passOnboarding(page);
  await page.evaluate(() => window.device.openLink("https://food.zarn.example/uae-en/outlet/forno-marmara/"));
  const restaurant = shown(page, "FoodRestaurantDetailsScreen");
  await restaurant.getByRole("button", { name: "Add: Margherita" }).click();
  const dish = shown(page, "FoodItemModifierScreen");
  const add = dish.getByRole("button", { name: "Add", exact: true });
  // The choices pile up, so the order counts: from 53 the cheese filling adds 9, the provola 2 and
  // the olives 4, which makes 68, and pressing Large again has to bring 54.
  for (const [option, price] of [
    [/^Large/, 53],
    [/^Filled with cheese/, 62],
    [/^Smoked provola/, 64],
    [/^Olives/, 68],
    [/^Large/, 54],
  ] as const) {
    await dish
      .getByRole("radio", { name: option })
      .or(dish.getByRole("checkbox", { name: option }))
      .click();
    await add.getByText(String(price)).waitFor();
  }
  expect(await findBarriers(page, [], ["label-content-name-mismatch"])).toEqual([]);
  // No price is awaited after this press, so the checkout button alone proves the total.
  await dish.getByRole("radio", { name: /^Medium/ }).click();
  await add.click();
  await restaurant
    .getByRole("button", { name: /^1\s*Checkout/ })
    .getByText("54")
    .waitFor();
});
