/*
 * Loads and keeps what the wallet's screen shows: the credit history, the expiring credit and what
 * the bank says of withdrawals. `load` asks for the three at once when the hook mounts, while
 * `getWalletData` and `getExpiringData` renew or continue one list. Asking for a first page takes
 * a new token from `useNewest`, and a further page borrows the token of the list it continues, so
 * answers that were overtaken are dropped instead of mixed in. Tokens, last page and filter sit in
 * refs, which change at once, without waiting for a render.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { ScreenState } from "../store/states";
import { present } from "../utils/present";
import { toAmount } from "../utils/toAmount";
import { useNewest } from "../utils/useNewest";
import { withoutNulls } from "../utils/withoutNulls";
import type { BankTransfers } from "./BankTransferData";
import { BankTransferService } from "./BankTransferService";
import type { CreditFilter, ExpiringCreditData, WalletData } from "./WalletData";
import { WalletService } from "./WalletService";

/** What the wallet says of withdrawals, and those that were asked for. */
export interface BankTransferSummary extends BankTransfers {
  enabledBankTransfers?: boolean;
  minWithdraw?: number;
  maxWithdraw?: number;
  withdrawBalance?: number;
  btWarningMessage?: string;
}

interface Wallet {
  status: ScreenState;
  data?: WalletData;
  expiringData?: ExpiringCreditData;
  /** As they came. What they say of withdrawals holds over what the credits say. */
  transfers?: BankTransfers;
  bankTransferData?: BankTransferSummary;
  /** Unknown where the server doesn't say it. */
  balance?: number;
  filter: CreditFilter;
  /**
   * Shared by both lists, and set back whenever a first page is asked for.
   */
  isLoadingWalletPage: boolean;
}

const noFilter: CreditFilter = { filters: { statusList: [] }, pageNo: 1, perPage: 20, sortBy: "" };

/**
 * Page and page size don't count: a filter that differs from `noFilter` in these alone is not sent
 * by `load`.
 */
export const isSet = ({ filters, sortBy }: CreditFilter) => filters.statusList.length > 0 || sortBy !== "";

/**
 * The bank's answer is spread last, so its members win over the credits'. Amounts are converted
 * after that, whichever side they came from: "5.00" from the credits and "1,000.00" from the bank
 * give a minimum of 1000.
 */
function summaryOf(wallet: WalletData, transfers?: BankTransfers): BankTransferSummary {
  const summary: BankTransferSummary = {
    enabledBankTransfers: wallet.enabled_bank_transfer,
    minWithdraw: wallet.min_withdraw_limit,
    maxWithdraw: wallet.max_withdraw_limit,
    withdrawBalance: wallet.withdrawable_balance,
    btWarningMessage: wallet.BT_warning_msg,
    ...transfers,
  };
  return {
    ...summary,
    minWithdraw: toAmount(summary.minWithdraw),
    maxWithdraw: toAmount(summary.maxWithdraw),
    withdrawBalance: toAmount(summary.withdrawBalance),
  };
}

type Entries<Page extends { transactions?: unknown }> = NonNullable<Page["transactions"]>;

/** The page's own members hold for the whole list, whose entries it continues. */
const append = <Page extends { transactions?: readonly unknown[] | null }>(
  last: Page | undefined,
  page: Page,
) => ({
  ...page,
  transactions: [...present(last?.transactions), ...present(page.transactions)] as Entries<Page>,
});

