import type { CmsPage } from "../cms/CmsPage";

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

/** What the membership shows in the places of the app; each may be missing. */
export interface MembershipBanners {
  search?: { cms?: CmsPage } | null;
  account?: { cms?: CmsPage } | null;
  cart?: {
    topBannerImageUrl?: string;
    /** Height in per cent of the width. */
    topBannerImageRatio?: number;
    topBannerLink?: string;
    cheaperInvoiceMessage?: string;
    freeInvoiceMessage?: string;
  } | null;
  cartOverlay?: Readonly<Record<string, unknown>> | null;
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
