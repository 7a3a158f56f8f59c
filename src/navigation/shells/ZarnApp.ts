/*
 * Builds the main shop's tabs and, while the store's settings switch the game's entry on, puts
 * that entry in the dynamic tab's place.
 */
import type { Layout } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import type { AppStore } from "../../store/appStore";
import { ThemeManager } from "../../theme/ThemeManager";
import { createShell } from "./createShell";
import { mainLook } from "./mainLook";

const shell = createShell("zarn", mainLook);

export const ZarnApp = {
  ...shell,
  getTabs(store: AppStore, homeScreenProps?: object): Layout[] {
    const tabs = shell.getTabs(store, homeScreenProps);
    if (store.getState().settings.abTests.zur_entrypoint_v2?.config?.enabled !== 1) return tabs;
    // A press on the game's entry selects nothing: the home screen opens the game instead.
    const icon = ThemeManager.icons.zurTab();
    // Made with `getTab` directly, since this tab is not in the shop's description. Replacing by
    // index leaves the other tabs in their positions.
    const game = shell.getTab("zarn.ZUREmptyScreen", I18n.t("zur_play"), icon, icon, {}, false);
    return tabs.map((tab, index) => (index === TabBarItemIndex.DYNAMIC ? game : tab));
  },
};
