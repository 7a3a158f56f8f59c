/*
 * Runs the wallet hook against a fake server whose replies are swapped between calls, and reads
 * back what the hook shows. `open` renders it and waits for the load that mounting starts, so a
 * test begins with that load settled, be it loaded or failed. Where the order of answers matters,
 * `later` holds one back until the test gives it.
 */
import { act, renderHook } from "@testing-library/react";
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakeServer, later, silence } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { present } from "../utils/present";
import { useWallet } from "./useWallet";

beforeEach(() => providePlatform(fakePlatform()));

/**
 * The null entry has to be gone before `amounts` takes entries apart, since destructuring null
 * throws.
 */
const page = (amount: number, nextToken = "") => ({
  data: { balance: 20, transactions: [{ amounts: amount }, null], nextToken },
});
const expiring = (amount: number, pageNo = 1) => ({
  transactions: [{ amount, expireAt: null }],
  page: { pageNo, pageCount: 3 },
});

/**
 * Replies given by a test are spread last and so replace the defaults. The first page names the
 * token "a b", which the tests send back encoded, as a%20b.
 */
async function open(answers: object = {}) {
  const server = fakeServer({ "/credit": page(1, "a b"), "/expiring-credit": expiring(1), ...answers });
  const { result, unmount } = renderHook(useWallet);
  await act(async () => undefined);
  const bodies = () => server.bodies.filter((_, index) => server.asked[index]?.endsWith("expiring-credit"));
  return { server, wallet: result, unmount, bodies };
}
const amounts = ({ current }: Awaited<ReturnType<typeof open>>["wallet"]) =>
  present(current.data?.transactions).map(({ amounts: amount }) => amount);

test("a further page continues the history, is asked for once, and leaves the balance alone", async () => {
  const { server, wallet } = await open();
  // The page claims a balance of 99; the 20 of the first page must stay.
  server.replies["/credit"] = { data: { ...page(2).data, balance: 99 } };
  // Both calls come before an answer does. Were the second let through, the list would end as 1,
  // 2, 2.
  await act(async () => {
    void wallet.current.getWalletData("?nextToken=a%20b");
    void wallet.current.getWalletData("?nextToken=a%20b");
  });
  expect(amounts(wallet)).toEqual([1, 2]);
  expect(wallet.current).toMatchObject({ balance: 20, isLoadingWalletPage: false, data: { nextToken: "" } });
});

test("a page that was asked for before the history was loaded anew is dropped", async () => {
  const { server, wallet } = await open();
  const old = later();
  server.replies["/credit"] = old.reply;
  act(() => void wallet.current.getWalletData("?nextToken=a%20b"));
  server.replies["/credit"] = page(3);
  await act(async () => wallet.current.getWalletData());
  // The held page answers last, after the new history has put 3 in the list. Appended, it would
  // give 3, 2.
  await act(async () => old.answer(page(2)));
  expect(amounts(wallet)).toEqual([3]);
  expect(wallet.current.isLoadingWalletPage).toBe(false);
});

test("the chosen filter goes with its pages, and with every later load", async () => {
  const { server, wallet, bodies } = await open();
  const filter = { filters: { statusList: ["pending"] }, pageNo: 1, perPage: 20, sortBy: "oldest" };
  await act(async () => wallet.current.getExpiringData(filter));
  server.replies["/expiring-credit"] = expiring(2, 2);
  await act(async () => wallet.current.getExpiringData({ ...filter, pageNo: 2 }));
  // What isn't fixed yet stays apart from what never expires.
  expect(wallet.current.expiringData?.transactions).toEqual([
    { amount: 1, expireAt: null },
    { amount: 2, expireAt: null },
  ]);
  // A load starts over from the first page, so the last body below is `filter` with pageNo 1,
  // though page 2 was the latest one asked for.
  await act(async () => wallet.current.load());
  expect(bodies()).toEqual([undefined, filter, { ...filter, pageNo: 2 }, filter]);
});

test("one answer that stays out fails the whole wallet, and nothing follows it", async () => {
  const { server, wallet } = await open({ "/bank-transfer": silence });
  expect([wallet.current.status, wallet.current.data]).toEqual(["ERROR", undefined]);
  const followUp: string[] = [];
  await act(async () => wallet.current.load(() => followUp.push("failed")));
  server.replies["/bank-transfer"] = { data: { canOpenRequest: true } };
  await act(async () => wallet.current.load(() => followUp.push("loaded")));
  expect(wallet.current).toMatchObject({ status: "SUCCESS", bankTransferData: { canOpenRequest: true } });
  expect(followUp).toEqual(["loaded"]);
});

test("what the bank's answer says of withdrawals holds until it comes anew, and the balance at once", async () => {
  // Amounts come as text with thousands separators, and the hook shows numbers: "1,300.00" becomes
  // 1300.
  const credit = (withdrawable_balance: string) => ({
    data: { enabled_bank_transfer: false, min_withdraw_limit: "5.00", withdrawable_balance },
  });
  const { server, wallet } = await open({
    "/credit": credit("1,300.00"),
    "/bank-transfer": { data: { enabledBankTransfers: true, minWithdraw: "1,000.00" } },
  });
  const summary = { enabledBankTransfers: true, minWithdraw: 1000 };
  expect(wallet.current.bankTransferData).toMatchObject({ ...summary, withdrawBalance: 1300 });
  // Just the credits are asked for again here: the minimum stays the bank's 1000, not the credits'
  // 5, while the withdrawable amount moves from 1300 to 1400.
  server.replies["/credit"] = credit("1,400.00");
  await act(async () => wallet.current.getWalletData());
  expect(wallet.current.bankTransferData).toMatchObject({ ...summary, withdrawBalance: 1400 });
});
