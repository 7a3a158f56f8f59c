/*
 * Keeps the current month's spending in component state and hands out a function that fetches it
 * on demand. Nothing is fetched by the hook itself, so the caller decides when to ask.
 */
import { useCallback, useState } from "react";
import { OrderService } from "../../../../src/orders/OrderService";
import { appStore } from "../../../../src/store/appStore";
import { CustomerState } from "../../../../src/store/states";
import type { MonthSpending } from "../DailySpendings";

export interface MonthlySpending {
  currentMonthSpending: MonthSpending | undefined;
  isLoadingMonthlySpending: boolean;
  getMonthlySpendingsData: () => Promise<void>;
}

/** Only who is known has spent something. */
const shouldShowMonthlySpendingTracker = () =>
  appStore.getState()?.customer.status === CustomerState.SIGNED_IN;

/** What this month's groceries have come to. Without an answer the last one stays. */
export function useMonthlySpending(): MonthlySpending {
  const [currentMonthSpending, setCurrentMonthSpending] = useState<MonthSpending>();
  const [isLoadingMonthlySpending, setLoadingMonthlySpending] = useState(false);
  // Has no dependencies, so it stays the same function between renders and can stand in an
  // effect's list without setting it off again. The sign-in status is read from the store at each
  // call.
  const getMonthlySpendingsData = useCallback(async () => {
    if (!shouldShowMonthlySpendingTracker()) {
      setCurrentMonthSpending(undefined);
      return;
    }
    setLoadingMonthlySpending(true);
    try {
      const { data } = await OrderService.getDailyMonthlySpendings();
      // An answer without a current month clears the value, whereas a failed request leaves it
      // alone.
      setCurrentMonthSpending(data?.currentMonth ?? undefined);
    } catch {
      // The cart does without.
    }
    // Stands after the catch, so that loading ends on failure too.
    setLoadingMonthlySpending(false);
  }, []);
  return { currentMonthSpending, isLoadingMonthlySpending, getMonthlySpendingsData };
}
