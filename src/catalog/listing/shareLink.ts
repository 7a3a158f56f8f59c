import config from "../../api/altConfig";
import { I18n } from "../../i18n/I18n";

const CAMPAIGN = "utm_source=L2329098Y&utm_medium=referral";

/** The listing on the web, for whoever the customer sends it to. */
export function shareLink(canonicalUrl = "/"): string {
  const shop = config.env === "production" ? config.productionBaseUrl : config.stagingBaseUrl;
  const mark = canonicalUrl.includes("?") ? "&" : "?";
  return `${shop}/${I18n.selectedLocale()}${canonicalUrl}${mark}${CAMPAIGN}`;
}
