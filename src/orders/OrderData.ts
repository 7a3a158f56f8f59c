import type { DefaultPreference } from "../account/PreferenceDefault";
import type { AddressData } from "../address/AddressData";
import type { ShownAddress } from "../address/ShippingAddress";
import type { CartInvoiceData } from "../cart/CartData";
import type { CharityData, ShippingFlag } from "../checkout/CheckoutData";
import type { CmsPage } from "../cms/CmsPage";
import type { SupportTicketing } from "../help/SupportTicketDetails";
import type { EMIData } from "../payment/EMIData";
import type { ReviewPrompts } from "../reviews/ReviewRecords";
import type { OrderActionButton } from "./OrderActionButton";
import type { OrderItemData } from "./OrderItemData";

export interface OrderStatusInfo {
  highStatus?: string;
  highStatusCode?: string;
  highStatusColor?: string;
  subStatus?: string;
  subStatusCode?: string;
}

/** A whole order, one of its shipments or one of its items, by the most specific number that is there. */
export interface OrderCardData {
  orderNr?: string;
  shipmentNr?: string;
  itemNr?: string;
  /** "dartex" comes by express delivery. */
  type?: string;
  dataGroup?: string;
  status?: OrderStatusInfo;
  description?: { deliveryMessage?: string };
  items?: readonly OrderItemData[];
  actions?: readonly OrderActionButton[];
  trackActions?: { view_live_tracking?: unknown };
  /** Text with mark-up. */
  delayedOrderMessage?: string;
}

export interface OrderGroup {
  /** "processing" and "completed" have a meaning of their own. */
  dataGroup?: string;
  title?: string;
  itemCount?: number;
  data?: readonly OrderCardData[];
}

export interface FilterChoice {
  key: string;
  name: string;
}

export interface OrderListData {
  dataGroups?: readonly OrderGroup[];
  filters?: { year?: readonly FilterChoice[] };
  cms?: CmsPage;
  metadata?: { pageRefreshSec?: number };
  reviewPrompts?: ReviewPrompts;
}

/** An order as the list of pages has it. */
export interface ListedOrder extends OrderDetailsData {
  orderNr: string;
  /** This and all that follows is of the daily shop. */
  items?: readonly OrderItemData[];
  orderStatus?: string;
  orderStatusDisplay?: string;
  total?: number;
  /** Pieces, not products. */
  itemCount?: number;
  /** One of `DailyExperiences`. */
  experience?: string;
}

export interface OrderPages {
  orders?: readonly ListedOrder[];
  filters?: { year?: readonly FilterChoice[]; experience?: readonly FilterChoice[] };
  totalPages?: number;
  reviewPrompts?: ReviewPrompts;
}

export interface OrderPreference {
  code: string;
  name?: string;
  description?: string;
  status?: "available" | "active" | "disabled";
  isChangeable?: boolean;
}

/** In groups by what they are about, or in one list. */
export type OrderPreferences =
  Readonly<Record<string, readonly OrderPreference[]>> | readonly OrderPreference[];

export interface OrderShipmentData {
  shipmentNr?: string;
  /** One of `OrderStatusValues`. */
  status?: string;
  statusDisplay?: string;
  /** When it comes or came. Text with mark-up. */
  deliveryMessage?: string;
  warningMessage?: string;
  /** Asked for at a pick-up point, while the parcel is out for delivery. */
  pickupCode?: string;
  items?: readonly OrderItemData[];
  actions?: readonly OrderActionButton[];
  isCancellable?: boolean;
  /** The customer has asked for it, and nothing is decided yet. */
  isCancellationRequested?: boolean;
}

export interface OrderDetailsData {
  orderNr?: string;
  createdAt?: string;
  cancellationMessage?: string;
  hasInvoices?: boolean;
  shippingAddress?: ShownAddress;
  shippingFlags?: readonly ShippingFlag[];
  shippingPreferences?: OrderPreferences;
  giftMessage?: string;
  isAddressChangeable?: boolean;
  isReviewable?: boolean;
  isCancellable?: boolean;
  isRescheduleAllowed?: boolean;
  reviewPrompts?: ReviewPrompts;
  supportTicketing?: SupportTicketing;
  itemsPending?: readonly OrderItemData[];
  isItemsPendingConfirmed?: boolean;
  shipments?: readonly OrderShipmentData[];
  itemsCancelled?: readonly OrderItemData[];
  itemsPaymentFailed?: readonly OrderItemData[];
  tradeinRef?: string;
  paymentMethodCode?: string;
  cardType?: string;
  cardMask?: string;
  emi?: EMIData;
  invoice?: CartInvoiceData;
  charity?: CharityData;
  cms?: CmsPage;
}

export interface TrackingStep {
  key?: string;
  text?: string;
  subText?: string;
  cancelReason?: string;
  subStatusActions?: readonly OrderActionButton[];
  /** Of the step at which the order stands. */
  status?: OrderStatusInfo & { message?: string };
}

/** Something that the server lets the customer do now; with an error message it is shown but refused. */
export interface TrackingAction {
  text?: string;
  data?: string;
  errorMessage?: string;
  description?: string;
  actionMetadata?: { "content-type"?: string };
}

/** Of the place where the customer fetches a parcel. */
export interface PickupDetails {
  hours?: string;
  phoneNumber?: string;
}

export interface OrderTrackingData {
  orderNr?: string;
  shipmentNr?: string;
  itemNr?: string;
  type?: string;
  metadata?: { pageRefreshSec?: number; mapRefreshSec?: number };
  timeline?: readonly TrackingStep[];
  item?: OrderItemData;
  itemGroups?: readonly { text?: string; isTextVisible?: boolean; items?: readonly OrderItemData[] }[];
  shippingAddress?: AddressData & { collectionPoint?: PickupDetails };
  actions?: Record<string, TrackingAction | undefined>;
  /** Text with mark-up. */
  deliveryMessageHeader?: string;
  deliveryMessage?: string;
  tradeInRef?: string;
  shippingPreferences?: OrderPreferences;
  reviews?: { entries?: readonly OrderActionButton[] };
}

/** What a change of the address or of the day would do. */
export interface OrderUpdateDetailsData {
  shippingAddress?: ShownAddress;
  itemGroups?: readonly { text?: string; subText?: string; items?: readonly OrderItemData[] }[];
}

export interface CancelReason {
  code: string;
  name: string;
}

export interface CancellableItems {
  items?: readonly (OrderItemData & { itemNr: string })[];
  reasons?: readonly CancelReason[];
  /** Where the money goes. Some servers name it in a word. */
  refundPref?: DefaultPreference | string;
}

export interface CancelledItems {
  itemsCancelled?: readonly OrderItemData[];
  itemsNotCancelled?: readonly OrderItemData[];
}
