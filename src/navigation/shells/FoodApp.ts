import { Platform } from "react-native";
import { FoodThemeManager } from "../../../marketplaces/food/theme/FoodThemeManager";
import { I18n } from "../../i18n/I18n";
import { getDynamicTabInfo } from "../../marketplace/getDynamicTabInfo";
import type { AppStore } from "../../store/appStore";
import { ThemeManager } from "../../theme/ThemeManager";
import { createShell, type TabLook } from "./createShell";

function getLook(): TabLook {
  const { colors } = ThemeManager;
  const isIOS = Platform.OS === "ios";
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
  ...createShell(getLook, (store: AppStore, homeScreenProps?: object) => {
    const { icons } = ThemeManager;
    const { title = "", icon } = getDynamicTabInfo(store.getState().settings.dynamicTab);
    return [
      ["zarn.FoodHomeScreen", I18n.t("tab_home"), icons.homeTab(), icons.homeTabSelected(), homeScreenProps],
      ["zarn.FoodDynamicTabScreen", title, icons.foodDynamicTab(icon), icons.foodDynamicTabSelected(icon)],
      [
        "zarn.FoodFavoritesScreen",
        I18n.t("tab_favorites"),
        icons.favoritesTab(),
        icons.favoritesTabSelected(),
      ],
      ["zarn.FoodAccountScreen", I18n.t("tab_account"), icons.accountTab(), icons.accountTabSelected()],
    ];
  }),
  init: (): void => void FoodThemeManager.configure(),
};
