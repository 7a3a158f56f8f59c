/*
 * Keeps the page's load state in step with repeated requests for one order. useFollowing runs the
 * request, and the boolean returned from it tells whether another should follow. Answers go
 * through fetchTracking into the state, then to analytics and at last to onAnswer; prefetched data
 * fills the state at once and skips onAnswer.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { useFollowing } from "../../../../src/ordering/useFollowing";
import { ScreenState } from "../../../../src/store/states";
import { hasMembers } from "../../../../src/utils/hasMembers";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import { FoodAnalytics } from "../../FoodAnalytics";
import { FoodOrderStatus } from "../../FoodConstants";
import { FoodOrderTrackingService } from "../../FoodOrderTrackingService";
import type { FoodOrderTrackingData } from "../FoodOrderTrackingData";

const { failed, canceled, delivered } = FoodOrderStatus;
const ends: readonly string[] = [failed, canceled, delivered];
/**
 * A missing or unknown status counts as under way, so the requests go on.
 */
const goesOn = ({ status = "" }: FoodOrderTrackingData) => !ends.includes(status);

interface Load {
  screenState: ScreenState;
  data?: FoodOrderTrackingData;
}

interface Following {
  orderNr: string;
  /** What the opener has read already. */
  prefetchedData?: FoodOrderTrackingData;
  onAnswer: (data: FoodOrderTrackingData) => void;
}

/** Every answer should name the restaurant, and the whole page speaks of it. */
function readTracking(answer: FoodOrderTrackingData): FoodOrderTrackingData {
  const tracking = withoutNulls(answer);
  return { ...tracking, restaurant: tracking.restaurant ?? {} };
}

/** Nothing where the server has nothing to tell yet, as right after an order was placed. */
async function fetchTracking(orderNr: string): Promise<FoodOrderTrackingData | undefined> {
  const { data } = await FoodOrderTrackingService.getOrderTracking(orderNr);
  // The type of null is "object", so null passes as nothing to tell yet, while a missing record
  // throws and becomes an error.
  if (typeof data?.data !== "object") throw new Error("No record");
  return hasMembers(data.data) ? readTracking(data.data) : undefined;
}

/** Follows an order to its end while the app is in front, also beneath other screens. */
export function useTracking({ orderNr, onAnswer, ...opener }: Following) {
  const prefetchedData = hasMembers(opener.prefetchedData) ? opener.prefetchedData : undefined;
  /** Only what the page opens with counts as its view. */
  const isOpening = useRef(true);
  const [load, setLoad] = useState<Load>(
    prefetchedData
      ? { screenState: ScreenState.SUCCESS, data: readTracking(prefetchedData) }
      : { screenState: ScreenState.LOADING },
  );

  const trackOpening = ({ deliveryType }: FoodOrderTrackingData) => {
    if (!isOpening.current) return;
    isOpening.current = false;
    const del_type = FoodAnalytics.mapDeliveryType(deliveryType);
    AnalyticsZAT.track("pc_screen", { oid: orderNr, del_type });
  };
  const handleTracking = (data: FoodOrderTrackingData) => {
    if (data.status === failed) AnalyticsZAT.track("pg_failure_page_impression", { oid: orderNr });
    trackOpening(data);
  };
  // Without prefetched data goesOn is undefined and the first request leaves at once; true delays
  // it by one interval, and false means none is made for an order already at its end.
  const requestTracking = useFollowing(
    async ({ isNewest }) => {
      const data = await fetchTracking(orderNr).catch(() => "failed" as const);
      // A newer request is on its way and will plan its own successor, so this answer is neither
      // shown nor followed up.
      if (!isNewest()) return false;
      if (data === "failed") {
        // A page that opened with a failure is not counted as viewed when a later request
        // succeeds.
        isOpening.current = false;
        setLoad({ screenState: ScreenState.ERROR });
        return false;
      }
      if (!data) {
        // An empty answer keeps the data already shown; only a page without data, such as after an
        // error, goes to loading.
        setLoad((last) => (last.data ? last : { screenState: ScreenState.LOADING }));
        return true;
      }
      setLoad({ screenState: ScreenState.SUCCESS, data });
      handleTracking(data);
      onAnswer(data);
      return goesOn(data);
    },
    { goesOn: prefetchedData && goesOn(prefetchedData) },
  );
  const open = useEffectEvent(() => prefetchedData && handleTracking(prefetchedData));
  useEffect(() => void open(), []);

  const getTracking = () => {
    setLoad({ screenState: ScreenState.LOADING });
    void requestTracking();
  };
  return { ...load, getTracking };
}
