import { useEffect, useEffectEvent, useRef, useState } from "react";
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

/** The record may come as it is, or inside of another. */
function readTracking(answer: unknown): InstantOrderTrackingData | undefined {
  const record = isRecord(answer) && isRecord(answer.data) ? answer.data : answer;
  return isRecord(record) && Object.keys(record).length > 0 ? withoutNulls(record) : undefined;
}

/** Follows an order while it can be seen, at the pace that the server sets. */
export function useTracking(navigator: ScreenNavigator, orderNr: string) {
  const [{ screenState, data }, setLoad] = useState<{
    screenState: ScreenState;
    data?: InstantOrderTrackingData;
  }>({ screenState: ScreenState.LOADING });
  /** Asked for until it has come, and the same from then on. */
  const address = useRef<InstantTrackedAddress>(undefined);

  const request = useFollowing(
    async ({ isNewest }) => {
      if (!navigator.screenIsCurrentlyVisible()) return false;
      const asked = { orderNr, withCustomerAddress: !address.current };
      const answer = await InstantOrderTrackingService.trackOrder(asked).catch(() => undefined);
      if (!isNewest()) return false;
      const tracking = readTracking(answer?.data);
      if (!tracking) {
        setLoad({ screenState: ScreenState.ERROR });
        return false;
      }
      if (hasMembers(tracking.customerAddress)) address.current ??= tracking.customerAddress;
      setLoad({ screenState: ScreenState.SUCCESS, data: tracking });
      if (!tracking.shouldStillTrack || !navigator.screenIsCurrentlyVisible()) return false;
      return refreshInterval(tracking.pollFreqMs, PACE);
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
  return { screenState, data, address: address.current, getTracking, showTracking };
}
