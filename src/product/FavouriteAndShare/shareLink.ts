import config from "../../api/altConfig";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";

const CAMPAIGN = "utm_source=C1000094L&utm_medium=referral";

/** Opens for whoever gets it, so it always leads to the real shop. */
export function shareLink(canonicalUrl: string): string {
  const shop = Marketplace.isZarn() ? config.productionBaseUrl : config.productionDailyBaseUrl;
  const mark = canonicalUrl.includes("?") ? "&" : "?";
  return `${shop}/${I18n.selectedLocale()}${canonicalUrl}${mark}${CAMPAIGN}`;
}