/** Everything that the wallet's screen shows. Any load that fails shows as the failure of the whole screen. */
export function useWallet() {
  const [wallet, setWallet] = useState<Wallet>({
    status: ScreenState.DEFAULT,
    filter: noFilter,
    isLoadingWalletPage: false,
  });
  // Merges into the latest state, so that answers arriving close together don't undo each other's
  // parts.
  const change = useCallback((part: Partial<Wallet>) => setWallet((last) => ({ ...last, ...part })), []);
  const filter = useRef(noFilter);
  const beginCredits = useNewest();
  const beginExpiring = useNewest();
  /** Tell whether the first page is still the newest one: then further pages continue it. */
  const isCreditsNewest = useRef<() => boolean>(() => false);
  const isExpiringNewest = useRef<() => boolean>(() => false);
  /** Each page is asked for once. */
  const lastPage = useRef({ credits: "", expiring: 1 });

  const load = useCallback(
    async (onLoaded?: () => void, isQuiet = false) => {
      // Both lists get new tokens, which also cuts off further pages still on their way for the
      // old ones.
      const hasCredits = beginCredits();
      const hasExpiring = beginExpiring();
      isCreditsNewest.current = hasCredits;
      isExpiringNewest.current = hasExpiring;
      lastPage.current = { credits: "", expiring: 1 };
      // A quiet load leaves the status alone. The page flag must go back here, since a dropped
      // page won't do it.
      change({ ...(!isQuiet && { status: ScreenState.LOADING }), isLoadingWalletPage: false });
      try {
        const [credit, expiring, bank] = await Promise.all([
          WalletService.getWallet(),
          WalletService.getExpiringWallet(isSet(filter.current) ? filter.current : undefined),
          BankTransferService.getBankTransfers(),
        ]);
        if (!hasCredits() && !hasExpiring()) return;
        const data = withoutNulls(credit.data?.data ?? {});
        const transfers = withoutNulls(bank.data?.data ?? {});
        // Spreading false adds nothing: an overtaken list is left out while the other still goes
        // in, as when a filter is chosen during the load.
        change({
          ...(hasCredits() && { data, balance: data.balance }),
          ...(hasExpiring() && { expiringData: expiring.data ?? {} }),
          transfers,
          bankTransferData: summaryOf(data, transfers),
          status: ScreenState.SUCCESS,
        });
        onLoaded?.();
      } catch {
        if (!isQuiet && (hasCredits() || hasExpiring())) change({ status: ScreenState.ERROR });
      }
    },
    [beginCredits, beginExpiring, change],
  );

  /** The whole history anew, or the page of it that a query names. */
  const getWalletData = useCallback(
    async (page = "") => {
      const isFirst = page === "";
      // The ref is set before the first await, so a second call in the same tick stops here.
      if (!isFirst && page === lastPage.current.credits) return;
      lastPage.current.credits = page;
      if (isFirst) isCreditsNewest.current = beginCredits();
      // Taken before the request: read after it, the ref could hold the token of a newer list, and
      // an old page would be appended to that.
      const isWanted = isCreditsNewest.current;
      change(
        isFirst ? { status: ScreenState.LOADING, isLoadingWalletPage: false } : { isLoadingWalletPage: true },
      );
      try {
        const { data: body } = await WalletService.getWallet(page);
        if (!isWanted()) return;
        const data = withoutNulls(body?.data ?? {});
        if (isFirst) {
          setWallet((last) => {
            // The bank isn't asked again here, so its last answer is laid over the new credits.
            // The withdrawable amount is the exception: the new credits' own one wins, even 0, and
            // the summary's serves where they have none.
            const summary = summaryOf(data, last.transfers);
            // What can be withdrawn has changed with the balance.
            const withdrawBalance = toAmount(data.withdrawable_balance) ?? summary.withdrawBalance;
            return {
              ...last,
              data,
              balance: data.balance,
              bankTransferData: { ...summary, withdrawBalance },
              status: ScreenState.SUCCESS,
            };
          });
        } else setWallet((last) => ({ ...last, data: append(last.data, data), isLoadingWalletPage: false }));
      } catch {
        if (isWanted()) change({ status: ScreenState.ERROR, isLoadingWalletPage: false });
      }
    },
    [beginCredits, change],
  );

  const getExpiringData = useCallback(
    async (wanted: CreditFilter) => {
      const isFirst = wanted.pageNo <= 1;
      if (!isFirst && wanted.pageNo === lastPage.current.expiring) return;
      lastPage.current.expiring = wanted.pageNo;
      if (isFirst) {
        // Only a first page changes the remembered filter, so a later `load` sends it with that
        // page number and doesn't start in the middle.
        isExpiringNewest.current = beginExpiring();
        filter.current = wanted;
      }
      const isWanted = isExpiringNewest.current;
      change(
        isFirst
          ? { status: ScreenState.LOADING, filter: wanted, isLoadingWalletPage: false }
          : { isLoadingWalletPage: true },
      );
      try {
        const { data } = await WalletService.getExpiringWallet(wanted);
        if (!isWanted()) return;
        // Unlike the credits, this answer keeps its nulls, since a null expireAt says something
        // else than a missing one.
        const page = data ?? {};
        if (isFirst) change({ expiringData: page, status: ScreenState.SUCCESS });
        else {
          setWallet((last) => ({
            ...last,
            expiringData: append(last.expiringData, page),
            isLoadingWalletPage: false,
          }));
        }
      } catch {
        if (isWanted()) change({ status: ScreenState.ERROR, isLoadingWalletPage: false });
      }
    },
    [beginExpiring, change],
  );

  // `void` keeps the promise from being returned, as React takes an effect's return value for its
  // cleanup.
  useEffect(() => void load(), [load]);
  return { ...wallet, load, getWalletData, getExpiringData };
}
