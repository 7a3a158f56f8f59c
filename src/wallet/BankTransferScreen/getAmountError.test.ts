/*
 * Checks the messages of `getAmountError` around the limits and for text that isn't a plain
 * number.
 */
import { expect, test } from "vitest";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { getAmountError } from "./getAmountError";

// The cases expect the shown texts and not their keys, so the texts must be configured first.
I18n.configure(...texts);
/**
 * The balance lies below the maximum, so 300.01 fails on the balance alone, while 1000.5 exceeds
 * both and proves that the maximum is checked first.
 */
const limits = { minWithdraw: 50, maxWithdraw: 1000, withdrawBalance: 300 };

test.each([
  ["", "Please enter an amount"],
  ["  ", "Please enter an amount"],
  ["abc", "Enter a number"],
  ["1,000", "Enter a number"],
  ["-60", "Enter a number"],
  ["1e2", "Enter a number"],
  ["49.99", "The least you can send is 50"],
  ["50", ""],
  ["300", ""],
  ["300.01", "That is more than you can send"],
  ["1000.5", "The most you can send at once is 1000"],
])("of %j a withdrawal says %j", (typed, message) => {
  expect(getAmountError(typed, limits)).toBe(message);
});

test("nothing can't be sent, even where there is no minimum", () => {
  expect(getAmountError("0", { ...limits, minWithdraw: 0 })).toBe("Enter a number");
});
