import axios from "axios";

export interface AdRecord {
  impressionUrls?: readonly string[];
  impUrls?: readonly string[];
  viewUrls?: readonly string[];
  clickUrls?: readonly string[];
}

/** A product tile that a seller pays for. */
export interface SponsoredTile {
  view_urls?: readonly string[];
  click_urls?: readonly string[];
}

type Urls = readonly string[] | null | undefined;

function fire(urls: Urls, fill: (url: string) => string = (url) => url): void {
  for (const url of urls ?? []) if (url) axios.get(fill(url)).catch(() => undefined);
}

/** The ad server expects each placeholder to be filled where it first stands. */
const withViewTime = (url: string) => url.replace("[STARTTIME]", String(Date.now())).replace("[ENDTIME]", "");

/** Fires the addresses by which an ad server counts its ads. */
export const AnalyticsAds = {
  trackImp(ads: readonly (AdRecord | null | undefined)[] = []): void {
    for (const ad of ads) fire(ad?.impressionUrls);
    for (const ad of ads) fire(ad?.impUrls);
  },

  trackView(ads: readonly (AdRecord | null | undefined)[] = []): void {
    for (const ad of ads) fire(ad?.viewUrls, withViewTime);
  },

  trackClick(urls: Urls = []): void {
    fire(urls, (url) => url.replace("[EVENTTIME]", String(Date.now())));
  },

  trackProductBoxItemView(tile?: SponsoredTile): void {
    fire(tile?.view_urls, withViewTime);
  },

  trackProductBoxItemClick(tile?: SponsoredTile): void {
    fire(tile?.click_urls, withViewTime);
  },
};
