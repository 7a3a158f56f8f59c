/*
 * Tests the marketplace's small helpers, mostly by tables of input and expected result. The
 * platform and texts are set up once for all tests, as the helpers read their wording through
 * I18n. Before each test the clock is set to a fixed moment and the locale to English, so a test
 * may switch the language without affecting the next.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { texts } from "../../../src/app/texts";
import { I18n } from "../../../src/i18n/I18n";
import { getUnstructuredModule } from "../catalog/getUnstructuredModule";
import type { HTProductData } from "../catalog/HTProductData";
import { Icons } from "../theme/Icons";
import { adjustCoordinate } from "./adjustCoordinate";
import { formatTo12Hours } from "./formatTo12Hours";
import { getLegalDocsUrl } from "./getLegalDocsUrl";
import { getValuesByStatus } from "./getValuesByStatus";
import { HTCardFieldValidation } from "./HTCardFieldValidation";
import { itemStyle } from "./itemStyle";
import { getOrderStatusTagText } from "./orderStatus";
import { getPaymentMethodTextAndIcon } from "./paymentMethod";
import { getDiscountPercentage, getFixedPrice, pricesOf } from "./prices";

providePlatform(fakePlatform());
I18n.configure(...texts);

beforeEach(() => {
  // Months count from 0, so this is the last minute of May 2027, the latest time at which a card
  // expiring "05/27" is still good.
  vi.useFakeTimers({ now: new Date(2027, 4, 31, 23, 59) });
  I18n._selectedLocale = "en-ae";
});
afterEach(() => void vi.useRealTimers());

const { getCardNumberError, getExpiryDateError, getCVVError } = HTCardFieldValidation;
const required = "ht_add_card_field_required";

// The second number has a valid length but fails on its last digit, the third has just 12 digits,
// and the one starting with 9 has no brand. In the expectation, `error &&` leaves an empty string
// as it is instead of looking it up as a key.
test.each([
  ["4111-1111 1111 1111", ""],
  ["4111 1111 1111 1112", "ht_add_card_validation_card_field"],
  ["4111 1111 1111", "ht_add_card_validation_card_field"],
  ["2221 0000 0000 0009", ""],
  ["3782 822463 10005", ""],
  ["9111 1111 1111 1111", "ht_add_card_validation_card_field"],
  ["  ", required],
  [undefined, required],
])("card %s", (number, error) => expect(getCardNumberError(number)).toBe(error && I18n.t(error)));

// "04/27" ended when May began. "12/70" is read as 1970, and three digits are no year at all.
test.each([
  ["05/27", true],
  ["0527", true],
  ["04/27", false],
  ["12/2030", true],
  ["13/27", false],
  ["0/27", false],
  ["12/70", false],
  ["12/277", false],
])("a card that expires in %s is good: %s", (expiry, isGood) => {
  expect(getExpiryDateError(expiry)).toBe(isGood ? "" : I18n.t("ht_add_card_validation_expiry_date_field"));
});

// Four digits are right for a number starting with 37 and wrong for one starting with 4; without a
// number, three are expected.
test.each([
  ["123", "4111", true],
  ["1234", "4111", false],
  ["1234", "3782", true],
  ["123", "", true],
  ["12a", "", false],
])("code %s for card %s: %s", (cvv, card, isGood) => {
  expect(getCVVError(cvv, card)).toBe(isGood ? "" : I18n.t("ht_add_card_validation_cvv_field"));
});

// From 3 to 2 is a reduction of 33.3 per cent, rounded to "33". Without a second price nothing is
// reduced, and a price of 0 avoids the division.
test("prices", () => {
  expect([
    getDiscountPercentage(200, 150),
    getDiscountPercentage(3, 2),
    getDiscountPercentage(8),
    getDiscountPercentage(0, 0),
  ]).toEqual(["25", "33", "0", "0"]);
  expect([7, 7.456, 7.5].map(getFixedPrice)).toEqual([7, 7.46, 7.5]);
});

// The first three rows tell the same reduction by both fields or either one, and must agree. The
// free product still shows its old price and "100", while an empty price leaves nothing to show.
test.each([
  [{ price: 10, discountedPrice: 8, priceDiscount: -2 }, 8, 10, "20"],
  [{ price: 10, discountedPrice: 8 }, 8, 10, "20"],
  [{ price: 10, priceDiscount: -2 }, 8, 10, "20"],
  [{ price: 10, discountedPrice: 0, priceDiscount: -10 }, 0, 10, "100"],
  [{ price: "1,250.50" }, 1250.5, undefined, "0"],
  [{ price: "" }, undefined, undefined, "0"],
])("%o costs %s, and did cost %s", (product, now, before, discount) => {
  expect(pricesOf(product as HTProductData)).toEqual({ now, before, discount });
});

test.each([
  [{ paymentMethodCode: "nopayment" }, "Paid with Zarn credit", "creditCard"],
  [{ paymentMethodCode: "ApplePay", creditCardMask: "1234" }, "Apple pay", "applePay"],
  [{ paymentMethodCode: "prepaid", creditCardType: "Visa" }, "Apple pay", "applePay"],
  [{ creditCardType: "Visa", creditCardMask: "4***1234" }, "Visa ending in 1234", "visa"],
  [{ creditCardType: "Mastercard", creditCardMask: "5***1234" }, "Mastercard ending in 1234", "masterCard"],
  [{ creditCardType: "Amex", creditCardMask: "3***1234" }, "Credit Card", "creditCard"],
] as const)("%o was paid with %s", (order, text, icon) => {
  // "prepaid" applies unless the row brings its own code, since the row is spread last.
  const paid = getPaymentMethodTextAndIcon({ paymentMethodCode: "prepaid", ...order });
  expect(paid.text).toBe(text);
  expect(paid.icon).toBe(Icons[icon]());
});

// "constructor" exists on every plain object, so it shows that the lookups don't find inherited
// names.
test("an unknown status is that of a new order", () => {
  expect(["canceled", "constructor", undefined].map(getOrderStatusTagText)).toEqual([
    "Cancelled",
    "Placed",
    "Placed",
  ]);
  expect(getValuesByStatus("constructor")).toEqual(getValuesByStatus());
  expect(getValuesByStatus("delivering")).toMatchObject({
    phase1Icon: "orderTrackingPhase1Complete",
    phase3Icon: "orderTrackingPhase3Complete",
    phase4Icon: "orderTrackingPhase4InProgress",
    phase2Progress: "complete",
    phase3Progress: "inProgress",
    titleText: "Out for delivery",
  });
});

test("what else is written and measured", () => {
  expect(formatTo12Hours("2024-01-05T15:45:00")).toBe("Jan 5 2024 at 03:45 PM");
  I18n._selectedLocale = "ar-ae";
  expect(formatTo12Hours("2024-01-05T15:45:00")).toBe("5 يناير 2024 الساعة 03:45 م");
  expect(getLegalDocsUrl(true).termsOfUser).toContain("example/ar/docs/terms_of_use.html?showHeader=false");
  // Ten million on the server's scale is one degree; a missing value gives 0.
  expect([10_000_000, undefined].map(adjustCoordinate)).toEqual([1, 0]);
  const spacing = { top: 1, bottom: 2, left: 3, right: 4 };
  // Object.values follows the order in which itemStyle writes its keys: start, end, top, bottom.
  // The outer spacing 3 and 4 appears at the two ends of the row, the gap 9 after the first two
  // items.
  expect([0, 1, 2].map((index) => Object.values(itemStyle(index, 3, true, spacing, 9)))).toEqual([
    [3, 9, 1, 2],
    [0, 9, 1, 2],
    [0, 4, 1, 2],
  ]);
  // A single item is first and last at once, so the gap isn't used.
  expect(Object.values(itemStyle(0, 1, false, spacing, 9))).toEqual([3, 4, 1, 2]);
});

test("what a search has found becomes a row of its own", () => {
  // `as never` lets these partial results pass the type check.
  const found = (...results: object[]) => ({ results: [{ type: "searchQueryResults", results }] }) as never;
  const row = { widgetCode: "nearbyStores", showViewMore: true };
  const [store, category] = [{ type: "storeModule" }, { type: "superCategoryModule" }];
  expect(getUnstructuredModule(found(store))).toEqual({ ...row, type: "storeList", stores: [store] });
  expect(getUnstructuredModule(found(category))).toEqual({
    ...row,
    type: "superCategories",
    superCategories: [category],
  });
  // An empty search still gives the row, but without a type or a list.
  expect(getUnstructuredModule(found())).toEqual(row);
  expect([{}, null, { results: [{ type: "bannerSlider" }] }].map(getUnstructuredModule)).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});
