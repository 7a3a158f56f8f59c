/*
 * Reads one order for a screen and offers the changes a customer can make to it. The order is read
 * when the screen appears and again after an attempt to cancel it, unless that was refused. Work
 * that the customer should see goes through `during`, which keeps the busy state and tells of
 * failures. The screen gets the order, the busy state and the functions in one object.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { isRefusal } from "../../../src/api/isRefusal";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useNewest } from "../../../src/utils/useNewest";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import type { HTBasketData } from "../basket/HTBasketData";
import { reOrder } from "../basket/reOrder";
import { tellFailure, tellUnasked } from "../tellFailure";
import type { HTOrderData } from "./HTOrderData";
import { type HTAdjustmentAnswers, type HTOrderPayment, HTOrderService } from "./HTOrderService";

/** An order, read whenever its screen appears, and what the customer can do about it. */
export function useHTOrderDetails(orderNr: string | undefined, navigator?: ScreenNavigator) {
  const [orderDetails, setOrderDetails] = useState<HTOrderData>();
  const [isLoading, setLoading] = useState(false);
  // Mirrors `isLoading` for the appear handler, which would otherwise see the value from the
  // render in which it subscribed.
  const isBusy = useRef(false);
  const begin = useNewest();

  const refetchData = useCallback(async (): Promise<void> => {
    if (!orderNr) return;
    // Taken before the request. If another read begins meanwhile, this one neither sets the order
    // nor tells of its failure, so a slow old answer can't replace a newer one.
    const isNewest = begin();
    try {
      const { data } = await HTOrderService.orderDetails({ orderNr });
      // An answer without data leaves the earlier order in place. The number asked for wins over
      // the one in the answer.
      if (isNewest() && data.data) setOrderDetails({ ...withoutNulls(data.data), orderNr });
    } catch (failure) {
      if (isNewest()) tellUnasked(navigator, failure);
    }
  }, [orderNr, navigator, begin]);

  /** Shows that something is under way. It ends with nothing where that fails. */
  const during = useCallback(
    async <Result>(work: () => Promise<Result>, stays = false): Promise<Result | undefined> => {
      const show = (isLoading: boolean) => {
        isBusy.current = isLoading;
        setLoading(isLoading);
      };
      show(true);
      try {
        const result = await work();
        // With `stays` a success leaves the busy state on. A failure ends it in either case, so
        // that the customer can try again.
        if (!stays) show(false);
        return result;
      } catch (failure) {
        tellFailure(navigator, failure);
        show(false);
        return undefined;
      }
    },
    [navigator],
  );

  useEffect(() => {
    const subscription = navigator?.onAppear(() => {
      // Skipped while other work is under way, as the end of this read would switch off the busy
      // state too early.
      if (orderNr && !isBusy.current) void during(refetchData);
    });
    return () => subscription?.remove();
  }, [navigator, orderNr, during, refetchData]);

  const changes = useMemo(
    () => ({
      cancelOrder: () =>
        during(async () => {
          try {
            const answer = await HTOrderService.deleteOrder({ orderNr: orderNr ?? "" });
            // Not awaited: the busy state ends with the cancellation, and the new status follows
            // when it arrives.
            void refetchData();
            return answer;
          } catch (failure) {
            // It may be cancelled all the same.
            if (!isRefusal(failure)) void refetchData();
            // Passed on so that `during` can tell the customer.
            throw failure;
          }
        }),
      adjustmentResponse: async (answers: HTAdjustmentAnswers): Promise<boolean> => {
        const answer = await during(() => HTOrderService.adjustmentResponse(answers));
        // `during` gives `undefined` after a failure, so a failed answer isn't tracked.
        if (!answer) return false;
        AnalyticsZAT.track("replacementOrder_click", {
          orderNr: answers.orderNr,
          adjustments: answers.adjustmentResponses.length,
        });
        return true;
      },
      /** After a success the screen leaves, and shows that it is busy until then. */
      changeOrderPayment: (payment: HTOrderPayment) =>
        during(() => HTOrderService.changeOrderPayment(payment), true),
      // This `orderNr` hides the hook's own, so the caller says which order to repeat.
      reOrder: (orderNr: string): Promise<HTBasketData | undefined> => during(() => reOrder(orderNr)),
    }),
    [during, refetchData, orderNr],
  );
  return { orderDetails, isLoading, refetchData, ...changes };
}
