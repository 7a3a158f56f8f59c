/*
 * Checks lookup, plurals, locale changes and number formats of I18n against a fake platform. Each
 * test gets a new phone and the small table below, and mostly selects its locale through choose,
 * which stores it and restores it as an app start would.
 */
import { I18nManager } from "react-native";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { getFormattedPrice } from "./getFormattedPrice";
import { I18n } from "./I18n";
import type { Texts } from "./Texts";

const texts = {
  greeting: ["Hello", "مرحبًا", { english: "Ahlan" }],
  items: [
    { one: "%{count} item", other: "%{count} items" },
    {
      zero: "لا منتجات",
      one: "منتج واحد",
      two: "منتجان",
      few: "%{count} منتجات",
      many: "%{count} منتجًا",
      other: "%{count} منتج",
    },
  ],
  paid: ["%{name} paid %{amount}", "دفع %{name} %{amount}"],
} satisfies Texts;

let phone = fakePlatform();

// The selected locale is static and isn't reset here, so a test that depends on it has to choose
// one first.
beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  I18n.configure(texts);
});

async function choose(locale: string) {
  phone.preferences.items.set("locale", locale);
  return I18n.initWithSelectedLocale();
}

// Egypt has its own English greeting but no Arabic one, so "ar-eg" falls back to the common Arabic
// text.
test.each([
  ["en-ae", "Hello", false],
  ["en-eg", "Ahlan", false],
  ["ar-eg", "مرحبًا", true],
  ["ar-sa", "مرحبًا", true],
])("in %s", async (locale, greeting, isRTL) => {
  expect(await choose(locale)).toBe(locale);
  expect([I18n.t("greeting"), I18n.isRTL()]).toEqual([greeting, isRTL]);
});

test("plurals follow the count, in Arabic with six forms", async () => {
  await choose("en-sa");
  expect([0, 1, 2].map((count) => I18n.t("items", { count }))).toEqual(["0 items", "1 item", "2 items"]);
  await choose("ar-ae");
  // Whole numbers above two go by their last two digits: 3 to 10 take few, 11 to 99 many, the rest
  // other. So 103 counts like 3, while 100, 102 and the fraction 1.5 take other.
  expect([0, 1, 2, 3, 10, 11, 99, 100, 102, 103, 1.5].map((count) => I18n.t("items", { count }))).toEqual([
    "لا منتجات",
    "منتج واحد",
    "منتجان",
    "3 منتجات",
    "10 منتجات",
    "11 منتجًا",
    "99 منتجًا",
    "100 منتج",
    "102 منتج",
    "103 منتجات",
    "1.5 منتج",
  ]);
});

test("a key that no table has stands for itself; a value that is missing leaves no trace", async () => {
  await choose("en-ae");
  // On a table with a prototype, "constructor" would find the function inherited from Object.
  expect([I18n.t("Sold out."), I18n.t("constructor")]).toEqual(["Sold out.", "constructor"]);
  // As a plain replacement string, "$&" would insert the matched placeholder.
  expect(I18n.t("paid", { name: "$& Co", amount: null })).toBe("$& Co paid ");
});

test("keys show in place of texts when the app is started so", () => {
  providePlatform({ application: { ...phone.application, launchArguments: { showTextKeys: true } } });
  expect(I18n.t("greeting")).toBe("greeting");
});

describe("the locale", () => {
  test("changes by a restart, once it is stored", async () => {
    await choose("en-sa");
    const forceRTL = vi.spyOn(I18nManager, "forceRTL");
    // These checks run at the moment of the restart, which proves that storing and direction come
    // before it.
    phone.application.restart.mockImplementation(() => {
      expect(phone.preferences.items.get("locale")).toBe("ar-sa");
      expect(forceRTL).toHaveBeenLastCalledWith(true);
    });
    await I18n.setLanguage("ar");
    expect(phone.application.restart).toHaveBeenCalledOnce();

    // The fake restart starts nothing anew, so the locale is selected by hand; setCountry takes
    // its language from there.
    await choose("ar-sa");
    phone.application.restart.mockReset();
    await I18n.setCountry("eg");
    expect(await I18n.initWithSelectedLocale()).toBe("ar-eg");
  });

  test("stays when it can't be stored", async () => {
    phone.preferences.setItem.mockRejectedValueOnce(new Error("full"));
    await expect(I18n.setLocale("ar", "ae")).rejects.toThrow("full");
    expect(phone.application.restart).not.toHaveBeenCalled();
  });

  test.each(["fr-fr", "ar", ""])("stored as %j is the fallback", async (stored) => {
    expect(await choose(stored)).toBe("en-ae");
  });

  test.each([
    [["ar-AE"], "ar"],
    [["fr-FR", "ar_EG", "en-US"], "ar"],
    [["fr-FR"], "en"],
  ])("of the first start, on a device that prefers %j, is %s", async (languages, language) => {
    // The first supported language wins, so Arabic beats the later English, and tags may use a
    // hyphen or an underscore.
    phone.deviceInfo.languages = languages;
    await I18n.initForLaunchScreen();
    expect(I18n.parsedLocale().lang).toBe(language);
  });
});

test("prices and numbers", async () => {
  await choose("en-ae");
  expect(getFormattedPrice(1234.5, "AED")).toBe("AED\u00a01,234.50");
  expect(getFormattedPrice(1234.5, "AED", 2, true)).toBe("AED\u00a01,234.5");
  expect(getFormattedPrice(1200, "AED", 2, true)).toBe("AED\u00a01,200");
  // 1.005 is stored slightly below its written value, so rounding the binary number would give
  // 1.00.
  expect(getFormattedPrice(1.005, "AED")).toBe("AED\u00a01.01");
  expect(getFormattedPrice(999.5, "AED", 0)).toBe("AED\u00a01,000");
  expect(getFormattedPrice(-1234567.891, "AED")).toBe("- AED\u00a01,234,567.89");
  // An amount that rounds to zero loses its minus sign, and 1e-7 must not show its exponent.
  expect([-0.001, 1e-7, "12", Number.NaN].map((amount) => I18n.toCurrency(amount))).toEqual([
    "0.00",
    "0.00",
    "12.00",
    "NaN",
  ]);
  // Without a precision the decimals stay as they are; with one, 4.25 rounds up to 4.3.
  expect([I18n.toNumber(1234.5), I18n.toNumber(4.25, { precision: 1 })]).toEqual(["1,234.5", "4.3"]);
  await choose("ar-ae");
  // In Arabic the unit follows the number, while digits and separators stay the same.
  expect(getFormattedPrice(1234.5, "د.إ")).toBe("1,234.50\u00a0د.إ");
});
