/*
 * Tests a grocery shelf when things go wrong between the phone and the server. Both tests open the
 * shelf by a link and then post to a `trouble` address, which makes a chosen request fail. The
 * first compares what the tiles and the cart's tab say after hasty presses, the second follows the
 * status codes of the shelf's searches while it is scrolled.
 */
import { expect, test, vi } from "vitest";
import { findBarriers } from "./barriers";
import { shown, usedPhone } from "./phone";

test("quick thumbs, a lost answer and another size leave in the cart what its tiles say", async () => {
  const { page } = await usedPhone();
  await page.evaluate(() => window.device.openLink("https://daily.zarn.example/uae-en/fruit/"));
  const shelf = shown(page, "DynamicLoaderScreen").last();
  await shelf.getByRole("tab", { name: "Fruit", selected: true }).waitFor();
  // Listening starts before the press, since an answer that came before it would be missed.
  const narrowed = page.waitForResponse(/catalog\/search$/);
  await shelf.getByRole("checkbox", { name: "From the region" }).click();
  await narrowed;

  // The tile that was found may just be making room for the narrowed ones.
  const plus = await vi.waitFor(async () => {
    const place = await shelf.getByRole("button", { name: "Add to cart" }).first().boundingBox();
    if (!place) throw new Error("Nothing can be added");
    return place;
  }, 5000);
  // The answer to the first change is lost on its way back.
  await page.evaluate(() =>
    fetch("/net/api-app.zarn.example/trouble", { method: "POST", body: '{"item/add":"answer"}' }),
  );
  // Presses go to a fixed point, the middle of the button. After the first one the tile is renamed
  // to its count, and a locator for "Add to cart" would move on to another product.
  for (const _ of [1, 2, 3]) await page.mouse.click(plus.x + plus.width / 2, plus.y + plus.height / 2);
  await shelf.getByRole("button", { name: /^3 in your cart/ }).waitFor();

  await shelf
    .getByRole("button", { name: /^Sizes/ })
    .first()
    .click();
  const sizes = shown(page, "GrocerySizeVariantScreen");
  await sizes.getByRole("button", { name: "Add to cart" }).last().click();
  await sizes
    .getByRole("button", { name: /^1 in your cart/ })
    .last()
    .waitFor();
  expect(await findBarriers(page, [], [])).toEqual([]);
  await sizes.getByRole("button", { name: "Close" }).last().click();
  // Three of the first size and one of the other make 4.
  await page.getByRole("tab", { name: /Cart/ }).getByText("4").waitFor();
});

test("a page of a shelf that failed comes when the customer swipes on", async () => {
  const { page } = await usedPhone();
  await page.evaluate(() => window.device.openLink("https://daily.zarn.example/uae-en/fresh/"));
  const shelf = shown(page, "DynamicLoaderScreen").last();
  await shelf.getByRole("tab", { name: "All", selected: true }).waitFor();
  await page.evaluate(() =>
    fetch("/net/api-app.zarn.example/trouble", { method: "POST", body: '{"catalog/search":500}' }),
  );
  // Holds the answers that come from here on, so the searches that opened the shelf don't count.
  const answers: number[] = [];
  page.on("response", (response) => {
    if (response.url().endsWith("catalog/search")) answers.push(response.status());
  });
  // The wheel scrolls what lies under the pointer, so it has to be over the shelf first.
  await page.mouse.move(190, 600);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 800);
      return answers;
    })
    .toEqual([500]);
  await page.mouse.wheel(0, 5000);
  const plus = shelf.getByRole("button", { name: "Add to cart" }).last();
  await expect
    .poll(async () => {
      // Touches the last tile until a second answer is there; `answers[1]` is undefined before
      // that.
      await plus.dispatchEvent("touchstart");
      return answers[1];
    })
    .toBe(200);
});
