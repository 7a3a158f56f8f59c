import type { CmsModuleItem } from "../../../src/cms/CmsPage";
import type { PaymentMethod } from "../../../src/payment/PaymentMethods";
import type { InstantSnackBarConfig } from "../../../src/snackbar/snackBar";

export interface InstantCartLine {
  sku: string;
  qty: number;
  /** Tells apart the lines of a product that was ordered with different choices. */
  itemCode?: string;
  price?: number;
  /** In place of the price, with mark-up. */
  priceText?: string;
  imageKey?: string;
  isFreebie?: boolean;
  title?: string;
  customizationSubtitle?: string;
  /** Of the product, over all its lines. */
  qtyMax?: number;
  /** Sold with a choice, also where nothing had to be chosen. */
  isCustomizable?: boolean;
  /** The codes of what was chosen. */
  selectedModifiers?: readonly string[];
}

export interface InstantCartMessage {
  /** See `InstantCartMessagesTypes`. */
  type?: string;
  text?: string;
  /** Of a toast. */
  bgColor?: string;
  icon?: string;
  /** Of a popup. */
  title?: string;
  actions?: readonly { text: string; action?: string }[];
}

export interface InstantDeliveryPreference {
  code: string;
  name?: string;
  icon?: string;
  value?: boolean;
  disabled?: boolean;
}

export interface InstantTipOption {
  /** See `InstantTipOptionTypes`. */
  type: string;
  text?: string;
  amount?: number;
}

export interface InstantPaymentOption {
  code: PaymentMethod;
  /** With mark-up. */
  desc?: string;
  iconCode?: string;
  isActive?: boolean;
  note?: string;
}

export interface InstantPaymentMethodDetails {
  activePaymentMethodCodes?: readonly PaymentMethod[];
  paymentMethodConfigs?: readonly {
    desc?: string;
    iconUrl?: string;
    paymentOptions?: readonly InstantPaymentOption[];
  }[];
  supportedCardSchemes?: readonly { code: string }[];
}

/** Lines that explain something, each with a picture. */
export interface InstantDescription {
  title?: string;
  infoLines?: readonly { title?: string; description?: string; imageUrl?: string }[];
  /** With mark-up. */
  note?: string;
}

export interface InstantTooltip {
  title?: string;
  titleColor?: string;
  subtitle?: string;
  points?: readonly string[];
  icon?: string;
  ctaText?: string;
  ctaUrl?: string;
  skipText?: string;
}

export interface InstantGiftItem {
  sku: string;
  title?: string;
  sizeInfo?: string;
  qty?: number;
  imageKey?: string;
  isSelected?: boolean;
}

export interface InstantInterception {
  icon?: string;
  title?: string;
  /** With mark-up. */
  text?: string;
  ctaTitle?: string;
  ctaSubtitle?: string;
  skipText?: string;
  ctaUrl?: string;
  interventionCode?: string;
}

export interface InstantSummaryRow {
  title?: string;
  /** With mark-up. */
  value?: string;
  isTotal?: boolean;
  /** Before the title. */
  icon?: string;
  /** Beneath the row. */
  message?: string;
  cta?: InstantSummaryCTA;
}

/** Leads from the summary to what stands behind it. */
export interface InstantSummaryCTA {
  /** With mark-up. */
  text?: string;
  /** One of `InstantCartCTACodes`. */
  code?: string;
  /** Tells of the press. */
  event?: string;
}

export interface InstantSummaryBanner {
  text?: string;
  icon?: string;
  bgColor?: string;
  textColor?: string;
  /** A link to follow: then the banner is a nudge. */
  url?: string;
}

/** The whole cart, which answers every change of it. A section that is absent or empty isn't shown. */
export interface InstantCartData {
  items: readonly InstantCartLine[];
  bundles?: readonly { bundleCode: string; qty: number }[];
  count: number;
  whCode?: string;
  messages?: readonly InstantCartMessage[];
  toastMsg?: InstantSnackBarConfig;
  modules?: readonly CmsModuleItem[];
  orderSubtotal?: number;
  orderTotal?: number;
  /** With mark-up. */
  estimatedDeliveryText?: string;
  /** Title and subtitle have mark-up; `selectedCoupon` is the code that applies. */
  couponComponent?: {
    title?: string;
    subtitle?: string;
    icon?: string;
    subtitleColor?: string;
    selectedCoupon?: string;
  };
  orderSummary?: readonly InstantSummaryRow[];
  summaryBanners?: readonly InstantSummaryBanner[];
  /** `label` is the text of the link that leads to the rest. */
  feeDescription?: {
    label?: string;
    title?: string;
    fees?: InstantDescription["infoLines"];
    note?: string;
  };
  /** How far the cart is from free delivery. */
  feeTracker?: { showOnCart?: boolean; text?: string; icon?: string; progress?: number };
  /** Above the items. `cta` is one of `InstantCartCTACodes`. */
  itemsHeader?: { text?: string; textColor?: string; bgColor?: string; icon?: string; cta?: string };
  bundleModal?: {
    title?: string;
    bundles?: readonly {
      sku: string;
      title?: string;
      price?: string;
      items?: readonly { sku: string; imageKey?: string; qty?: number }[];
    }[];
  };

  driverTipTitle?: string;
  driverTipOptions?: readonly InstantTipOption[];
  driverTipDetails?: Partial<InstantTipOption> & {
    saveDriverTip?: boolean;
    saveDriverTipEnabled?: boolean;
    saveOptionText?: string;
    showModalIcon?: string;
    tipModal?: {
      bannerImg?: string;
      title?: string;
      description?: string;
      bulletPoints?: readonly { icon?: string; text?: string }[];
    };
  };
  driverTipMin?: number;
  driverTipMax?: number;
  currencyText?: string;

  /** Empty while none is chosen. */
  paymentMethodCode?: PaymentMethod | "";
  /** The saved card's. */
  paymentToken?: string;
  creditCardMask?: string;
  /** Credits that go towards the order. */
  walletAmount?: number;
  paymentMethodDetails?: InstantPaymentMethodDetails;
  /** With mark-up. */
  modalPaymentOutageMessage?: string;
  codFeeText?: string;

  deliveryPreferences?: readonly InstantDeliveryPreference[];
  deliveryPreferencesModal?: InstantTooltip;
  /** The customer's own words for the rider. */
  driverNotes?: string;
  giftingComponent?: {
    title?: string;
    subtitle?: string;
    feeText?: string;
    icon?: string;
    isSelected?: boolean;
  };
  giftingPage?: {
    title?: string;
    bannerImage?: string;
    infoText?: string;
    infoLabel?: string;
    infoModal?: InstantDescription;
    items?: readonly InstantGiftItem[];
  };
  vipDetails?: {
    interceptionModal?: InstantInterception;
    interceptionModalRepeatIntervalHours?: number | null;
  };
  /** The phone has to be confirmed by e-mail before anything is ordered from it. */
  verifyDevice?: boolean;
  warrantyReturnsDisclaimer?: { text?: string; icon?: string };
  trackAdjustFirstOrderEvent?: boolean;
}

export interface InstantCouponNudge {
  cartNudgeText?: string;
  cartNudgeTextColor?: string;
  cartNudgeBgColor?: string;
}

export interface InstantCoupons {
  coupons?: readonly {
    couponCode: string;
    title?: string;
    description?: string;
    isApplied?: boolean;
    /** Why it can't be used yet; empty where it can. */
    hint?: string;
  }[];
}

export interface InstantCouponSuccess {
  title?: string;
  subtitle?: string;
  /** How long it is celebrated. */
  durationMs?: number;
}
