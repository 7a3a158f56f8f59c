import { I18n } from "../i18n/I18n";
import { Marketplace } from "./Marketplace";
import type { DynamicTabData } from "./WhoamiData";

/** The tab whose title, icon and page the server chooses. */
export type DynamicTabInfo = DynamicTabData;

const tab = (title: string, link_url: string, icon: string): DynamicTabInfo => ({
  title: I18n.t(title),
  link_url,
  icon,
});

export function getDynamicTabInfo(
  info: DynamicTabInfo | null | undefined,
  isSecondary = false,
): DynamicTabInfo {
  if (info && Object.keys(info).length > 0) return info;
  if (Marketplace.isDaily() || Marketplace.isGrocery()) return tab("tab_deals", "/daily-offer-zone", "deals");
  if (Marketplace.isInstant()) {
    return isSecondary
      ? tab("instant_tab_category", "/page/category", "category")
      : tab("instant_tab_trending", "/page/trending", "trending");
  }
  if (Marketplace.isFood()) return tab("food_tab_offers", "/", "offers");
  return tab("tab_deals", "/daily-deals", "discount-badge");
}
