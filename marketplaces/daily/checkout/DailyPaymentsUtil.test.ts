/*
 * Runs both checks on the same code and methods: a subscribable method, one without the flag, ones
 * not offered and no code at all.
 */
import { expect, test } from "vitest";
import { DailyPaymentsUtil } from "./DailyPaymentsUtil";

const methods = [{ code: "apple_pay", isSubscribable: true }, { code: "cod" }];
test.each<[string | undefined, typeof methods, boolean, boolean]>([
  ["apple_pay", methods, true, true],
  ["apple_pay", [{ code: "apple_pay" }], false, false],
  ["cod", methods, false, false],
  ["cc_zarnpay", methods, false, false],
  [undefined, methods, false, false],
])("%s", (code, offered, isSubscribable, isSubscribed) => {
  expect(DailyPaymentsUtil.isPaymentMethodSubscribable(code, offered)).toBe(isSubscribable);
  expect(DailyPaymentsUtil.isCurrentlySubscribedToApplePay(code, offered)).toBe(isSubscribed);
});
