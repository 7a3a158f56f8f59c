import { useEffect } from "react";
import { useAppDispatch, useAppSelector } from "../../src/store/AppHooks";
import { MoneyInfoActions } from "./MoneyInfoActions";
import { isMoneyInfoKnown } from "./moneyInfo";

/**
 * The customer's balances and limits, which are asked for where nobody has yet. Before `isKnown` they are all 0: no
 * amount may be weighed against them.
 */
export function useMoneyInfo() {
  const info = useAppSelector(({ moneyInfo }) => moneyInfo);
  const dispatch = useAppDispatch();
  const isMissing = !info.isLoading && !info.isSuccess && !info.isError;
  useEffect(() => {
    if (isMissing) dispatch(MoneyInfoActions.fetchInfo());
  }, [isMissing, dispatch]);
  return { ...info, isKnown: isMoneyInfoKnown(info), reload: () => dispatch(MoneyInfoActions.fetchInfo()) };
}
