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

type List<Item> = readonly (Item | null | undefined)[] | null;

function fire(urls: List<string> | undefined, fill: (url: string) => string = (url) => url): void {
  for (const url of urls ?? []) if (url) axios.get(fill(url)).catch(() => undefined);
}

/** The ad server expects each placeholder to be filled where it first stands. */
const withViewTime = (url: string) => url.replace("[STARTTIME]", String(Date.now())).replace("[ENDTIME]", "");

/** Fires the addresses by which an ad server counts its ads. */
export const AnalyticsAds = {
  trackImp(ads: List<AdRecord> = []): void {
    for (const ad of ads ?? []) fire(ad?.impressionUrls);
    for (const ad of ads ?? []) fire(ad?.impUrls);
  },

  trackView(ads: List<AdRecord> = []): void {
    for (const ad of ads ?? []) fire(ad?.viewUrls, withViewTime);
  },

  trackClick(urls: List<string> = []): void {
    fire(urls, (url) => url.replace("[EVENTTIME]", String(Date.now())));
  },

  trackProductBoxItemView(tile?: SponsoredTile | null): void {
    fire(tile?.view_urls, withViewTime);
  },

  trackProductBoxItemClick(tile?: SponsoredTile | null): void {
    fire(tile?.click_urls, withViewTime);
  },
};
