import { useRef, useState } from "react";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../src/api/isRefusal";
import { showGenericError } from "../../../src/api/showGenericError";
import { hasExpired } from "../basketFailures";
import type { FoodAnswer } from "../FoodApi";
import type { FoodCheckoutSessionData } from "../FoodCheckoutSessionData";
import { FoodCheckoutService } from "../FoodServices";
import { sessionCodeOf } from "../restaurant/sessionCode";

export interface BasketOwner {
  /** Empty while there is no basket. */
  sessionCode?: string;
  onUpdateSessionSuccess?: (session: FoodCheckoutSessionData) => void;
  onSessionExpire?: () => void;
}

type Change = (sessionCode: string) => Promise<{ data: FoodAnswer<FoodCheckoutSessionData> }>;

/** Changes the basket of the page that a screen was opened from, one change at a time, and hands each answer back. */
export function useBasketChange(owner: BasketOwner) {
  const sessionCode = useRef(owner.sessionCode ?? "");
  const isBusy = useRef(false);
  const [isChanging, setChanging] = useState(false);

  const take = (session: FoodCheckoutSessionData) => {
    sessionCode.current = sessionCodeOf(session);
    owner.onUpdateSessionSuccess?.(session);
    return session;
  };
  const explain = async (failure: unknown) => {
    showGenericError(getDefaultApiError(failure));
    if (hasExpired(failure)) {
      sessionCode.current = "";
      owner.onSessionExpire?.();
    } else if (sessionCode.current && !isRefusal(failure)) {
      // The change may have been made, and only its answer been lost.
      const answer = await FoodCheckoutService.getCheckoutSession(sessionCode.current).catch(() => undefined);
      if (answer?.data?.data) take(answer.data.data);
    }
  };

  /** Ends with the new basket, or with nothing where that failed, which the customer has been told. */
  const changeBasket = async (change: Change): Promise<FoodCheckoutSessionData | undefined> => {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setChanging(true);
    try {
      const { data } = await change(sessionCode.current);
      return take(data.data);
    } catch (failure) {
      await explain(failure);
      return undefined;
    } finally {
      isBusy.current = false;
      setChanging(false);
    }
  };
  return { isChanging, changeBasket };
}
