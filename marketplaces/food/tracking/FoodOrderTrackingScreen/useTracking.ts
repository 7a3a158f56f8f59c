import { useEffect, useEffectEvent, useRef, useState } from "react";
import { AppState } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { ScreenState } from "../../../../src/store/states";
import { isRecord } from "../../../../src/utils/isRecord";
import { useNewest } from "../../../../src/utils/useNewest";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import { FoodAnalytics } from "../../FoodAnalytics";
import { FoodOrderStatus } from "../../FoodConstants";
import { FoodOrderTrackingService } from "../../FoodOrderTrackingService";
import type { FoodOrderTrackingData } from "../FoodOrderTrackingData";

const UNTIL_NEXT = 4000;
const { failed, canceled, delivered } = FoodOrderStatus;
const ends: readonly string[] = [failed, canceled, delivered];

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

async function fetchTracking(orderNr: string): Promise<FoodOrderTrackingData> {
  const { data } = await FoodOrderTrackingService.getOrderTracking(orderNr);
  if (!isRecord(data?.data)) throw new Error("No record");
  return readTracking(data.data);
}

/** Follows an order to its end while the app is in front, also beneath other screens. */
export function useTracking({ orderNr, prefetchedData, onAnswer }: Following) {
  const begin = useNewest();
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isActive = useRef(true);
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
    if (ends.includes(data.status ?? "")) return;
    next.current = setTimeout(() => isActive.current && void requestTracking(), UNTIL_NEXT);
  };

  const stopPulling = () => clearTimeout(next.current);

  const requestTracking = async (): Promise<void> => {
    stopPulling();
    const isNewest = begin();
    const data = await fetchTracking(orderNr).catch(() => undefined);
    if (!isNewest()) return;
    if (!data) {
      isOpening.current = false;
      setLoad({ screenState: ScreenState.ERROR });
      return;
    }
    setLoad({ screenState: ScreenState.SUCCESS, data });
    handleTracking(data);
    trackOpening(data);
    onAnswer(data);
  };

  const open = useEffectEvent(() => {
    if (!prefetchedData) return void requestTracking();
    trackOpening(prefetchedData);
    handleTracking(prefetchedData);
  });
  const handleAppStateChange = useEffectEvent((state: string) => {
    isActive.current = state === "active";
    if (isActive.current) void requestTracking();
    else stopPulling();
  });
  useEffect(() => {
    open();
    const subscription = AppState.addEventListener("change", (state) => handleAppStateChange(state));
    return () => {
      subscription.remove();
      clearTimeout(next.current);
    };
  }, []);

  const getTracking = () => {
    setLoad({ screenState: ScreenState.LOADING });
    void requestTracking();
  };
  return { ...load, getTracking };
}
