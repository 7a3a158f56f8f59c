/*
 * Plays the payment sheet: it lists the items with prices in the phone's locale and settles one
 * promise. A press on the pay button gives a random token, and leaving the sheet gives undefined,
 * so callers must treat undefined as not paid. No payment service is contacted.
 */
import type { ApplePay } from "../../platform";
import { Platform } from "../react-native/Platform";
import { element } from "../react-native/phone";
import { phoneLocale, say } from "./say";
import { showSheet } from "./sheet";

/**
 * 24 bytes become 32 base64 characters, without padding because 24 divides by three.
 */
function newToken(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(24));
  return btoa(String.fromCharCode(...bytes));
}

/** The wallet of the phone holds one test card. */
export const applePay: ApplePay = {
  isAvailable: async () => Platform.OS === "ios",
  isConfigured: async () => Platform.OS === "ios",
  configure() {},
  show({ currencyCode, items }) {
    const price = new Intl.NumberFormat(phoneLocale(), {
      style: "currency",
      currency: currencyCode,
    });
    return new Promise((resolve) => {
      // The last item is styled as the total, so the caller has to put it there.
      const rows = items.map(({ label, amount }, index) =>
        element(
          "div",
          { class: `phone-sheet-row${index === items.length - 1 ? " phone-sheet-total" : ""}` },
          label,
          element("bdi", {}, price.format(amount)),
        ),
      );
      const pay = element(
        "button",
        {
          type: "button",
          class: "phone-sheet-main",
          "data-first": true,
          click: () => {
            // The token must come before the close: a promise keeps its first result, so the
            // undefined from the closing handler then changes nothing.
            resolve(newToken());
            sheet.close();
          },
        },
        say("Pay with Face ID", "الدفع باستخدام Face ID"),
      );
      const card = element(
        "p",
        {},
        say("Test card", "بطاقة تجريبية"),
        " ",
        element("bdi", { dir: "ltr" }, "•••• 4242"),
      );
      const sheet = showSheet("Apple Pay", [card, ...rows, pay], () => resolve(undefined));
    });
  },
};
