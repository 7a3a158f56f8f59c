import type { CmsPage } from "../cms/CmsPage";

/** A button that the server describes. What `cta` leads to is for the screen that shows it. */
export interface VIPTouchpointButton {
  cta?: string;
  text?: string;
  color?: string;
  borderColor?: string;
  textColor?: string;
}

/** A way to pay that a page proposes. */
export interface VIPPaymentDetails {
  idPaymentCard?: string | number;
  /** One of `PaymentMethods`. */
  paymentMethodCode?: string;
  ccType?: string;
  ccMasked?: string;
}

/** What a subscribe button of the page subscribes to. */
export interface VIPOffer {
  planCode?: string;
  isTrialValid?: boolean;
  defaultPaymentDetails?: VIPPaymentDetails;
}

/** What the server says about the membership in one place of the app. Ratios are heights in per cent of the width. */
export interface VIPTouchpointPage extends VIPOffer {
  title?: string;
  /** HTML. */
  pageTitle?: string;
  imgUrl?: string;
  imgTitle?: string;
  buttons?: readonly VIPTouchpointButton[];
  cms?: CmsPage & { canonical_url?: string };
  footerNote?: string;
}

export interface VIPPartnerPopUp extends VIPOffer {
  specialPlanBanner?: string;
  buttons?: readonly VIPTouchpointButton[];
}

export interface VIPLandingPage extends VIPTouchpointPage {
  partnerPopUp?: VIPPartnerPopUp;
  savings?: number;
  savingsTitle?: string;
  savingsBgImageUrl?: string;
  savingsButtonText?: string;
}

export interface VIPPaymentPage extends VIPTouchpointPage {
  button?: { subscribe?: VIPTouchpointButton; update?: VIPTouchpointButton };
  selectCardTopImageUrl?: string;
  selectCardTopImageRatio?: number;
  addCardTopImageUrl?: string;
  addCardTopImageRatio?: number;
}

export interface VIPPlan {
  planCode?: string;
  isSelected?: boolean;
  /** The customer has it already. */
  isSubscribed?: boolean;
  isTrialValid?: boolean;
  buttonText?: string;
  footerNote?: string;
  bannerConfig?: {
    imageUrl?: string;
    aspectRatio?: number;
    /** The part of the height that is seen while another plan is chosen, such as 0.4. */
    collapsedPct?: number;
  };
}

export interface VIPPlansPage extends VIPTouchpointPage {
  plans?: readonly VIPPlan[];
  note?: string;
}

export interface VIPManagePage extends VIPTouchpointPage {
  invoiceUrl?: string;
  invoiceToken?: string;
}

export interface VIPCancelPage {
  /** "survey" asks for the reason; everything else informs. */
  pageType?: string;
  /** HTML, but plain on a survey. */
  title?: string;
  imgUrl?: string;
  buttons?: readonly VIPTouchpointButton[];
  stickyButtons?: readonly VIPTouchpointButton[];
}

export interface VIPSavingsPage extends VIPTouchpointPage {
  titleFontSize?: number;
  /** The names of the twelve months. */
  months?: readonly string[];
  /** That of the best month, in points. */
  maxBarHeight?: number;
  breakdownTitle?: string;
  breakdownSubtitle?: string;
  /** By marketplace code. */
  mpInfo?: Readonly<Record<string, { icon?: string; experience?: string } | undefined>>;
  /** HTML, where "[placeholder]" is the amount. */
  savingsText?: string;
  noSavingsText?: string;
  savingsPushText?: string;
}

export interface VIPReferralStat {
  title?: string;
  /** Where its value stands in `dynamicData`; dots lead into inner records. */
  key?: string;
  iconUrl?: string;
  borderColor?: string;
  backgroundColor?: string;
}

export interface VIPReferralsPage extends VIPTouchpointPage {
  headerImageUrl?: string;
  headerImageRatio?: number;
  stats?: { rows?: readonly (readonly VIPReferralStat[])[] };
  dynamicData?: Readonly<Record<string, unknown>>;
  referralCode?: string;
  referralMessage?: string;
  referralCodeCopyText?: string;
  referralCodeCopiedText?: string;
}

export interface VIPReferralsOverlayPage {
  title?: string;
  subTitle?: string;
  benefitsMessage?: string;
  button?: VIPTouchpointButton;
}

export interface VIPOffersPage extends VIPTouchpointPage {
  bodyImageUrl?: string;
  /** That of a customer who has claimed it before. */
  exclusiveVoucherCode?: string;
  claimCodeButton?: VIPTouchpointButton;
  partnerButton?: VIPTouchpointButton & { link?: string };
  codeCopyText?: string;
  codeCopiedText?: string;
}

/** The pages by the keys that screens ask for. */
export interface TouchpointPages {
  landing: VIPLandingPage;
  payment: VIPPaymentPage;
  availablePlans: VIPPlansPage;
  manageMembership: VIPManagePage;
  cancelMembership: { pages?: readonly VIPCancelPage[] };
  savings: VIPSavingsPage;
  referrals: VIPReferralsPage;
  referralsOverlay: VIPReferralsOverlayPage;
  offers: VIPOffersPage;
}
