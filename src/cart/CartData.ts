import type {
  DailyDeliveryModalInfo,
  DailyPaymentCard,
  DailyPaymentMethod,
  DailyShippingPreference,
  DailyShippingTracker,
  DailySlotData,
  DailySlotGroups,
} from "../../marketplaces/daily/first/DailyCartData";
import type { AddressData } from "../address/AddressData";
import type { CmsPage } from "../cms/CmsPage";
import type { OrderItemData } from "../orders/OrderItemData";
import type { BankEmiPlanGroup } from "../payment/BankEmiPlan";
import type { PaymentMethod } from "../payment/PaymentMethods";

export interface CartInvoiceData {
  subtotal?: number;
  /** What the coupon takes off, and what it gives back later. */
  discountCoupon?: number;
  cashbackCoupon?: number;
  feeShipping?: number;
  /** What a member of the VIP programme would pay instead. */
  vipShipping?: number;
  /** The fee of the express delivery. */
  feeDartex?: number;
  vipDartex?: number;
  /** The import fee. */
  customs?: number;
  /** The amount to pay. */
  total?: number;
  taxableTotal?: number;
  /** What the customer's credits pay. */
  discountCredit?: number;
  /** What the way of paying costs. */
  feePayment?: number;
  donation?: number;
}

export interface CartCouponData {
  /** The applied code or, beside an error, the refused one. */
  code?: string;
  message?: string;
  error?: string;
  errorHTML?: string;
}

/** The coupon that goes with a line, as a tag under it. */
export interface DiscountTagData {
  discountTagTitle?: string;
  discountTagCode?: string;
  /** The page of all products that the coupon covers. */
  discountCanonicalUrl?: string;
}

/** A line of the cart, or one that is saved for later. */
export interface CartItemData extends OrderItemData {
  /** "bundle" for offers that are sold together, which are then its `items`. */
  kind?: string;
  items?: readonly CartItemData[];
  bundleCode?: string;
  /** All of the offer in the cart, where it stands on several lines. */
  quantityTotal?: number;
  quantityMin?: number;
  quantityMax?: number;
  /** Wins over `quantityMax`. */
  quantityMaxGroup?: number;
  /** "reserved": held for an order of the first daily generation. */
  status?: string;
  deliverySlotGroupIx?: number;
  /** The coupon that the line can be bought with: "available", "applied" or "error". `message` has mark-up. */
  zuvira?: { state?: string; message?: string };
}

export interface CartFreebieData {
  title?: string;
  description?: string;
  isUnlocked?: boolean;
  cta?: string;
  linkUrl?: string;
  /** From 0 to 100. */
  completionPct?: number | null;
  imageKey?: string;
  /** Shown as it comes. */
  remainingValueToUnlock?: string | number;
}

/** Gifts of which the customer takes one. */
export interface FreebieChoice {
  title?: string;
  items?: readonly OrderItemData[];
  /** The offer code of the gift that goes with the order. */
  selectedOfferCode?: string;
  /** Why there is nothing to choose yet. */
  lockedMessage?: string;
  stockMessage?: string;
  /** The page that explains it. */
  linkUrl?: string;
}

export interface TrayCoupon {
  idCoupon?: number;
  code?: string;
  /** "locked": can't be used yet. */
  state?: string;
  /** "discount"; everything else is paid back later. */
  promoType?: string;
  /** "zarn_one": for members of the VIP programme alone. */
  validCustomerType?: string;
  unlockCriteria?: unknown;
  hasZarnOneHurdle?: boolean;
  isZarnOneTrialUsed?: boolean;
  isApplied?: boolean;
  /** What it gives, and under which terms. */
  title?: string;
  description?: string;
  /** What has to be done before it can be used, and how far that has come, from 0 to 100. */
  hurdles?: readonly { title?: string; completionPct?: number | null }[];
  /** The page of all products that it covers. */
  linkUrl?: string;
}

/** A coupon in its older look. */
export interface OlderCoupon {
  code?: string;
  isApplied?: boolean;
  savingsMessage?: string;
  /** An ISO 8601 time. */
  expiresAt?: string;
  /** Text with mark-up. */
  header?: string;
  body?: string;
  linkUrl?: string;
}

/** A coupon that applies to what is in the cart. */
export interface ApplicableCoupon {
  code?: string;
  /** Text with mark-up. */
  message?: string;
}

export interface RaffleItem {
  idCoupon?: number;
  code?: string;
  /** From 0 to 100, which is unlocked. */
  progressBar?: { percentage?: number };
  unlockCriteria?: unknown;
  tncUrl?: string;
  isApplied?: boolean;
  /** The address of a picture. */
  logoUrl?: string;
  /** Text with mark-up. */
  headerMessage?: string;
  summaryMessage?: string;
}

