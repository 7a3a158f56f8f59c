/*
 * Builds the tabs of the "food" marketplace with a look of its own, and adds `init`, which
 * configures its theme.
 */
import { Platform } from "react-native";
import FoodThemeManager from "../../../marketplaces/food/theme/FoodTheme";
import { ThemeManager } from "../../theme/ThemeManager";
import { createShell, type TabLook } from "./createShell";

function getLook(): TabLook {
  const { colors } = ThemeManager;
  const isIOS = Platform.OS === "ios";
  // `createShell` takes `bottomTabs` out as options of the whole bar; the rest lands on the single
  // tab.
  return {
    textColor: colors.foodMediumGray(),
    selectedTextColor: colors.foodChineseBlack(),
    badgeColor: colors.accentColor(),
    fontWeight: isIOS ? "bold" : "800",
    bottomTabs: {
      borderColor: colors.foodLightGray(),
      borderWidth: 0.3,
      ...(isIOS && { shadow: { opacity: 1, color: "rgba(0, 0, 0, 0.06)", radius: 12 } }),
    },
  };
}

export const FoodApp = {
  ...createShell("food", getLook),
  init: (): void => void FoodThemeManager.configure(),
};
