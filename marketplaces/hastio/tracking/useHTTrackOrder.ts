/*
 * Loads the tracking of an order on mount and again whenever the order number or navigator
 * changes, and hands out `refetchData` for further rounds. A failed round leaves the last details
 * in place.
 */
import { useCallback, useEffect, useState } from "react";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useNewest } from "../../../src/utils/useNewest";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import type { HTTrackOrderData } from "../orders/HTOrderData";
import { HTOrderService } from "../orders/HTOrderService";
import { tellUnasked } from "../tellFailure";

/** How far an order is on its way. Without a navigator nobody hears of failures. */
export function useHTTrackOrder(orderNr: string | undefined, navigator?: ScreenNavigator) {
  const [trackOrderDetails, setDetails] = useState<HTTrackOrderData>();
  const [isLoading, setLoading] = useState(true);
  const begin = useNewest();

  // `begin` and `navigator` must keep their identity between renders, or the effect below would
  // fetch again after each one.
  const refetchData = useCallback(async (): Promise<void> => {
    if (!orderNr) return;
    const isNewest = begin();
    try {
      const { data } = await HTOrderService.trackOrder(orderNr);
      // An answer overtaken by a newer request is dropped, and so is one without data.
      if (isNewest() && data.data) setDetails(withoutNulls(data.data));
    } catch (failure) {
      if (isNewest()) tellUnasked(navigator, failure);
    }
  }, [orderNr, navigator, begin]);

  // refetchData catches failed requests, so loading ends after a failure too, and at once without
  // an order number.
  useEffect(() => void refetchData().then(() => setLoading(false)), [refetchData]);

  return { trackOrderDetails, isLoading, refetchData };
}
