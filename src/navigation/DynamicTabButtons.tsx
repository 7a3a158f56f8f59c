/*
 * Keeps the title and icon of the tabs marked as dynamic in step with the settings in the store.
 * Each such tab gets a component that reads its choice, derives title and icon from it and merges
 * them into the options of the tab's screen.
 */
import { useEffect } from "react";
import { platform } from "../../platform";
import { getDynamicTabInfo } from "../marketplace/getDynamicTabInfo";
import { Marketplace } from "../marketplace/Marketplace";
import type { ShopTab } from "../marketplace/Shop";
import { useAppSelector } from "../store/AppHooks";
import { ThemeManager } from "../theme/ThemeManager";
import { tabIcons } from "./shells/tabIcons";

function DynamicTabButton({ tab }: { tab: ShopTab }) {
  const isSecondary = tab.dynamic === "secondary";
  const chosen = useAppSelector(({ settings }) =>
    isSecondary ? settings.secondaryDynamicTab : settings.dynamicTab,
  );
  const { title, icon } = getDynamicTabInfo(chosen, isSecondary);
  // Runs after the first render and then when the tab, title or icon changes, so other renders
  // cause no native call.
  useEffect(() => {
    const bottomTab = { text: title, ...tabIcons(ThemeManager.icons, tab, icon) };
    platform.navigation.mergeOptions(`zarn.${tab.screen}`, { bottomTab });
  }, [tab, title, icon]);
  return null;
}

/** Draws nothing: names the tabs that the server chooses as it does now, also those that were never opened. */
export const DynamicTabButtons = () =>
  Marketplace.shop.tabs
    .filter(({ dynamic }) => dynamic)
    .map((tab) => <DynamicTabButton key={tab.screen} tab={tab} />);
