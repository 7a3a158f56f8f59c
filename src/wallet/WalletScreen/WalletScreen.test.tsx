/*
 * Runs the wallet screen against prepared answers and checks what the customer sees and what other
 * screens are opened with. The tests share one helper, which sets the answers by path and switches
 * top-up on in the settings. Where a later request has to answer differently, a test replaces the
 * entry in `server.replies` before setting that request off.
 */
import { fireEvent, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { SettingsActions } from "../../marketplace/settings";
import { sentOff } from "../../payment/sentOff";
import { withdrawalKey } from "../lostWithdrawals";
import { WalletScreen } from "./WalletScreen";

/**
 * A single movement is enough to keep the history from counting as empty.
 */
const transactions = [{ amounts: 0, type: "Nothing" }];
/**
 * The maximum of 300 lies below the balance of 500, so the cap shows in the result.
 */
const limits = { min_withdraw_limit: 50, max_withdraw_limit: 300, withdrawable_balance: 500 };

/**
 * `wallet` is spread last and can replace the balance or the movements; `more` can add paths or
 * replace the two that are set here.
 */
const open = (wallet: object = {}, transfers: object = {}, more: object = {}) =>
  showScreen(
    WalletScreen,
    {},
    {
      answers: {
        "/credit": { data: { balance: 500, transactions, ...wallet } },
        "/bank-transfer": { data: transfers },
        ...more,
      },
      actions: [SettingsActions.getSettingsSuccess({ country: { wallet_topoup_enabled: true } })],
    },
  );

// A row holds the title, the credit answer, the bank-transfer answer and the props expected on the
// withdrawal. Only the props listed are compared. With 20 in the wallet and no limits, the maximum
// counts as 0, so the offer is min(20, 0) = 0.
test.each<[string, wallet: object, transfers: object, opened: object]>([
  [
    "the balance up to the largest withdrawal",
    limits,
    { canOpenRequest: true },
    { withdrawBalance: 300, isInsufficientBalance: false },
  ],
  ["no word from the server as a no", limits, {}, { withdrawBalance: 300, isInsufficientBalance: true }],
  [
    "missing limits as 0",
    { withdrawable_balance: 20 },
    { canOpenRequest: true, disableOpenRequestMessage: "Later" },
    { minWithdraw: 0, maxWithdraw: 0, withdrawBalance: 0, disableOpenRequestMessage: "Later" },
  ],
  [
    "amounts that come as texts",
    { min_withdraw_limit: "50.00", max_withdraw_limit: "1,000.00", withdrawable_balance: "300.00" },
    { canOpenRequest: true },
    { minWithdraw: 50, maxWithdraw: 1000, withdrawBalance: 300, isInsufficientBalance: false },
  ],
  [
    "limits without a value as 0",
    { min_withdraw_limit: null, max_withdraw_limit: null, withdrawable_balance: 20 },
    { canOpenRequest: true, disableOpenRequestMessage: null },
    { minWithdraw: 0, maxWithdraw: 0, withdrawBalance: 0, isInsufficientBalance: false },
  ],
])("the withdrawal gets %s", async (_, wallet, transfers, opened) => {
  const { navigator } = await open(wallet, transfers);
  // The button is hit twice in a row, while the list of calls expected below has one entry: the
  // second tap must not open another withdrawal.
  fireEvent.click(screen.getByRole("button", { name: "Send to bank" }));
  await press("Send to bank");
  expect(navigator.showModal.mock.calls).toMatchObject([
    [{ screen: "zarn.BankTransferScreen", passProps: opened }],
  ]);
  // None of these answers enables bank transfers, so the credits stand without tabs.
  expect(screen.queryByRole("tab")).toBeNull();
});

test("who comes back without an answer to their withdrawal finds what has become of it", async () => {
  const { navigator, server } = await open({ enabled_bank_transfer: true });
  const comeBack = async () => {
    navigator.disappear();
    navigator.appear();
    await settle(20);
  };
  // Counted before the first return, which must send no request because no withdrawal is waiting
  // for an answer.
  const asked = server.asked.length;
  await comeBack();
  expect(server.asked).toHaveLength(asked);
  // From here on a withdrawal of 75 is on record, so the same return has to load again and show
  // 500 - 75 = 425.
  await sentOff().keep({ key: withdrawalKey("B1", 75), since: Date.now() });
  server.replies["/credit"] = { data: { balance: 425, transactions, enabled_bank_transfer: true } };
  await comeBack();
  expect(screen.getByText(/425\.00/)).toBeTruthy();
});

test("a filter that leaves nothing can still be changed", async () => {
  const { navigator, server } = await open(
    {},
    {},
    { "/expiring-credit": { transactions: [{ status: "credited", expireAt: null, amount: 5 }] } },
  );
  await press("Pending and expiring", "checkbox");
  expect(screen.getByText("Expires TBC")).toBeTruthy();
  await press("Filter");
  const [request] = navigator.showOverlay.mock.calls[0] ?? [];
  // The overlay itself isn't drawn, so its callback is taken from the recorded call and run by
  // hand.
  const { onSubmit } = (request as { passProps: { onSubmit: (chosen: object) => void } }).passProps;
  server.replies["/expiring-credit"] = { transactions: [] };
  onSubmit({ sortBy: "", statusList: ["expired"] });
  expect(await screen.findByText("No transactions yet")).toBeTruthy();
  expect(screen.getByRole("button", { name: "Filter" })).toBeTruthy();
});

// Amounts may come as numbers or as texts with a thousands separator. Zero gets no sign, which
// leaves only the space in front of it.
test("what came in and what went out are written alike", async () => {
  await open({ transactions: [{ amounts: "1,250.50" }, { amounts: -5.5 }, { amounts: 0 }] });
  const rows = screen.getAllByRole("button", { expanded: false });
  expect(rows.map(({ textContent }) => textContent?.replace(/\s+/g, " "))).toEqual([
    "+ 1,250.50",
    "- 5.50",
    " 0.00",
  ]);
});
