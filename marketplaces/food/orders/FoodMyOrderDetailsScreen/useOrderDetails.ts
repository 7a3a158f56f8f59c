/*
 * Fetches one order and keeps it in a single state object together with the screen state and a
 * message. The request runs through useFollowing, whose callback answers whether the order is
 * still worth asking about: true until the status is final, false after a failure. Reloading and
 * rating change the same state without losing the loaded order.
 */
import { useState } from "react";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { useFollowing } from "../../../../src/ordering/useFollowing";
import { ScreenState } from "../../../../src/store/states";
import { isRecord } from "../../../../src/utils/isRecord";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import type { FoodOrderRatingData } from "../../FoodOrderRatingData";
import { FoodOrderService } from "../../FoodOrderService";
import type { FoodOrderDetailsData } from "../FoodOrderDetailsData";
import { isFinal } from "../orderStatuses";

interface Load {
  screenState: ScreenState;
  message: string;
  /** It stays when a later question fails: help still needs it. */
  order?: FoodOrderDetailsData;
}

async function fetchOrder(orderNumber: string): Promise<FoodOrderDetailsData> {
  const { data } = await FoodOrderService.getOrderDetails(orderNumber);
  // An answer without a record is thrown, so it ends as an error state and not as an empty order.
  if (!isRecord(data?.data)) throw new Error("No record");
  // The number asked for is set last and wins over one in the record.
  return { ...withoutNulls(data.data), orderNr: orderNumber };
}

/** An order, asked for again while the app is in front and something may still happen to it. */
export function useOrderDetails(orderNumber: string) {
  const [load, setLoad] = useState<Load>({ screenState: ScreenState.LOADING, message: "" });
  // The updater carries the last order over, so LOADING and ERROR replace only the state and the
  // message.
  const show = (screenState: ScreenState, message = "") =>
    setLoad(({ order }) => ({ screenState, message, order }));
  const request = useFollowing(async ({ isNewest }) => {
    try {
      const order = await fetchOrder(orderNumber);
      // An older request that answers late must not overwrite what a newer one has shown.
      if (isNewest()) setLoad({ screenState: ScreenState.SUCCESS, message: "", order });
      return !isFinal(order.orderStatusCode);
    } catch (failure) {
      if (isNewest()) show(ScreenState.ERROR, getDefaultApiError(failure));
      return false;
    }
  });

  const reload = () => {
    show(ScreenState.LOADING);
    void request();
  };
  // Before an order is loaded there is nothing to attach a rating to, and the order stays
  // undefined.
  const setRating = (rating: FoodOrderRatingData) =>
    setLoad((last) => ({ ...last, order: last.order && { ...last.order, rating } }));
  return { ...load, reload, setRating };
}
