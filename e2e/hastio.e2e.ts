import { expect, test } from "vitest";
import { expectNoErrors, front, shown, usedPhone } from "./phone";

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
    expect(await category.getByText("AED").count()).toBeGreaterThan(3);
    expectNoErrors(phone);
  },
);
