import { useEffect } from "react";
import { View } from "react-native";
import { platform } from "../../platform";
import { Marketplace } from "../marketplace/Marketplace";
import { useAppSelector } from "../store/AppHooks";
import type { AppState } from "../store/AppState";
import { ThemeManager } from "../theme/ThemeManager";

function getCount({ groceryCart, instantCart, cart }: AppState): number {
  if (Marketplace.isGrocery()) return groceryCart.cartData.count;
  return Marketplace.isInstant() ? instantCart.cartData.count : (cart.count ?? 0);
}

function getCartTab(): string {
  if (Marketplace.isDaily()) return "zarn.DailyCartScreen";
  if (Marketplace.isInstant()) return "zarn.InstantCartScreen";
  return Marketplace.isGrocery() ? "zarn.GroceryCartScreen" : "zarn.CartScreen";
}

/** Draws nothing: keeps the badge of the cart tab at the number of items in the cart. */
export function BottomTabsCartIndicator() {
  const count = useAppSelector(getCount);
  useEffect(() => {
    const { instantBadgeColor, accentColor } = ThemeManager.colors;
    platform.navigation.mergeOptions(getCartTab(), {
      bottomTab: {
        badge: count > 0 ? String(count) : "",
        badgeColor: Marketplace.isInstant() ? instantBadgeColor() : accentColor(),
      },
    });
  }, [count]);
  return <View />;
}
