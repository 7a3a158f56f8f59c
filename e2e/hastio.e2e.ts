/*
 * Finds products in nearby stores in two ways, by department and by search, each in English and in
 * Arabic. Both tests start from the switcher on the front screen and end with a product added and
 * a button to the basket on show. Where a text isn't in the table of a test, one pattern covers
 * both languages.
 */
import { expect, test } from "vitest";
import { expectNoErrors, front, shown, usedPhone } from "./phone";

// Each row holds the language, a store and a department as written in that language. `as const`
// keeps "en" and "ar" as literal types.
test.each([
  ["en", "Cardamom House", "Sweets"],
  ["ar", "بيت الهيل", "الحلويات"],
] as const)(
  "a store around the corner is found by its department, and sells (%s)",
  async (language, name, shelf) => {
    const phone = await usedPhone({ language, isSignedIn: true });
    const { page } = phone;
    await front(page).getByTestId("switcher_button_hastio").click();
    await shown(page, "HTLandingScreen")
      .getByRole("button", { name: /Sweets|حلويات/ })
      .first()
      .click();
    await shown(page, "HTStoreListingScreen").getByText(name).first().click();
    await shown(page, "HTStoreHomePage").getByRole("button", { name: shelf, exact: true }).click();
    const category = shown(page, "HTStoreCategory");
    await category.getByRole("tab", { name: shelf, selected: true }).waitFor();
    await category
      .getByRole("button", { name: /^(Add|أضف): / })
      .first()
      .click();
    await category.getByRole("button", { name: /View basket|عرض السلة/ }).waitFor();
    // Prices have to be in the currency's local spelling, at least four times on the page.
    expect(await category.getByText(language === "ar" ? "د.إ." : "AED").count()).toBeGreaterThan(3);
    expectNoErrors(phone);
  },
);

test.each([
  ["en", "Search", "milk", "Dairy"],
  ["ar", "البحث", "حليب", "الألبان"],
] as const)("what is searched for is found around the corner, and remembered (%s)", async (...words) => {
  const [language, tab, query, shelf] = words;
  const phone = await usedPhone({ language, isSignedIn: true });
  const { page } = phone;
  await front(page).getByTestId("switcher_button_hastio").click();
  await shown(page, "HTLandingScreen").waitFor();
  // `:visible` passes over tab titles that are in the document but not on show.
  await page.locator(".nav-tab-title:visible", { hasText: tab }).click();
  const search = shown(page, "HTSearchScreen");
  await search.getByRole("textbox").fill(query);
  await page.keyboard.press("Enter");
  const results = shown(page, "HTGlobalSearchResultsScreen");
  await results.getByRole("checkbox", { name: shelf }).click();
  // The filter has to be on before anything is added, or `first()` could still pick from the
  // unfiltered results.
  await results.getByRole("checkbox", { name: shelf, checked: true }).waitFor();
  await results
    .getByRole("button", { name: /^(Add|أضف): / })
    .first()
    .click();
  await results.getByRole("button", { name: /Review cart|راجع سلتك/ }).waitFor();
  await results.getByRole("search").click();
  await search.getByRole("button", { name: /Clear the search|مسح البحث/ }).click();
  // With the field cleared, the query can only be found as a button of its own, which is the
  // remembered search.
  await search.getByRole("button", { name: query, exact: true }).waitFor();
  expectNoErrors(phone);
});
