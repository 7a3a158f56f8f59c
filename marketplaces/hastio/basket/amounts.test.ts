/*
 * Checks how an amount and its currency are written in English and in Arabic. The country comes
 * from a store that is built anew for each case.
 */
import { afterEach, expect, test } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../../src/app/configureStore";
import { I18n } from "../../../src/i18n/I18n";
import { SettingsActions } from "../../../src/marketplace/settings";
import { appStore } from "../../../src/store/appStore";
import { inCurrency } from "./amounts";

afterEach(() => {
  // The locale is shared state and would otherwise outlast its test.
  I18n._selectedLocale = null;
});

const country = { code: "EG", currency_code: "EGP", currency_name: "ج.م." };

// A missing or empty code falls back to the country's EGP, which Arabic writes by name while SAR
// stays a code. "7.00" keeps both decimals because it comes as text.
test.each([
  ["en-eg", undefined, 12.5, "EGP 12.5"],
  ["en-eg", "SAR", "7.00", "SAR 7.00"],
  ["en-eg", "EGP", 1234.5, "EGP 1,234.5"],
  ["en-eg", "EGP", undefined, ""],
  // The number keeps its order.
  ["ar-eg", "", 12.5, "\u206612.5\u2069\u00a0ج.م."],
  ["ar-eg", "SAR", -5, "\u2066-5\u2069\u00a0SAR"],
])("%s, %s: %s reads %s", (locale, currencyCode, amount, text) => {
  providePlatform(fakePlatform());
  I18n._selectedLocale = locale;
  const store = configureStore();
  appStore.set(store);
  store.dispatch(SettingsActions.getSettingsSuccess({ country } as never));
  expect(inCurrency(currencyCode, amount)).toBe(text);
});
