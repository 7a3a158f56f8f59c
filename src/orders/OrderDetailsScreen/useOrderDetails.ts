/*
 * Keeps one order together with the state of its loading, and offers the ways to change it. Each
 * request calls begin first and writes its result only while it is still the newest, so a slow
 * answer can't replace a later one. Orders that come from elsewhere, and the answers to a changed
 * preference, go through showOrder. The first load runs on mount and is the one that reports the
 * page view.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { untilAnswered } from "../../api/untilAnswered";
import { ScreenState } from "../../store/states";
import { OrderStatusValues } from "../../store/statuses";
import { hasMembers } from "../../utils/hasMembers";
import { isRecord } from "../../utils/isRecord";
import { useNewest } from "../../utils/useNewest";
import { withoutNulls } from "../../utils/withoutNulls";
import type { OrderDetailsData } from "../OrderData";
import { OrderService } from "../OrderService";

/**
 * One object for all three, so that the order, its state and the message change in the same
 * render.
 */
interface Shown {
  /**
   * Missing during a load and after one that failed, but kept while a preference is being changed.
   */
  order?: OrderDetailsData;
  screenState: ScreenState;
  /**
   * Filled for the ERROR state; a load or a new order empties it.
   */
  message: string;
}

/**
 * Throws on an answer that is no object or has nothing in it; loadOrder catches that and shows the
 * error state. An empty orderNr counts as left out: with orderNr "" and the number "N1" asked for,
 * the result has "N1".
 */
function read(data: OrderDetailsData, orderNumber: string): OrderDetailsData {
  if (!isRecord(data) || !hasMembers(data)) throw new Error("The answer is no order");
  const order: OrderDetailsData = withoutNulls(data);
  // It may leave out the number that it was asked for.
  return { ...order, orderNr: order.orderNr || orderNumber };
}

/**
 * Any other status counts as still under way, a missing one too. With no pending items, shipments
 * that are DELIVERED and CANCELLED make isOpen false; one more without a status makes it true.
 */
const finalStatuses: readonly (string | undefined)[] = [
  OrderStatusValues.DELIVERED,
  OrderStatusValues.CANCELLED,
];

/** Something of it is still to come. */
const isOpen = ({ itemsPending = [], shipments = [] }: OrderDetailsData) =>
  itemsPending.length > 0 || shipments.some(({ status }) => !finalStatuses.includes(status));

/** An order as the server has it. A change that fails leaves it as it was. */
export function useOrderDetails(orderNumber: string, source?: string) {
  const begin = useNewest();
  const [shown, setShown] = useState<Shown>({ screenState: ScreenState.LOADING, message: "" });

  const show = (order: OrderDetailsData) =>
    setShown({ order, screenState: ScreenState.SUCCESS, message: "" });
  /** Takes the place of whatever is still awaited. */
  const showOrder = (order?: OrderDetailsData) => {
    // An answer without a number can't stand for the order, so the order is fetched instead.
    if (!isRecord(order) || !order.orderNr) return void loadOrder();
    // The returned check isn't needed, as the order is shown at once. The call alone makes
    // requests under way outdated.
    begin();
    show(withoutNulls(order));
  };
  const loadOrder = async (isFirst = false) => {
    const isNewest = begin();
    // Replaces the whole object, so the earlier order goes and the loader takes its place.
    setShown({ screenState: ScreenState.LOADING, message: "" });
    try {
      // Stands inside the try so that an unusable answer ends in the error state just as a failed
      // request does.
      const order = read((await OrderService.getOrderDetails(orderNumber)).data, orderNumber);
      if (!isNewest()) return;
      show(order);
      // Later loads are not page views and stop here.
      if (!isFirst) return;
      AnalyticsZAT.trackPage("order_details", {
        oid: order.orderNr,
        is_pv: order.shippingAddress?.isPhoneVerified,
        is_ia: isOpen(order),
        src: source,
      });
    } catch (failure) {
      // A failure that has been overtaken is dropped, or it would cover the newer order with an
      // error.
      if (isNewest()) setShown({ screenState: ScreenState.ERROR, message: getDefaultApiError(failure) });
    }
  };
  const updateShippingPreferences = async (code: string, isSelected: boolean) => {
    const isNewest = begin();
    // Unlike a load this keeps the order, so the content needn't disappear while the server
    // answers.
    setShown((last) => ({ ...last, screenState: ScreenState.RELOADING }));
    try {
      const { data } = await untilAnswered(() =>
        OrderService.updateShippingPreference(orderNumber, code, isSelected),
      );
      // The check has to come before showOrder, which calls begin itself and would overtake a
      // newer request.
      if (isNewest()) showOrder(data);
    } catch (failure) {
      // The newer request sets the state itself, so nothing needs to be put back.
      if (!isNewest()) return;
      // Ends RELOADING with the order unchanged; the failure is told separately.
      setShown((last) => ({ ...last, screenState: ScreenState.SUCCESS }));
      showGenericError(getDefaultApiError(failure));
    }
  };

  // An effect event sees the current loadOrder without being a dependency, so the effect can keep
  // its empty list and run on mount.
  const loadFirst = useEffectEvent(() => void loadOrder(true));
  useEffect(() => loadFirst(), []);
  // The wrapper drops whatever it is called with. Handed straight to a button, loadOrder could
  // take the press event for isFirst and report the page view again.
  return { ...shown, loadOrder: () => loadOrder(), showOrder, updateShippingPreferences };
}
