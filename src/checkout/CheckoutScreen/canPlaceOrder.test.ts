/*
 * Checks `canPlaceOrder` row by row: a payment method, changes to the preview, changes to the card
 * state, and the expected answer.
 */
import { expect, test } from "vitest";
import { canPlaceOrder } from "./canPlaceOrder";

/**
 * Has no CVV, so it is enough only where `cvvRequired` is not set.
 */
const card = { selectedPaymentCardId: "7" };
const invoice = { total: 50, taxableTotal: 50 };

// Amounts with separators must be compared as numbers: as text, "900.00" would sort above
// "1,250.50" and pass. The wallet's limit is inclusive, as a balance of 50 covers a total of 50
// but 49 doesn't.
test.each([
  ["cod", {}, {}, true],
  ["cc_zarnpay", {}, {}, false],
  ["cc_zarnpay", { selectCards: false }, {}, true],
  ["cc_zarnpay", {}, card, true],
  ["cc_zarnpay", { cvvRequired: true, cardType: "AMEX" }, { ...card, cvv: "123" }, false],
  ["cc_zarnpay", { cvvRequired: true, cardType: "AMEX" }, { ...card, cvv: "1234" }, true],
  ["zarnpay_wallet", {}, {}, false],
  ["zarnpay_wallet", { zarnPayWallet: { balance: 49 } }, {}, false],
  ["zarnpay_wallet", { zarnPayWallet: { balance: 50 } }, {}, true],
  ["zarnpay_wallet", { invoice: { total: "1,250.50" }, zarnPayWallet: { balance: "2,000.00" } }, {}, true],
  ["zarnpay_wallet", { invoice: { total: "1,250.50" }, zarnPayWallet: { balance: "900.00" } }, {}, false],
  ["nopayment", { invoice: { ...invoice, discountCredit: 49 } }, {}, false],
  ["nopayment", { invoice: { discountCredit: "1,250.50", taxableTotal: "1,250.50" } }, {}, true],
  ["nopayment", { invoice: { discountCredit: "900.00", taxableTotal: "1,250.50" } }, {}, false],
  ["nopayment", { invoice: { discountCredit: null, taxableTotal: 0 } }, {}, true],
  ["nopayment", { invoice: null }, {}, false],
  ["nopayment", { invoice: { total: 50, taxableTotal: null } }, {}, false],
  ["nopayment", { invoice: { total: 50 } }, {}, false],
  ["nopayment", { invoice: { ...invoice, discountCredit: 50 } }, {}, true],
  ["tabby", {}, {}, true],
  ["apple_pay", {}, card, false],
  [undefined, {}, card, false],
])("%s with %o and %o", (paymentMethod, preview, paymentCard, isReady) => {
  const choice = { selectedPaymentCardId: null, cvv: "", ...paymentCard };
  // The row is spread last, so `invoice: null` really replaces the default invoice.
  const seen = { paymentMethod, invoice, ...preview } as Parameters<typeof canPlaceOrder>[0];
  expect(canPlaceOrder(seen, choice)).toBe(isReady);
});
