import { I18n } from "../../i18n/I18n";
import { getDynamicTabInfo } from "../../marketplace/getDynamicTabInfo";
import type { AppStore } from "../../store/appStore";
import { ThemeManager } from "../../theme/ThemeManager";
import { createShell } from "./createShell";
import { mainLook } from "./mainLook";

export const GroceryApp = createShell(mainLook, (store: AppStore, homeScreenProps?: object) => {
  const { icons } = ThemeManager;
  const { title = "", icon } = getDynamicTabInfo(store.getState().settings.dynamicTab);
  return [
    ["zarn.GroceryHomeScreen", I18n.t("tab_home"), icons.homeTab(), icons.homeTabSelected(), homeScreenProps],
    [
      "zarn.DailyCategoriesScreen",
      I18n.t("tab_categories"),
      icons.categoriesTab(),
      icons.categoriesTabSelected(),
    ],
    ["zarn.DynamicTabScreen", title, icons.dailyDynamicTab(icon), icons.dailyDynamicTabSelected(icon)],
    ["zarn.GroceryAccountScreen", I18n.t("tab_account"), icons.accountTab(), icons.accountTabSelected()],
    ["zarn.GroceryCartScreen", I18n.t("tab_cart"), icons.cartTab(), icons.cartTabSelected()],
  ];
});
