import { ApiClient } from "../../../src/api/ApiClient";
import type { CmsSection } from "../../../src/cms/CmsPage";

export interface InstantMenuItem {
  icon: string;
  title: string;
  url?: string;
}

/** An entry of the account that also has a banner. */
export interface InstantPromotedEntry {
  menuItem: InstantMenuItem;
  bannerImage: string;
  bannerCode: string;
  url: string;
}

export interface InstantConfigData {
  /** What the account tab has beside the app's own entries. */
  account?: {
    referrals?: InstantPromotedEntry;
    vip?: InstantPromotedEntry;
    additionalMenuItems?: readonly InstantMenuItem[];
    cms?: readonly CmsSection[];
  };
}

export const InstantConfigService = {
  getInstantConfig: () => ApiClient.post<InstantConfigData>("/_svc/instant/config", {}),
};
