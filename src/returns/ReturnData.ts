import type { DefaultPreference } from "../account/PreferenceDefault";
import type { AddressData } from "../address/AddressData";
import type { OrderDocument } from "../orders/Documents";
import type { OrderItemData } from "../orders/OrderItemData";

export interface ReturnSubReason {
  code: string;
  name: string;
  isNoteMandatory?: boolean;
}

export interface ReturnQuestion {
  questionCode: string;
  question?: string;
  /** The code of what is asked after a yes. */
  positiveNextQuestion?: string | null;
  /** The code of what is asked after a no. */
  negativeNextQuestion?: string | null;
}

export interface ReturnReason {
  code: string;
  name: string;
  subReasonList?: readonly ReturnSubReason[];
  questions?: { questions?: Readonly<Record<string, ReturnQuestion>>; startQuestionCode?: string };
}

export interface ReturnPolicy {
  title?: string;
  desc?: readonly string[];
}

export interface ReturnProduct extends OrderItemData {
  mpItemNr?: string;
  orderNr?: string;
}

export interface PickupAddress {
  /** In one line. */
  address?: string;
  phone?: string;
  isPhoneVerified?: boolean;
  label?: string;
}

export interface ReturnStatus {
  /** One of `ReturnItemStatuses`. */
  code?: string;
  displayName?: string;
  /** What it means for the customer. Text with mark-up. */
  description?: string;
}

/** A product that goes back, as lists show it. */
export interface ReturnItemData {
  returnItemNr: string;
  /** In UTC. */
  itemCreatedAt?: string;
  pickupAddress?: PickupAddress;
  reason?: string;
  status?: ReturnStatus;
  productDetails?: ReturnProduct;
  isChatInitiated?: boolean;
  numberOfUnreadMessages?: number;
  /** The number of the parcel that brings it back. */
  rtcAwbNr?: string;
}

export interface ReturnDetailsData extends ReturnItemData {
  subReason?: string;
  note?: string;
  /** The addresses of the customer's photos. */
  images?: readonly string[];
  isCancellable?: boolean;
  pickupArranged?: { pickupArrangedTitle?: string; pickupArrangedDesc?: string };
  creditNoteUrl?: string;
  answers?: readonly { questionCode: string; questionTitle?: string; isPositive?: boolean }[];
}

export interface ReturnList {
  items?: readonly ReturnItemData[];
  totalPages?: number;
  isTrackingAvailable?: boolean;
}

/** A product that could go back, with all that its form needs. */
export interface ReturnableProductData {
  productDetails?: ReturnProduct;
  /** "not_eligible" never goes back, for "expired" it is too late. */
  eligibility?: "returnable" | "not_eligible" | "expired";
  /** Until when it can go back, or why it can't. */
  message?: string;
  reasonList?: readonly ReturnReason[];
  policy?: ReturnPolicy;
  minimumNumberOfImagesRequired?: number;
  maximumNumberOfImages?: number;
  isQcAnswersRequired?: boolean;
  /** Takes the place of the usual terms. */
  restockingFeesText?: string;
  shippingAddress?: AddressData;
}

export interface ReturnableProductList {
  items?: readonly ReturnableProductData[];
  totalPages?: number;
}

/** A step on a product's way back. */
export interface PickupStep {
  title?: string;
  description?: string;
  /** When it happened; absent for what is still to come. */
  time?: string;
}

/** An item among those of which several go back together. */
export interface ReturnableItemData extends OrderItemData {
  itemId: string;
  orderNr?: string;
  reasonList?: readonly ReturnReason[];
  giftMessage?: string;
  policy?: readonly string[];
}

export interface ReturnableItemList {
  items?: readonly ReturnableItemData[];
  totalPages?: number;
  addresses?: readonly AddressData[];
  refundPref?: DefaultPreference;
}

/** Several products that are picked up together. */
export interface ReturnRequestData {
  returnNr: string;
  createdAt?: string;
  documents?: readonly OrderDocument[];
  isAllowAddressChange?: boolean;
  shippingAddress?: AddressData & PickupAddress;
  items?: readonly ReturnItemData[];
}

export interface ReturnRequestList {
  returns?: readonly ReturnRequestData[];
  addresses?: readonly AddressData[];
}

export interface SellerMessage {
  type?: "text" | "image";
  sender?: "seller" | "customer";
  /** Text with mark-up, or the key of a picture. */
  content?: string;
  /** In UTC. */
  createdAt?: string;
  /** Written by the shop itself. */
  isSystemMessage?: boolean;
}

export interface SellerConversation {
  sellerName?: string;
  isReported?: boolean;
  /** When the seller is expected to answer. */
  expectedResponse?: string;
  messages?: readonly SellerMessage[];
}
