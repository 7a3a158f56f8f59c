import { I18n } from "../../i18n/I18n";
import { getDynamicTabInfo } from "../../marketplace/getDynamicTabInfo";
import type { AppStore } from "../../store/appStore";
import { ThemeManager } from "../../theme/ThemeManager";
import { createShell, type Tab } from "./createShell";
import { mainLook } from "./mainLook";

export const ZarnApp = createShell(mainLook, (store: AppStore, homeScreenProps?: object) => {
  const { icons } = ThemeManager;
  const { abTests, dynamicTab } = store.getState().settings;
  const { title = "", icon } = getDynamicTabInfo(dynamicTab);
  const isGameOn = abTests.zur_entrypoint_v2?.config?.enabled === 1;
  // A press on the game's entry selects nothing: the home screen opens the game instead.
  const thirdTab: Tab = isGameOn
    ? ["zarn.ZUREmptyScreen", I18n.t("zur_play"), icons.zurTab(), icons.zurTab(), {}, false]
    : ["zarn.DynamicTabScreen", title, icons.dynamicTab(icon), icons.dynamicTabSelected(icon)];
  return [
    ["zarn.HomeScreen", I18n.t("tab_home"), icons.homeTab(), icons.homeTabSelected(), homeScreenProps],
    ["zarn.CategoriesScreen", I18n.t("tab_categories"), icons.categoriesTab(), icons.categoriesTabSelected()],
    thirdTab,
    ["zarn.AccountScreen", I18n.t("tab_account_zarn"), icons.accountTab(), icons.accountTabSelected()],
    ["zarn.CartScreen", I18n.t("tab_cart_zarn"), icons.cartTab(), icons.cartTabSelected()],
  ];
});
