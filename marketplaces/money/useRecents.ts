import { useCallback, useEffect, useState } from "react";
import { getDefaultApiError } from "../../src/api/getDefaultApiError";
import { useAppSelector } from "../../src/store/AppHooks";
import { present } from "../../src/utils/present";
import { useNewest } from "../../src/utils/useNewest";
import { withoutNulls } from "../../src/utils/withoutNulls";
import type { MoneyRecentRecipient } from "./MoneyData";
import { MoneyService } from "./MoneyServices";
import { isMoneyInfoKnown } from "./moneyInfo";
import { wire } from "./wire";

/** Nobody else can be sent anything. */
export const isReachable = ({ customerCode, phoneNumber, email }: MoneyRecentRecipient): boolean =>
  Boolean(customerCode || phoneNumber || email);

interface Recents {
  /** None before the first answer. */
  list?: readonly MoneyRecentRecipient[];
  isLoading: boolean;
  /** Stays until another try has succeeded. */
  failure?: string;
}

/**
 * To whom the customer sent credits lately, asked for anew with each news of the balances. Where the customer can
 * change, a `key` begins afresh.
 */
export function useRecents() {
  const limits = useAppSelector(({ moneyInfo }) => moneyInfo.limits);
  // Without the settings nobody knows how many there are to be, and some are better than none.
  const isReady = useAppSelector(
    ({ moneyInfo }) => moneyInfo.isError || moneyInfo.isSuccess || isMoneyInfoKnown(moneyInfo),
  );
  const [recents, setRecents] = useState<Recents>({ isLoading: false });
  const begin = useNewest();
  const load = useCallback(async () => {
    const isNewest = begin();
    setRecents((last) => ({ ...last, isLoading: true }));
    try {
      const { data } = await MoneyService.getRecents(limits.recentsCount || wire.recentsCount);
      const list = withoutNulls(present(data)).filter(isReachable);
      if (isNewest()) setRecents({ list, isLoading: false });
    } catch (error) {
      const failure = getDefaultApiError(error);
      if (isNewest()) setRecents((last) => ({ ...last, isLoading: false, failure }));
    }
  }, [begin, limits]);
  useEffect(() => {
    if (isReady) void load();
  }, [isReady, load]);
  return { ...recents, load };
}
