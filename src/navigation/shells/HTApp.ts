import { HTThemeManager } from "../../../marketplaces/hastio/theme/HTThemeManager";
import { Icons } from "../../../marketplaces/hastio/theme/Icons";
import { I18n } from "../../i18n/I18n";
import { ThemeManager } from "../../theme/ThemeManager";
import { createShell, type TabLook } from "./createShell";

function getLook(): TabLook {
  return {
    textColor: HTThemeManager.colors.fontChild(),
    selectedTextColor: HTThemeManager.colors.primary(),
    badgeColor: ThemeManager.colors.accentColor(),
  };
}

export const HTApp = {
  ...createShell(getLook, () => [
    ["zarn.HTLandingScreen", I18n.t("ht_bottom_bar_home"), Icons.home(), Icons.activeHome()],
    ["zarn.HTOrdersScreen", I18n.t("ht_bottom_bar_orders"), Icons.order(), Icons.activeOrder()],
    ["zarn.HTSearchScreen", I18n.t("ht_bottom_bar_search"), Icons.navSearch(), Icons.activeSearch()],
    ["zarn.HTAccountScreen", I18n.t("ht_bottom_bar_account"), Icons.account(), Icons.activeAccount()],
  ]),
  init: (): void => void HTThemeManager.configure(),
};
