import { useEffect, useEffectEvent, useRef, useState } from "react";
import { AppState } from "react-native";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { ScreenState } from "../../../../src/store/states";
import { isRecord } from "../../../../src/utils/isRecord";
import { useNewest } from "../../../../src/utils/useNewest";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import type { FoodOrderRatingData } from "../../FoodOrderRatingData";
import { FoodOrderService } from "../../FoodOrderService";
import type { FoodOrderDetailsData } from "../FoodOrderDetailsData";
import { isFinal } from "../orderStatuses";

const UNTIL_NEXT = 4000;

interface Load {
  screenState: ScreenState;
  message: string;
  order?: FoodOrderDetailsData;
}

async function fetchOrder(orderNumber: string): Promise<FoodOrderDetailsData> {
  const { data } = await FoodOrderService.getOrderDetails(orderNumber);
  if (!isRecord(data?.data)) throw new Error("No record");
  return withoutNulls(data.data);
}

/** An order, asked for again while the app is in front and something may still happen to it. */
export function useOrderDetails(orderNumber: string) {
  const begin = useNewest();
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isActive = useRef(true);
  const [load, setLoad] = useState<Load>({ screenState: ScreenState.LOADING, message: "" });

  const request = async (): Promise<void> => {
    clearTimeout(next.current);
    const isNewest = begin();
    try {
      const order = await fetchOrder(orderNumber);
      if (!isNewest()) return;
      setLoad({ screenState: ScreenState.SUCCESS, message: "", order });
      if (isFinal(order.orderStatusCode) || !isActive.current) return;
      next.current = setTimeout(() => void request(), UNTIL_NEXT);
    } catch (failure) {
      if (isNewest()) setLoad({ screenState: ScreenState.ERROR, message: getDefaultApiError(failure) });
    }
  };

  const open = useEffectEvent(() => void request());
  useEffect(() => {
    open();
    const subscription = AppState.addEventListener("change", (state) => {
      isActive.current = state === "active";
      if (isActive.current) open();
      else clearTimeout(next.current);
    });
    return () => {
      subscription.remove();
      clearTimeout(next.current);
    };
  }, []);

  const reload = () => {
    setLoad({ screenState: ScreenState.LOADING, message: "" });
    void request();
  };
  const setRating = (rating: FoodOrderRatingData) =>
    setLoad((last) => ({ ...last, order: last.order && { ...last.order, rating } }));
  return { ...load, reload, setRating };
}
