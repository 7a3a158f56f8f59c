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

/** What is new, and worth an introduction. Whoever has seen its key isn't told again. */
export interface InstantOnboarding {
  onboardingKey?: string;
  popUp?: {
    title?: string;
    imageUrl?: string;
    /** With mark-up. */
    desc?: string;
    ctaText?: string;
    ctaUrl?: string;
    closeText?: string;
  };
}

export interface InstantConfigData {
  onboarding?: InstantOnboarding;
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