export interface BankOffer {
  header?: string;
  body?: string;
  tncUrl?: string;
  discountAmountMessage?: string;
}

/** The offers beside the cart's own coupon. */
export interface CouponTray {
  /** For the older look of the coupon centre. */
  coupons?: readonly OlderCoupon[];
  couponsV2?: readonly TrayCoupon[];
  raffles?: readonly RaffleItem[];
  bankDiscounts?: readonly BankOffer[];
}

/** A part of a fee and what it is for. `title` and `price` are HTML. */
export interface FeeGroup {
  title?: string;
  subtitle?: string;
  price?: string;
  items?: readonly string[];
}

/** What makes up a delivery fee. */
export interface FeeGroupDetails {
  message?: string;
  groups?: readonly FeeGroup[];
}

/** What makes up the import fee, with the whole as display text. */
export interface ImportFeeBreakdown extends FeeGroupDetails {
  title?: string;
  totalFees?: string;
}

/** How near the cart is to free delivery. */
export interface CartProgress {
  threshold?: number;
  fbzItemsTotal?: number;
  message?: string;
}

/** The whole cart, which answers every request to it. */
export interface CartData {
  screenType?: string;
  cartCount?: number;
  savedcartCount?: number;
  items?: readonly CartItemData[];
  savedcart?: readonly CartItemData[];
  coupon?: CartCouponData;
  invoice?: CartInvoiceData;
  /** What changed about the items since the customer last looked. */
  messages?: readonly string[];
  cartFreebie?: FreebieChoice;
  /** `linkUrl` is the page that explains them. */
  cartFreebies?: { offers?: readonly CartFreebieData[]; linkUrl?: string };
  /** Sections that came with the cart, each for the place that its position names. */
  cms?: CmsPage;
  applicableCoupons?: readonly ApplicableCoupon[];
  couponTray?: CouponTray;
  cashbackMessage?: string;
  cobrandCashbackMessage?: string;
  collectionMessage?: string;
  shippingFeeMessage?: string;
  shippingFeeIcon?: string;
  shippingFeeGroupDetails?: FeeGroupDetails;
  dartexFeeGroupDetails?: FeeGroupDetails;
  importFeeGroupDetails?: ImportFeeBreakdown;
  progressBar?: CartProgress | null;
  payments?: readonly PaymentMethod[];
  /** What banks offer for this cart. `true` says only that there is something. */
  emiPlans?: readonly (BankEmiPlanGroup | null)[] | boolean | null;
  /** A text for each provider that lets customers pay in parts. */
  bnplMaxInstallments?: { tabby?: string; tamara?: string; valu?: string };
  /** The VIP programme may be offered on the way to the checkout, or for a day. */
  showVipPush?: boolean;
  vipPush?: { items?: readonly unknown[]; date?: string };
  oneDayPush?: { items?: readonly unknown[]; discount?: unknown };
  /** The checkout runs on a session of the server. */
  gotoCheckoutV2?: boolean;
  /** Goes back with the event of the cart page. */
  analytics?: Readonly<Record<string, unknown>>;

  /** From here on for the first daily generation alone. */
  card?: DailyPaymentCard;
  validPaymentMethods?: readonly DailyPaymentMethod[];
  selectedPaymentMethod?: PaymentMethod | null;
  address?: AddressData;
  /** When the next order comes. */
  headerDeliverySlot?: DailySlotData & { instantDeliveryMessage?: string };
  /** An order that is on its way already. */
  processingOrder?: { itemCount?: number };
  /** `credit` says whether the customer's credits pay a part. */
  preference?: { credit?: unknown };
  availableCredit?: number;
  deliverySlotGroup?: DailySlotGroups;
  experience?: string;
  shippingPreferences?: readonly DailyShippingPreference[];
  cartReservationMessage?: string;
  shippingTracker?: DailyShippingTracker;
  vipShippingCutoff?: number;
  shouldRenderTrackers?: boolean;
  isExperienceSwitchEnabled?: boolean;
  isVip?: boolean;
  isSubAvailable?: boolean;
  homeVideo?: { code?: string; videoUrl?: string; aspectRatio?: number; linkUrl?: string };
  paymentErrorMessage?: string;
  deliveryModalInfo?: DailyDeliveryModalInfo;
}

/** An answer that asks the customer for a decision before anything goes on. */
export interface ResolutionData {
  screenType?: string;
  title?: string;
  description?: string;
  /** The one or the other holds the text. */
  message?: string;
  error?: string;
  items?: readonly CartItemData[];
  oldSlot?: string;
  newSlot?: string;
  actions?: readonly ResolutionAction[];
}

/** The two checkouts name the label and the emphasis differently, and so do the answers. */
export interface ResolutionAction {
  action?: string;
  params?: Readonly<Record<string, unknown>>;
  label?: string;
  title?: string;
  style?: string;
  styleEmphasis?: boolean;
}
