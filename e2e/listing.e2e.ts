/*
 * Takes the product listing of the running app through its filter and sort screens, then resets
 * it. The whole test runs on one phone, so each press starts from the screen and the choices that
 * the press before it left. Item counts are read from the screen in front, while the order of the
 * prices is checked in the server's answer.
 */
import { expect, test } from "vitest";
import { expectNoErrors, front, openPath, shown, usedPhone } from "./phone";

test("a thousand products become a few, cheapest first, and all of them again", async () => {
  const phone = await usedPhone();
  const { page } = phone;
  await openPath(page, "/all");
  const press = (screen: string, name: string | RegExp) =>
    shown(page, screen).getByRole("button", { name, exact: true }).first().click();
  const choose = (screen: string, role: "checkbox" | "radio", name: string | RegExp) =>
    shown(page, screen).getByRole(role, { name, exact: true }).click();
  const count = (text: RegExp) => front(page).getByText(text).first().waitFor();
  const listing = "DynamicLoaderScreen";

  await count(/^1,\d{3} items$/);
  await press(listing, "Filter");
  await press("FiltersScreen", /^Category/);
  await press("FilterCategoryScreen", "Electronics");
  await choose("FilterCategoryScreen", "radio", "Mobiles");
  await press("FilterCategoryScreen", "Apply");
  await press("FiltersScreen", /^Brand/);
  await choose("FilterBrandScreen", "checkbox", /^Velqor \(/);
  await press("FilterBrandScreen", "Apply");
  await press("FiltersScreen", /^\d\d items/);

  await front(page).getByRole("heading", { name: "Mobiles" }).waitFor();
  await press(listing, "Sort");
  // Listening starts before the choice is made, as an answer that came earlier than the wait would
  // be missed.
  const answer = page.waitForResponse(/v3\/search$/);
  await choose("ListingOverlayScreen", "radio", "Price: low to high");
  const { hits }: { hits: { price: number; sale_price: number | null }[] } = await (await answer).json();
  const prices = hits.map(({ price, sale_price }) => sale_price ?? price);
  // Compared with a sorted copy: `sort` works in place, so without the spread the list would be
  // compared with itself. An item at 100 with a sale price of 80 counts as 80.
  expect(prices).toEqual([...prices].sort((one, other) => one - other));
  await count(/^\d\d items$/);

  await press(listing, "Filter");
  await press("FiltersScreen", "Reset");
  await count(/^1,\d{3} items$/);
  expectNoErrors(phone);
});
