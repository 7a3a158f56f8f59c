/*
 * Checks the ways to find something: by typing, by a photo, and by browsing through lists, sellers
 * and categories. The first two tests follow one path each to its results. The last walks through
 * the screens in both languages and gathers what findBarriers reports for each, so that a single
 * comparison at the end judges them all.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { findBarriers } from "./barriers";
import { openPath, shown, usedPhone } from "./phone";

/** What scores are written in, from good to poor. */
const scores = ["#38ae04", "#82ae04", "#f36c32"];

/**
 * Opens the search from the home screen, which has to be in front, in either language. It returns
 * only once an input has the focus, because the tests type with the page's keyboard, and those
 * keys go to whatever is focused.
 */
async function openSearch(page: Page): Promise<void> {
  await shown(page, "HomeScreen")
    .getByRole("button", { name: /Search for|ابحث عن/ })
    .first()
    .click();
  await shown(page, "SearchScreen").getByRole("textbox").waitFor();
  await page.waitForFunction(() => document.activeElement?.tagName === "INPUT");
}

test("three letters lead to results, and the results back to what was typed", async () => {
  const { page } = await usedPhone();
  await openSearch(page);
  // Two letters are swapped, yet "headphones" has to be suggested.
  await page.keyboard.type("haedp");
  const search = shown(page, "SearchScreen");
  await search.getByText("headphones").first().click();
  const results = shown(page, "DynamicLoaderScreen");
  await results
    .getByText(/Headphones/)
    .first()
    .waitFor();
  await results
    .getByRole("button", { name: /headphones/ })
    .first()
    .click();
  // The field has to hold the letters as typed, not the suggestion that was pressed.
  expect(await search.getByRole("textbox").inputValue()).toBe("haedp");
  await search.getByRole("button", { name: "Clear" }).click();
  await search.getByText("Recent searches").waitFor();
});

test("a photo of a bag finds bags", async () => {
  const { page } = await usedPhone();
  await page.getByRole("button", { name: "Search by photo" }).first().click();
  await page.getByRole("button", { name: "Choose a photo" }).click();
  await page.getByRole("button", { name: "Handbag" }).click();
  await page.getByRole("button", { name: "Find it" }).click();
  await shown(page, "DynamicLoaderScreen").getByRole("heading", { name: "Bags" }).waitFor();
});

test.each(["en", "ar"] as const)("nothing keeps anyone from finding things (%s)", async (language) => {
  const { page } = await usedPhone({ language });
  // Maps a screen to what was found on it. Barriers on one screen don't stop the checks of the
  // later ones, and a screen without any adds no key, so an empty object means that none had any.
  const barriers: Record<string, string[]> = {};
  const check = async (screen: string) => {
    // Texts that stand below each other, as a quantity below its caption, are taken for one word.
    const found = await findBarriers(page, scores, ["label-content-name-mismatch"]);
    if (found.length > 0) barriers[screen] = found;
  };
  await openSearch(page);
  await check("search");
  // In either script these three letters have to bring up the same brand.
  await page.keyboard.type(language === "ar" ? "فيل" : "vel");
  await shown(page, "SearchScreen")
    .getByText(/Velqor|فيلكور/)
    .first()
    .waitFor();
  await check("suggestions");

  await openPath(page, "/mobiles?brand=velqor");
  await shown(page, "DynamicLoaderScreen")
    .getByText(/Smartphone|هاتف ذكي/)
    .first()
    .click();
  // This is looked up under the same screen name as the list before it, but the text belongs to
  // the product that the last press opened.
  await shown(page, "DynamicLoaderScreen")
    .getByText(/Sold by|يباع بواسطة/)
    .first()
    .click();
  await shown(page, "SellerScreen")
    .getByText(/Seller rating|تقييم البائع/)
    .click();
  await shown(page, "SellerRatingInfoScreen").getByText(/12/).waitFor();
  await check("what a rating means");
  await page.keyboard.press("Escape");
  // The explanation has to be gone before the next check, or its barriers would be counted as the
  // seller's.
  await shown(page, "SellerRatingInfoScreen").waitFor({ state: "detached" });
  await check("seller");

  await openPath(page, "/");
  await page.getByRole("tab", { name: /Categories|الفئات/ }).click();
  await shown(page, "CategoriesScreen").getByRole("tab").first().waitFor();
  await check("categories");
  expect(barriers).toEqual({});
});
