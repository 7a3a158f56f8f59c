/*
 * Checks which title the screen shows for two answers about the accounts: `data: null` counts as
 * an empty list, and an answer without `data` as a failed load. The limits allow a withdrawal, so
 * no notice replaces either.
 */
import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { showScreen } from "../../../shell/testing/showScreen";
import { BankTransferScreen } from "./BankTransferScreen";

const limits = { minWithdraw: 50, maxWithdraw: 1000, withdrawBalance: 300, isInsufficientBalance: false };

test.each([
  ["without an account offers to add one", { data: null }, "No bank account"],
  ["that can't be told apart from one without any", {}, "That didn't load"],
])("a customer %s", async (_, answer, title) => {
  await showScreen(
    BankTransferScreen,
    { ...limits, onCreateRequestSuccess: vi.fn() },
    { answers: { "bank-account": answer } },
  );
  expect(screen.getByText(title)).toBeTruthy();
});
