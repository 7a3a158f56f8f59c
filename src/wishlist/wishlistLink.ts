/*
 * Builds a list's public link from the configuration, the selected language and an A/B test.
 */
import config from "../api/altConfig";
import { I18n } from "../i18n/I18n";
import type { AbTest } from "../marketplace/WhoamiData";

/** The address by which others open a list. */
export function wishlistLink(sharableLink: string, abTests: Readonly<Record<string, AbTest>>): string {
  const { env, productionBaseUrl, stagingBaseUrl, shareUrl } = config;
  const webUrl = env === "production" ? productionBaseUrl : stagingBaseUrl;
  // Only a `disabled` test switches to the web shop's address, which needs the locale in its path;
  // a missing test keeps `shareUrl`.
  const base = abTests.app_share_link?.config?.disabled ? `${webUrl}/${I18n.selectedLocale()}` : shareUrl;
  return `${base}/wishlist/share/${encodeURIComponent(sharableLink)}?utm_source=C1000186L`;
}
