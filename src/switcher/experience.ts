import { Platform } from "react-native";
import { Analytics } from "../analytics/Analytics";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { LinkManager } from "../device/LinkManager";
import { ExperienceUtil, type SwitcherEntry } from "../marketplace/ExperienceUtil";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceContext } from "../marketplace/MarketplaceContext";

/** A marketplace with a tab set of its own counts as active on its own screens, the others by selection. */
export function isActiveExperience({ key }: SwitcherEntry, context: MarketplaceContext): boolean {
  return Marketplace.isFastSwitchMarketplace(key)
    ? key === context.currentMarketplace
    : ExperienceUtil.isSelectedExperience(key);
}

/** Goes to another marketplace, or opens the other app that an entry stands for. */
export async function openExperience(entry: SwitcherEntry): Promise<void> {
  const { key, name = "", code } = entry;
  Analytics.trackTouch({ eventAction: "touch_switcher", eventLabel: key });
  AnalyticsZAT.track("touch_switcher", { code });
  try {
    if (!entry.isExternal) {
      await Marketplace.switchToMarketplace(key, undefined, { type: "switcher" });
      return;
    }
    const { androidAppUrl = "", playStoreUrl = "", iosAppUrl = "", appStoreUrl = "" } = entry;
    await LinkManager.openApp(
      Platform.OS === "android"
        ? { appName: name, appUrl: androidAppUrl, storeUrl: playStoreUrl }
        : { appName: name, appUrl: iosAppUrl, storeUrl: appStoreUrl },
    );
  } catch {
    // An app that is not there, or a marketplace without screens: everything stays as it is.
  }
}
