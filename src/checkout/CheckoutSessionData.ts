import type { ImportFeeBreakdown } from "../cart/CartData";
import type { PaymentEligibility } from "../payment/PaymentService";
import type { CharityData, GiftMessagesData } from "./CheckoutData";

/** The dates and keys of a shipment are the server's own; the app hands them back as they came. */
export interface DeliveryPromise {
  deliveryDate: string;
  isSelected?: boolean;
  /** Texts with mark-up. */
  message?: string;
  price?: string;
  titleIcon?: string;
  valueIcon?: string;
  info?: InfoData | null;
  /** It comes with the membership. */
  isZarnOne?: boolean;
}

export interface InfoData {
  title?: string;
  description?: string;
  icon?: string;
}

export interface PromiseCallout {
  /** Text with mark-up. */
  message?: string;
  icon?: string;
  action?: string;
}

export interface SessionItem {
  imageKey?: string;
  quantity?: number;
  brand?: string;
  title?: string;
  unitPrice?: number;
  zuviraText?: string;
  isReturnable?: boolean;
}

export interface SessionShipment {
  id: string;
  items?: readonly SessionItem[] | null;
  promises?: readonly DeliveryPromise[] | null;
  mainCallout?: PromiseCallout | null;
  altPromiseCallout?: PromiseCallout | null;
  /** Of an express delivery. */
  dartexPromise?: Pick<DeliveryPromise, "message"> | null;
}

export interface DeliveryOption {
  /** "active", "disabled", or anything else for one that can be chosen. */
  status?: string;
  message?: string;
  description?: string;
  icon?: string;
}

export interface SessionEmiPlan {
  id: string | number;
  tenure?: string;
  installment?: string;
  fee?: string;
  isSelected?: boolean;
  terms?: readonly string[] | null;
}

export interface SessionCard {
  id: string;
  mask?: string;
  ccMasked?: string;
  type?: string;
  isSelected?: boolean;
  isDefault?: boolean;
  emiCalloutMessage?: string;
  emiPlans?: readonly SessionEmiPlan[] | null;
}

export interface SessionPaymentMethod {
  code: string;
  name?: string;
  /** Text with mark-up. */
  message?: string;
  status?: string;
  cards?: readonly SessionCard[] | null;
}

export interface InvoiceEntry {
  /** Texts with mark-up. */
  title?: string;
  amount?: string;
  titleIcon?: string;
  amountIcon?: string;
  breakdown?: ImportFeeBreakdown | null;
}

/** The server's session of a checkout. Every change is answered with the whole of it. */
export interface CheckoutSessionData {
  /** "address", "payment", "donation", "invoice" and "shipment", in the order of the page. */
  sectionsOrder?: readonly string[] | null;
  total?: number;
  subtotal?: number;
  /** What is left to pay. */
  orderPaymentAmount?: number;
  trackAdjustFirstOrderEvent?: boolean;
  bnplEligibilityCheckApi?: string;
  bnplEligibilityCheckPayload?: object | null;
  shipments?: readonly SessionShipment[] | null;
  shouldCollapseShipmentSelections?: boolean;
  deliveryOptions?: Readonly<Record<string, DeliveryOption | null>> | null;
  deliveryOptionsPush?: { message?: string; action?: string } | null;
  showLockers?: boolean;
  showCollectionPoints?: boolean;
  savingCallout?: PromiseCallout | null;
  invoice?: {
    sections?: readonly { title?: string; entries?: readonly InvoiceEntry[] | null }[] | null;
  } | null;
  coupon?: { message?: string; error?: string } | null;
  charity?: CharityData | null;
  /** What the customer gives. */
  donation?: number;
  giftMessages?: GiftMessagesData | null;
  shouldVerify?: boolean;
  isCvvRequired?: boolean;
  useCredits?: boolean;
  walletAmount?: number;
  paymentMethods?: readonly SessionPaymentMethod[] | null;
}

/** How it stands with an order that was placed from a session. */
export interface CheckoutV2OrderStatusData {
  status?: string;
  /** The payment is still to be made. */
  clientSecret?: string;
  paymentErrorMsg?: string;
  statusMessage?: string;
  shipments?: readonly SessionShipment[] | null;
}

export type BNPLEligibilityData = PaymentEligibility;

export interface ResolutionAction {
  /** "goto-cart", "refresh-page", "change-address", "goto-order-status" or "api". */
  action?: string;
  title?: string;
  params?: { orderNr?: string; [name: string]: unknown } | null;
  styleEmphasis?: boolean;
}

/** Sent instead of a session when something has to be settled first. */
export interface SessionResolution {
  screenType: "resolution";
  error?: string;
  items?: readonly SessionItem[] | null;
  actions?: readonly ResolutionAction[] | null;
}
