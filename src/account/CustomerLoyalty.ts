import type { CmsPage } from "../cms/CmsPage";
import type { VIPTouchpointPage } from "../membership/TouchpointPages";

/** The customer's membership, as its service answers. */
export interface CustomerMembership {
  isLoyalCustomer?: boolean;
  planCode?: string;
  onTrialPeriod?: boolean;
  /** The code that the membership's pages apply. */
  referralCode?: string;
  /** May ask the support to call. */
  isCallbackEnabled?: boolean;
}

/** A way to the membership's page. Without a title it isn't shown. */
export interface MembershipEntry {
  /** "[icon]" in a pill's title marks the place of the icon. */
  title?: string;
  icon?: string;
  color?: string;
  backgroundImage?: string;
  /** The address of a vector animation that plays after the title. */
  animation?: string;
}

/** What the membership shows in the places of the app; each may be missing. */
export interface MembershipBanners {
  search?: { cms?: CmsPage } | null;
  account?: {
    cms?: CmsPage;
    /** For the account's header: a round button, and a pill for who isn't signed in. */
    headerButton?: MembershipEntry | null;
    headerPill?: MembershipEntry | null;
  } | null;
  cart?: {
    topBannerImageUrl?: string;
    /** Height in per cent of the width. */
    topBannerImageRatio?: number;
    topBannerLink?: string;
    cheaperInvoiceMessage?: string;
    freeInvoiceMessage?: string;
  } | null;
  cartOverlay?: VIPTouchpointPage | null;
  checkout?: Readonly<Record<string, unknown>> | null;
  /** The brand's icons and texts. */
  misc?: {
    colorIcon?: string;
    zarnColorIcon?: string;
    bwIcon?: string;
    landingPageIcon?: string;
    cashbackIcon?: string;
    checkoutRadioIcon?: string;
    gradientBgImage?: string;
    toastIcon?: string;
    arrowAnimation?: string;
    homepageIcon?: string;
    /** Height in per cent of the width. */
    homepageIconRatio?: number;
    showHomepageIcon?: boolean;
    /** "[icon]" marks the place of the brand's icon. */
    pdpLinkText?: string;
    pdpLinkUrl?: string;
    isReferralEligible?: boolean;
    referralPrompt?: string;
  } | null;
}

export interface CustomerLoyalty extends CustomerMembership {
  banners?: MembershipBanners;
}
