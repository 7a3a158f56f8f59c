import { useEffect, useEffectEvent, useRef, useState } from "react";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useFollowing } from "../../../../src/ordering/useFollowing";
import { ScreenState } from "../../../../src/store/states";
import { hasMembers } from "../../../../src/utils/hasMembers";
import { isRecord } from "../../../../src/utils/isRecord";
import { refreshInterval } from "../../../../src/utils/refreshInterval";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import { InstantOrderTrackingService } from "../../orders/InstantOrderTrackingService";
import type { InstantOrderTrackingData, InstantTrackedAddress } from "../InstantOrderTrackingData";

const PACE = 4000;

interface Load {
  screenState: ScreenState;
  message?: string;
  data?: InstantOrderTrackingData;
}

/** The record may come as it is, or inside of another. */
async function fetchTracking(
  ...asked: Parameters<typeof InstantOrderTrackingService.trackOrder>
): Promise<InstantOrderTrackingData> {
  const { data } = await InstantOrderTrackingService.trackOrder(...asked);
  const record = isRecord(data) && isRecord(data.data) ? data.data : data;
  if (!isRecord(record) || !hasMembers(record)) throw new Error("No record");
  return withoutNulls(record);
}

/** Follows an order while it can be seen, at the pace that the server sets. */
export function useTracking(navigator: ScreenNavigator, orderNr: string) {
  const [{ screenState, message, data }, setLoad] = useState<Load>({ screenState: ScreenState.LOADING });
  /** Asked for until it has come, and the same from then on. */
  const address = useRef<InstantTrackedAddress>(undefined);

  const request = useFollowing(
    async ({ isNewest }) => {
      if (!navigator.screenIsCurrentlyVisible()) return false;
      try {
        const tracking = await fetchTracking({ orderNr, withCustomerAddress: !address.current });
        if (!isNewest()) return false;
        if (hasMembers(tracking.customerAddress)) address.current ??= tracking.customerAddress;
        setLoad({ screenState: ScreenState.SUCCESS, data: tracking });
        if (!tracking.shouldStillTrack || !navigator.screenIsCurrentlyVisible()) return false;
        return refreshInterval(tracking.pollFreqMs, PACE);
      } catch (failure) {
        if (isNewest()) setLoad({ screenState: ScreenState.ERROR, message: getDefaultApiError(failure) });
        return false;
      }
    },
    { goesOn: false },
  );
  const appear = useEffectEvent(() => void request());
  useEffect(() => {
    const subscription = navigator.onAppear(() => appear());
    return () => subscription.remove();
  }, [navigator]);

  /** Shows the loader where what is held is out of date. */
  const getTracking = (isForced = false) => {
    if (isForced || !data) setLoad({ screenState: ScreenState.LOADING });
    void request();
  };
  /** Takes what somebody else has just learned of the order. */
  const showTracking = (tracking: InstantOrderTrackingData) =>
    setLoad((last) => ({ ...last, data: { ...last.data, ...tracking } }));
  return { screenState, message, data, address: address.current, getTracking, showTracking };
}
