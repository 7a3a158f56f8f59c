import type { DeliveryWarning, ShownAddress } from "../address/ShippingAddress";
import type { CartCouponData, CartInvoiceData, CartItemData, FeeGroupDetails } from "../cart/CartData";
import type { CmsPage } from "../cms/CmsPage";
import type { OrderPreference } from "../orders/OrderData";
import type { ApplyCardData } from "../payment/ApplyCard";
import type { EMIData } from "../payment/EMIData";
import type { EMIPlanData } from "../payment/EMIPlans";
import type { PaymentEligibility } from "../payment/PaymentService";

/** How an order may travel. A price of 0, or none, is free. */
export interface ShippingPreference extends OrderPreference {
  type?: "checkbox" | "switch";
  price?: number;
  /** A perk of the membership. */
  vip?: boolean;
}

/** Each group holds one choice at most. */
export type ShippingPreferenceGroups = Readonly<Record<string, readonly ShippingPreference[] | null>>;

export interface ShippingMethodOption {
  code: string;
  name?: string;
  description?: string;
  priceDifference?: number;
}

export interface ShippingFlag {
  code: string;
  name?: string;
  description?: string;
}

export interface CharityData {
  name?: string;
  /** The address of a picture. */
  logo?: string;
  /** Text with mark-up. */
  message?: string;
}

export interface GiftMessagesData {
  /** Text with mark-up. */
  message?: string;
  notes?: readonly string[] | null;
}

/** What both a preview and an order say about themselves. */
interface OrderBasics {
  screenType?: string;
  invoice?: CartInvoiceData;
  items?: readonly CartItemData[];
  shippingAddress?: ShownAddress;
  shippingPreferences?: ShippingPreferenceGroups | null;
  /** The brand of the card that pays. */
  cardType?: string;
  charity?: CharityData | null;
  giftMessages?: GiftMessagesData | null;
}

/** The order as it would be placed now. */
export interface OrderPreviewData extends OrderBasics {
  /** The ways to pay that are offered, and the one in force. */
  validPaymentMethods?: readonly string[] | null;
  paymentMethod?: string;
  validShippingMethods?: readonly ShippingMethodOption[] | null;
  shippingMethod?: string;
  shippingFeeGroupDetails?: FeeGroupDetails;
  /** The customer's credits, and whether they pay a part. */
  zarnCredit?: number;
  useZarnCredit?: boolean;
  coupon?: CartCouponData;
  orderMessages?: readonly string[] | null;
  cvvRequired?: boolean;
  /** False where a card is chosen later, at the bank. */
  selectCards?: boolean;
  noCardsMessage?: string;
  /** What goes with paying in cash. */
  oc?: { codMessage?: string } | null;
  /** A card that the customer can apply for along with the order. */
  applyCard?: ApplyCardData | null;
  /** Of the chosen card's bank. */
  emiPlans?: readonly (EMIPlanData | null)[] | null;
  deliveryWarning?: DeliveryWarning | null;
  /** This device may spend the customer's credits. */
  isDeviceVerified?: boolean;
  bnplMaxInstallments?: number;
}

/** How it stands with an order, and the order itself once it is placed. */
export interface PlaceOrderResponse extends OrderBasics {
  orderNr?: string;
  status?: string;
  /** There is a payment to complete. */
  clientSecret?: string;
  /** The bank's page, where it wants to see the customer. */
  redirect?: string;
  /** "goto-cart" where the order can't go on from here. */
  action?: string;
  error?: string;
  message?: string;
  paymentMethodCode?: string;
  cardMask?: string;
  isPhoneVerified?: boolean;
  shippingFlags?: readonly ShippingFlag[] | null;
  emi?: EMIData | null;
  banner?: { imageUrl?: string; linkUrl?: string } | null;
  cms?: CmsPage;
  cobrandCashbackMessage?: string;
  isGift?: boolean;
  currencyCode?: string;
  trackingUrl?: string;
}

export interface ZarnPayWallet {
  balance?: number;
}

/** What is asked for: of a preview all of it may change, an order takes it as it was last shown. */
export interface CheckoutOrderInfo {
  shippingMethod?: string;
  /** Of a device that is traded in, and of the order for it. */
  offerCode?: string;
  tradeInRef?: string;
  /** The chosen code of each group. */
  shippingPreferences?: Readonly<Record<string, string | null>>;
  donation?: number;
  useCredits?: boolean;
  shippingAddress?: string | number;
  paymentMethod?: string;
  /** The card's id, or what Apple Pay has given instead. */
  paymentId?: string;
  /** The server's own step, which goes back to it as it came. */
  action?: unknown;

  emiPlan?: string | number;
  applyCard?: string;
  zarnpayWalletBalance?: number;
  total?: number;
  paymentMethodEligibilityData?: PaymentEligibility;
}
