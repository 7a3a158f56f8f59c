import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Alert } from "react-native";
import { platform } from "../../../../platform";
import { GroceryAnalytics } from "../../../../src/analytics/GroceryAnalytics";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { OrderEnd } from "../../../../src/ordering/OrderKind";
import { followOrder, placeOrder, refusalOf } from "../../../../src/ordering/placeOrder";
import { tellOrderEnd } from "../../../../src/ordering/tellOrderEnd";
import { appStore } from "../../../../src/store/appStore";
import { useIsHere } from "../../../../src/utils/useIsHere";
import type { GroceryCartData } from "../../GroceryCartData";
import { GroceryUtils } from "../../GroceryUtils";
import type { GroceryOrderData, GroceryOrderPlaced } from "../GroceryCheckoutData";
import { GroceryCheckoutService } from "../GroceryCheckoutService";
import { groceryOrders } from "../groceryOrders";
import { useAgreedTime } from "./useAgreedTime";

type End = OrderEnd<GroceryOrderData> | undefined;

/** Sends the cart off as it was shown at the press. What the server asks first counts as a refusal. */
async function send({ orderTotal: total, checkoutMode, deliverySlot }: Partial<GroceryCartData> = {}) {
  const request = { total, checkoutMode };
  const answer = await GroceryCheckoutService.placeOrder(request).catch((error) => {
    GroceryAnalytics.trackOrderError("place_order", request, error);
    throw error;
  });
  if (GroceryUtils.isQuestion(answer.data)) throw refusalOf(answer.data);
  const { orderNr } = answer.data ?? {};
  if (orderNr) GroceryAnalytics.trackOrderPlaced(deliverySlot?.gsaCode, orderNr);
  return answer;
}

/**
 * "ready" to order; "busy" from the press until the server has told what came of it; "lost" while it is asked about an
 * order whose answer was lost; "open" where nobody knows yet: then there is no other order, only another question.
 */
type Stage = "ready" | "busy" | "lost" | "open";

/** The one order that comes out of a checkout. */
export function useGroceryOrder(navigator: ScreenNavigator, loadCart: () => void) {
  const [stage, setStage] = useState<Stage>("busy");
  const isAtWork = useRef(false);
  /** The open order is of another cart than the one that is shown. */
  const isEarlier = useRef(false);
  const isHere = useIsHere();
  const { agree, checkTime } = useAgreedTime();
  const visit = { isHere, onLost: () => setStage("lost") };

  const confirm = (orderData: GroceryOrderData) =>
    void navigator.push({
      screen: "zarn.GroceryOrderConfirmationScreen",
      passProps: { orderData },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });

  const refuse = (error: unknown) => {
    const { data } = (error as { response?: { data?: GroceryOrderPlaced } }).response ?? {};
    if (data && GroceryUtils.isQuestion(data)) {
      GroceryUtils.handleCartResolutionResponse({ navigator, resolutionRes: data });
      if (data.result) return;
    } else showGenericError(getDefaultApiError(error));
    loadCart();
  };

  /** The order has arrived, but not what it says. */
  const tellUnread = (number: string) =>
    Alert.alert(I18n.t("grocery_order_unread_title"), I18n.t("grocery_order_unread", { number }), [
      { text: I18n.t("alert_ok"), style: "cancel" },
      { text: I18n.t("grocery_order_look_again"), onPress: () => void lookAgain() },
    ]);

  const conclude = (result: End) => {
    if (!isHere()) {
      // They have been told; other screens still show what was in the cart.
      if (Marketplace.isGrocery()) loadCart();
      return;
    }
    isEarlier.current ||= result?.isEarlier === true;
    // Once the confirmation covers the checkout, nothing can be ordered here any more.
    const isOver = result?.end === "placed" || result?.end === "failed";
    if (isOver && !isEarlier.current) return confirm(result.order);
    setStage(result?.end === "open" ? "open" : "ready");
    if (result?.end === "declined") return refuse(result.error);
    if (result?.end === "open" && result.orderNumber && !isEarlier.current) tellUnread(result.orderNumber);
    else if (result) tellOrderEnd(groceryOrders, result, { askAgain: () => void lookAgain() });
    isEarlier.current &&= result?.end === "open";
    loadCart();
  };

  /** One press, one order, whatever else happens to the cart meanwhile. */
  const work = async (task: () => Promise<void>) => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setStage("busy");
    try {
      await task();
    } catch (error) {
      // Nobody knows how far it came.
      platform.crashReporter.captureException(error);
      setStage("open");
    } finally {
      isAtWork.current = false;
    }
  };
  const ask = () => followOrder(groceryOrders, { ...visit, isAskedOnce: true });
  const lookAgain = () => work(async () => conclude(await ask()));
  const onPlaceOrder = () =>
    work(async () => {
      const cart = appStore.getState()?.groceryCart.cartData;
      if (!(await checkTime())) return setStage("ready");
      conclude(
        await placeOrder(groceryOrders, {
          ...visit,
          send: () => send(cart),
          numberOf: (answer: GroceryOrderPlaced | null) => answer?.orderNr,
        }),
      );
    });

  /** An order that was left open is told about before there is another. */
  const open = useEffectEvent(() =>
    work(async () => {
      const earlier = await ask();
      if (!isHere()) return;
      isEarlier.current = earlier?.end === "open";
      setStage(isEarlier.current ? "open" : "ready");
      if (!earlier) return;
      tellOrderEnd(groceryOrders, earlier);
      loadCart();
    }),
  );
  useEffect(() => void open(), []);

  return { stage, onPlaceOrder: stage === "open" ? lookAgain : onPlaceOrder, onTimeChosen: agree };
}
