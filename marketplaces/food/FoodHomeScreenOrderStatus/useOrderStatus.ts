/*
 * Asks for the order status through `useFollowing`, keeps orders and basket as state, and turns
 * the rest of the answer into overlays: announcements go to the queue, a meal to be rated opens a
 * rating screen. Dismissing that screen posts the dismissal and takes the new orders from its
 * answer. Refs carry flags and announcement codes from one request to the next without a render.
 * The boolean that `getData` resolves to says whether an order is still under way.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { getSelectedAddressCode } from "../../../src/marketplace/requestContext";
import { onceInFront } from "../../../src/navigation/onceInFront";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useFollowing } from "../../../src/ordering/useFollowing";
import { isRecord } from "../../../src/utils/isRecord";
import { present } from "../../../src/utils/present";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { payloadOf } from "../FoodApi";
import { FoodOrderStatus } from "../FoodConstants";
import { FoodHomeOverlaysQueue } from "../FoodHomeOverlaysQueue";
import { FoodOrderService } from "../FoodOrderService";
import type {
  FoodActiveOrderData,
  FoodCartSummaryData,
  FoodTodoRatingData,
} from "../tracking/FoodHomeOrderStatusData";
import { showAnnouncement } from "./showAnnouncement";

/**
 * In milliseconds, between the handling of the announcements and the start of the queue.
 */
const UNTIL_OVERLAYS = 200;

interface OrderStatus {
  activeOrders: readonly FoodActiveOrderData[];
  /** Nothing where there is no basket. */
  cart?: FoodCartSummaryData;
}

/**
 * An order without a status does not count; a status other than canceled or delivered does.
 */
const isUnderWay = ({ status }: FoodActiveOrderData) =>
  Boolean(status) && status !== FoodOrderStatus.canceled && status !== FoodOrderStatus.delivered;

/** The customer's orders and basket, asked for again while a meal is awaited and somebody looks at the home. */
export function useOrderStatus(navigator: ScreenNavigator, isActiveScreen: boolean): OrderStatus {
  /** The next answer may ask the customer about a meal. */
  const mayAsk = useRef(false);
  // Held while the rating screen is open or opening, so that a later answer does not put a second
  // one on top.
  const isAsking = useRef(false);
  /** Codes of announcements. */
  const waiting = useRef(new Set<string>());
  const [status, setStatus] = useState<OrderStatus>({ activeOrders: [] });

  const dismissRating = async (orderNr: string) => {
    const answer = await FoodOrderService.dismissOrderRating(orderNr).catch(() => undefined);
    // After a failed request or an unusable answer the orders stay as they were.
    if (!isRecord(answer?.data?.data)) return;
    const { active } = withoutNulls(payloadOf(answer.data));
    // The type of this answer has no basket, so the current one is carried over. The updater reads
    // it now, not as it was when the request began.
    setStatus(({ cart }) => ({ activeOrders: present(active), cart }));
  };

  const showExperienceRatingScreen = ([todoRating]: readonly FoodTodoRatingData[]) => {
    if (!todoRating || isAsking.current) return;
    isAsking.current = true;
    const onDismiss = () => {
      isAsking.current = false;
      void dismissRating(todoRating.orderNr);
    };
    navigator
      .showOverlay({ screen: "zarn.FoodExperienceRatingScreen", passProps: { todoRating, onDismiss } })
      .catch(() => {
        // A screen that failed to open may never call `onDismiss`; without this release no meal
        // could be asked about again.
        isAsking.current = false;
      });
  };

  const getData = useFollowing(async ({ isNewest, isReturn }) => {
    if (!isActiveScreen) return false;
    if (isReturn) mayAsk.current = true;
    // Read before the request, so that the choice between `cart` and `guestCart` fits the address
    // at the time of asking.
    const hasAddress = Boolean(getSelectedAddressCode());
    const answer = await FoodOrderService.getHomeScreenOrderStatus().catch(() => undefined);
    // An overtaken answer changes nothing and leaves `mayAsk` set for the newer one.
    if (!isNewest()) return false;
    const isToAsk = mayAsk.current;
    mayAsk.current = false;
    if (!isRecord(answer?.data?.data)) return false;

    const data = withoutNulls(payloadOf(answer.data));
    // Not awaited, so reading the stored codes does not hold up the orders. The queue is started
    // even if no announcement was added.
    void showAnnouncement(navigator, present(data.announcements), waiting.current).then(() =>
      setTimeout(FoodHomeOverlaysQueue.start, UNTIL_OVERLAYS),
    );
    const activeOrders = present(data.active);
    const basket = hasAddress ? data.cart : data.guestCart;
    const cart = basket?.outletCode ? basket : undefined;
    setStatus({ activeOrders, cart });
    if (cart) AnalyticsZAT.track("pink_cart_shown");
    if (isToAsk && navigator.screenIsCurrentlyVisible()) {
      onceInFront(navigator, () => showExperienceRatingScreen(present(data.todoRating)));
    }
    return activeOrders.some(isUnderWay);
  });

  const open = useEffectEvent(() => void getData());
  // Begins with the first value, so mounting does not call `open`; a change from false to true
  // does.
  const wasActive = useRef(isActiveScreen);
  useEffect(() => {
    if (isActiveScreen && !wasActive.current) open();
    wasActive.current = isActiveScreen;
  }, [isActiveScreen]);

  return status;
}
