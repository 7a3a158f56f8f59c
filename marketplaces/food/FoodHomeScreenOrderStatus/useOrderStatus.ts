import { useEffect, useEffectEvent, useRef, useState } from "react";
import { AppState } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { getSelectedAddressCode } from "../../../src/marketplace/requestContext";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { isRecord } from "../../../src/utils/isRecord";
import { present } from "../../../src/utils/present";
import { useNewest } from "../../../src/utils/useNewest";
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

const UNTIL_NEXT = 4000;
const UNTIL_OVERLAYS = 200;

interface OrderStatus {
  activeOrders: readonly FoodActiveOrderData[];
  /** Nothing where there is no basket. */
  cart?: FoodCartSummaryData;
}

const isUnderWay = ({ status }: FoodActiveOrderData) =>
  Boolean(status) && status !== FoodOrderStatus.canceled && status !== FoodOrderStatus.delivered;

/** The customer's orders and basket, asked for again while a meal is awaited and somebody looks at the home. */
export function useOrderStatus(navigator: ScreenNavigator, isActiveScreen: boolean): OrderStatus {
  const begin = useNewest();
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isAppActive = useRef(true);
  /** The next answer may ask the customer about a meal. */
  const mayAsk = useRef(false);
  const isAsking = useRef(false);
  /** Codes of announcements. */
  const waiting = useRef(new Set<string>());
  const [status, setStatus] = useState<OrderStatus>({ activeOrders: [] });

  const dismissRating = async (orderNr: string) => {
    const answer = await FoodOrderService.dismissOrderRating(orderNr).catch(() => undefined);
    if (!isRecord(answer?.data?.data)) return;
    const { active } = withoutNulls(payloadOf(answer.data));
    setStatus(({ cart }) => ({ activeOrders: present(active), cart }));
  };

  const showExperienceRatingScreen = ([todoRating]: readonly FoodTodoRatingData[]) => {
    if (!todoRating || isAsking.current) return;
    isAsking.current = true;
    const onDismiss = () => {
      isAsking.current = false;
      void dismissRating(todoRating.orderNr);
    };
    void navigator.showOverlay({
      screen: "zarn.FoodExperienceRatingScreen",
      passProps: { todoRating, onDismiss },
    });
  };

  const getData = useEffectEvent(async (isReturn: boolean) => {
    if (!isAppActive.current || !isActiveScreen) return;
    clearTimeout(next.current);
    if (isReturn) mayAsk.current = true;
    const isNewest = begin();
    const hasAddress = Boolean(getSelectedAddressCode());
    const answer = await FoodOrderService.getHomeScreenOrderStatus().catch(() => undefined);
    if (!isNewest()) return;
    const isToAsk = mayAsk.current;
    mayAsk.current = false;
    if (!isRecord(answer?.data?.data)) return;

    const data = withoutNulls(payloadOf(answer.data));
    void showAnnouncement(navigator, present(data.announcements), waiting.current).then(() =>
      setTimeout(FoodHomeOverlaysQueue.start, UNTIL_OVERLAYS),
    );
    const activeOrders = present(data.active);
    const basket = hasAddress ? data.cart : data.guestCart;
    const cart = basket?.outletCode ? basket : undefined;
    setStatus({ activeOrders, cart });
    if (activeOrders.some(isUnderWay)) next.current = setTimeout(() => void getData(false), UNTIL_NEXT);
    if (cart) AnalyticsZAT.track("pink_cart_shown");
    if (isToAsk && navigator.screenIsCurrentlyVisible()) showExperienceRatingScreen(present(data.todoRating));
  });

  useEffect(() => {
    void getData(true);
    const subscription = AppState.addEventListener("change", (state) => {
      isAppActive.current = state === "active";
      if (isAppActive.current) void getData(true);
      else clearTimeout(next.current);
    });
    return () => {
      subscription.remove();
      clearTimeout(next.current);
    };
  }, []);
  const wasActive = useRef(isActiveScreen);
  useEffect(() => {
    if (isActiveScreen && !wasActive.current) void getData(false);
    wasActive.current = isActiveScreen;
  }, [isActiveScreen]);

  return status;
}
