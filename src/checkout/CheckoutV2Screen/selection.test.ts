/*
 * Checks which codes let a chosen card pay: four digits for AMEX, three for VISA, and by length
 * alone without a brand.
 */
import { expect, test } from "vitest";
import { canPlaceOrder } from "./selection";

test.each([
  ["AMEX", "123", false],
  ["AMEX", "1234", true],
  ["VISA", "123", true],
  ["VISA", "1234", false],
  [undefined, "12", false],
  [undefined, "1234", true],
])("a card of the brand %s with the code %s can pay: %s", (type, cvv, isReady) => {
  const cards = [{ id: "1", type, isSelected: true }];
  const paymentMethods = [{ code: "cc_zarnpay", status: "active", cards }];
  expect(canPlaceOrder({ paymentMethods, isCvvRequired: true }, cvv)).toBe(isReady);
  // Without isCvvRequired the empty code is enough.
  expect(canPlaceOrder({ paymentMethods }, "")).toBe(true);
});
