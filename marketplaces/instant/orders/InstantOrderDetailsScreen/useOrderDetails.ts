/*
 * Loads an order, keeps it with its screen state and decides whether to ask again. useFollowing
 * runs the load and takes its result as the next interval, or false to stop. Since loads can
 * overlap, isNewest guards each change of state.
 */
import { useRef, useState } from "react";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { useFollowing } from "../../../../src/ordering/useFollowing";
import { ScreenState } from "../../../../src/store/states";
import { isRecord } from "../../../../src/utils/isRecord";
import { refreshInterval } from "../../../../src/utils/refreshInterval";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import type { InstantOrderDetailsData } from "../InstantOrderDetailsData";
import { InstantOrderService } from "../InstantOrderService";

const PACE = 4000;

interface Load {
  screenState: ScreenState;
  message: string;
  order?: InstantOrderDetailsData;
}

async function fetchOrder(orderNr: string): Promise<InstantOrderDetailsData> {
  const { data } = await InstantOrderService.getOrderDetails({ orderNr });
  // An empty answer passes as an order without fields, but a text or another non-record throws and
  // ends in the error state.
  if (data && !isRecord(data)) throw new Error("No record");
  return withoutNulls(data || {});
}

/**
 * An order, asked for again at the server's pace while the app is in front. `onOpened` gets what the page opens with,
 * also where that took another try.
 */
export function useOrderDetails(orderNr: string, onOpened: (order: InstantOrderDetailsData) => void) {
  const [load, setLoad] = useState<Load>({ screenState: ScreenState.LOADING, message: "" });
  const isOpening = useRef(true);
  const refresh = useFollowing(async ({ isNewest }) => {
    try {
      const order = await fetchOrder(orderNr);
      if (!isNewest()) return false;
      setLoad({ screenState: ScreenState.SUCCESS, message: "", order });
      // Cleared after the first success, so a failed first try leaves the call to onOpened for the
      // next one.
      if (isOpening.current) onOpened(order);
      isOpening.current = false;
      return order.shouldStillPoll ? refreshInterval(order.pollFreqMs, PACE) : false;
    } catch (failure) {
      // Leaves out order, so a failed poll also replaces the page with the error, and polling
      // stops until a new load.
      if (isNewest()) setLoad({ screenState: ScreenState.ERROR, message: getDefaultApiError(failure) });
      return false;
    }
  });
  const reload = () => {
    setLoad({ screenState: ScreenState.LOADING, message: "" });
    isOpening.current = true;
    void refresh();
  };
  /** Takes what somebody else has just learned of the order. */
  const showOrder = (order: InstantOrderDetailsData) =>
    setLoad((last) => ({ ...last, order: { ...last.order, ...order } }));
  return { ...load, refresh: () => void refresh(), reload, showOrder };
}
