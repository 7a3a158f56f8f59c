import { I18nManager } from "react-native";
import type { BottomTabOptions, BottomTabsOptions, Layout } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { getDynamicTabInfo } from "../../marketplace/getDynamicTabInfo";
import { Marketplace } from "../../marketplace/Marketplace";
import type { MarketplaceKey } from "../../marketplace/MarketplaceContext";
import type { ShopTab } from "../../marketplace/Shop";
import type { AppStore } from "../../store/appStore";
import { ThemeManager } from "../../theme/ThemeManager";
import { tabIcons } from "./tabIcons";

/** The colours of a marketplace's tabs, and what else its bar has of its own. */
export interface TabLook
  extends Required<Pick<BottomTabOptions, "textColor" | "selectedTextColor" | "badgeColor">> {
  fontWeight?: string;
  bottomTabs?: BottomTabsOptions;
}

export type Tab = readonly [
  screen: string,
  title: string,
  icon: unknown,
  selectedIcon: unknown,
  passProps?: object,
  selectTabOnPress?: boolean,
];

/** One marketplace's bottom tabs: those of its description, in its colours. */
export function createShell(
  key: MarketplaceKey,
  getLook: () => TabLook,
  getIcons: () => object = () => ThemeManager.icons,
) {
  const getTab = (
    ...[screen, text, icon, selectedIcon, passProps = {}, selectTabOnPress = true]: Tab
  ): Layout => {
    const { bottomTabs, ...look } = getLook();
    return {
      stack: {
        // The id is the name, so that a tab can be found by it, for instance to give it a badge.
        children: [{ component: { name: screen, id: screen, passProps } }],
        options: {
          bottomTab: {
            text,
            icon,
            selectedIcon,
            fontFamily: I18nManager.isRTL ? "Cairo" : "Proxima Nova",
            fontSize: 12,
            selectedFontSize: 12,
            ...look,
            selectTabOnPress,
          },
          ...(bottomTabs && { bottomTabs }),
        },
      },
    };
  };

  const fill = (tab: ShopTab, passProps: object | undefined, store?: AppStore) => {
    const draw = (text: string, props?: object, name?: string) => {
      const { icon, selectedIcon } = tabIcons(getIcons(), tab, name);
      return getTab(`zarn.${tab.screen}`, text, icon, selectedIcon, props);
    };
    if (!tab.dynamic) return draw(I18n.t(tab.title ?? ""), passProps);
    const isSecondary = tab.dynamic === "secondary";
    const { dynamicTab, secondaryDynamicTab } = store?.getState().settings ?? {};
    const { title = "", icon } = getDynamicTabInfo(
      isSecondary ? secondaryDynamicTab : dynamicTab,
      isSecondary,
    );
    // A screen that heads a tab of the main shop, too, belongs there unless it is told otherwise.
    const isShared =
      key !== "zarn" && Marketplace.shopOf("zarn").tabs.some(({ screen }) => screen === tab.screen);
    const place = isShared && { marketplaceParentContext: Marketplace.getContextObjForMarketplace(key) };
    return draw(title, { ...(isSecondary && { isSecondary }), ...place }, icon);
  };

  return {
    getTab,
    /** The home takes what it was opened with. */
    getTabs: (store?: AppStore, homeScreenProps?: object): Layout[] =>
      Marketplace.shopOf(key).tabs.map((tab, index) =>
        fill(tab, index === 0 ? homeScreenProps : undefined, store),
      ),
  };
}
