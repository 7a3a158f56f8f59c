import { useEffect } from "react";
import { View } from "react-native";
import { platform } from "../../platform";
import { Marketplace } from "../marketplace/Marketplace";
import { useAppSelector } from "../store/AppHooks";
import { ThemeManager } from "../theme/ThemeManager";

/** Draws nothing: keeps the badge of the cart tab at the number of items in the cart. */
export function BottomTabsCartIndicator() {
  const { basket } = Marketplace.shop;
  const count = useAppSelector((state) => basket?.count(state) ?? 0);
  useEffect(() => {
    if (!basket) return;
    const { instantBadgeColor, accentColor } = ThemeManager.colors;
    platform.navigation.mergeOptions(`zarn.${basket.tab}`, {
      bottomTab: {
        badge: count > 0 ? String(count) : "",
        badgeColor: Marketplace.isInstant() ? instantBadgeColor() : accentColor(),
      },
    });
  }, [count, basket]);
  return <View />;
}
