/*
 * Polls the order service for the position of one shipment and hands the last known one to the
 * component. Each answer sets the timer for the next request, so a slow server is never asked
 * twice at once by the same run of the effect.
 */
import { useState } from "react";
import { useVisibleEffect } from "../navigation/useVisibleEffect";
import { refreshInterval } from "../utils/refreshInterval";
import { withoutNulls } from "../utils/withoutNulls";
import type { LiveLocationData } from "./LiveLocationData";
import { OrderService } from "./OrderService";

/** Where an express parcel is, asked for again and again while somebody looks. A failure keeps the last place. */
export function useLiveLocation(shipmentNumber = "", seconds = 0): LiveLocationData | undefined {
  const [location, setLocation] = useState<LiveLocationData>();
  const pace = refreshInterval(1000 * seconds, 0);
  const isAsked = Boolean(shipmentNumber) && pace > 0;
  useVisibleEffect(() => {
    if (!isAsked) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const ask = async () => {
      const answer = await OrderService.getZ45LiveLocation(shipmentNumber).catch(() => undefined);
      // The cleanup may have run during the request; without this check a late answer would start
      // a timer that nobody clears.
      if (isOver) return;
      if (answer?.data) setLocation(withoutNulls(answer.data));
      timer = setTimeout(ask, pace);
    };
    void ask();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isAsked, shipmentNumber, pace]);
  return isAsked ? location : undefined;
}
