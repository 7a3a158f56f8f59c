/*
 * Merges a help button into the right side of the top bar as soon as order data is there. The
 * effect that sets the button depends on whether there is an order, not on its contents, while a
 * press goes through an effect event and so reads the order and priority of the latest render.
 */
import { useEffect, useEffectEvent } from "react";
import { platform } from "../../../../platform";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { useCustomerPriority } from "../../useCustomerPriority";
import type { FoodOrderDetailsData } from "../FoodOrderDetailsData";

/** Puts the way to the help pages into the top bar once there is an order to help with. It stays there. */
export function useHelpButton(
  navigator: ScreenNavigator,
  orderNumber: string,
  order: FoodOrderDetailsData | undefined,
): void {
  const isAlpha = useCustomerPriority(orderNumber);
  const openHelp = useEffectEvent(() => {
    void navigator.push({
      screen: "zarn.FoodOrderHelp",
      passProps: { orderNumber, isVip: order?.isVipCustomer, isAlpha },
    });
    // `ont` is false only where the estimate says isDelayed; an order without an estimate sends
    // true.
    AnalyticsZAT.track("need_help_clicked", {
      oid: orderNumber,
      stat: order?.orderStatusCode,
      ont: order?.estimate?.isDelayed !== true,
      screen: "OrderDetails",
    });
  });

  // A refetched order is a new object each time. Reduced to a boolean, it doesn't make the effect
  // set the button again.
  const hasOrder = Boolean(order);
  useEffect(() => {
    if (!hasOrder) return;
    const name = "zarn.HeaderButton";
    const passProps = {
      text: I18n.t("food_need_help"),
      textStyle: { color: ThemeManager.colors.accentColor() },
      onPress: () => openHelp(),
    };
    platform.navigation.mergeOptions(navigator.componentId, {
      topBar: { rightButtons: [{ id: name, component: { name, passProps } }] },
    });
  }, [hasOrder, navigator]);
}
