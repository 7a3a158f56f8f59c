/*
 * Tests shopping for quick delivery: one product with options, from search to cart, and a shelf
 * narrowed by two filters. Both tests enter by a link made in `openInstant`. The first carries a
 * price read in the options over to the cart's summary, the second carries the number of filters
 * over to the shelf's button.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { expectNoErrors, shown, usedPhone } from "./phone";

const barriers = (page: Page) => findBarriers(page, [], ["label-content-name-mismatch"]);
/**
 * The link is handed over as an argument because the function runs in the browser, where `path`
 * doesn't exist. "/fruit/" becomes the end of "/uae-en/fruit/".
 */
const openInstant = (page: Page, path: string) =>
  page.evaluate((link) => window.device.openLink(link), `https://quickos.zarn.example/uae-en${path}`);

test("a steak is found while it is typed, and lies in the cart as it was chosen, for its price", async () => {
  const phone = await usedPhone();
  const { page } = phone;
  await openInstant(page, "/search-screen");
  const search = shown(page, "InstantSearchScreen");
  // No Enter follows: results have to come from typing alone.
  await search.getByRole("textbox").fill("ribeye");
  await search
    .getByRole("button", { name: /^Add: / })
    .first()
    .click();

  const steak = shown(page, "InstantCustomizationScreen");
  await steak.getByRole("radio", { name: /Thick/ }).click();
  await steak.getByRole("checkbox", { name: /Garlic/ }).click();
  expect(await barriers(page)).toEqual([]);
  // Takes the first amount in the sheet. From "AED 45.50" it reads 45.5, and the summary then has
  // to contain "47.50"; `toFixed` restores the two decimals.
  const price = Number(/AED\s*([\d.]+)/.exec((await steak.textContent()) ?? "")?.[1]);
  await steak.getByRole("button", { name: "ADD", exact: true }).click();

  await search.getByRole("button", { name: /^Change/ }).click();
  const summary = shown(page, "InstantCustomizationsSummaryScreen");
  await summary.getByText("Thick, for the grill, Garlic and herbs").waitFor();
  expect(await summary.textContent()).toContain((price + 2).toFixed(2));
  expect(await barriers(page)).toEqual([]);
  await summary.getByRole("button", { name: "Remove from cart" }).click();
  // Removing the product has to close its summary without another press.
  await summary.waitFor({ state: "detached" });
  expectNoErrors(phone);
});

test("a shelf is narrowed down by several filters, and only then shown", async () => {
  const phone = await usedPhone();
  const { page } = phone;
  await openInstant(page, "/fruit/");
  const shelf = shown(page, "DynamicLoaderScreen");
  await shelf.getByRole("button", { name: "Filter" }).click();
  const filters = shown(page, "InstantFiltersScreen");
  await filters.getByRole("button", { name: "Brand" }).click();
  // The brands and the price field are looked up from the page, as they may open outside the
  // filters' screen.
  await page.getByRole("checkbox").first().click();
  await page.getByRole("button", { name: "Confirm" }).click();
  await filters.getByRole("button", { name: "Price" }).click();
  await page.getByRole("textbox", { name: "Maximum" }).fill("9");
  await page.getByRole("button", { name: "Apply" }).click();
  expect(await barriers(page)).toEqual([]);
  await filters.getByRole("button", { name: /^Show \d+ products/ }).click();
  // One brand and one maximum price make 2.
  await shelf.getByRole("button", { name: "Filter (2)" }).waitFor();
  expectNoErrors(phone);
});
