import { expect, test } from "vitest";
import { canPlaceOrder } from "./canPlaceOrder";

const card = { selectedPaymentCardId: "7" };
const invoice = { total: 50, taxableTotal: 50 };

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
  ["nopayment", { invoice: { ...invoice, discountCredit: 49 } }, {}, false],
  ["nopayment", { invoice: { ...invoice, discountCredit: 50 } }, {}, true],
  ["tabby", {}, {}, true],
  ["apple_pay", {}, card, false],
  [undefined, {}, card, false],
])("%s with %o and %o", (paymentMethod, preview, paymentCard, isReady) => {
  const choice = { selectedPaymentCardId: null, cvv: "", ...paymentCard };
  expect(canPlaceOrder({ paymentMethod, invoice, ...preview }, choice)).toBe(isReady);
});
