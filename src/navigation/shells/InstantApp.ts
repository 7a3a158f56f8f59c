import { InstantThemeManager } from "../../../marketplaces/instant/theme/InstantThemeManager";
import { I18n } from "../../i18n/I18n";
import { getDynamicTabInfo } from "../../marketplace/getDynamicTabInfo";
import type { AppStore } from "../../store/appStore";
import { ThemeManager } from "../../theme/ThemeManager";
import { createShell, type Tab } from "./createShell";
import { mainLook } from "./mainLook";

const getLook = () => ({ ...mainLook(), badgeColor: ThemeManager.colors.instantBadgeColor() });

export const InstantApp = {
  ...createShell(getLook, (store: AppStore, homeScreenProps?: object) => {
    const { icons } = ThemeManager;
    const { dynamicTab, secondaryDynamicTab } = store.getState().settings;
    const dynamic = (screen: string, isSecondary: boolean): Tab => {
      const info = getDynamicTabInfo(isSecondary ? secondaryDynamicTab : dynamicTab, isSecondary);
      const { title = "", icon } = info;
      const passProps = isSecondary ? { isSecondary } : {};
      return [screen, title, icons.instantDynamicTab(icon), icons.instantDynamicTabSelected(icon), passProps];
    };
    return [
      [
        "zarn.InstantHomeScreen",
        I18n.t("tab_home"),
        icons.homeTab(),
        icons.homeTabSelected(),
        homeScreenProps,
      ],
      dynamic("zarn.InstantSecondaryDynamicTabScreen", true),
      dynamic("zarn.InstantDynamicTabScreen", false),
      ["zarn.InstantAccountScreen", I18n.t("tab_account"), icons.accountTab(), icons.accountTabSelected()],
      ["zarn.InstantCartScreen", I18n.t("tab_cart"), icons.cartTab(), icons.cartTabSelected()],
    ];
  }),
  init: (): void => void InstantThemeManager.configure(),
};
