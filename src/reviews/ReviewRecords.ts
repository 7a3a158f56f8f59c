import type { PickedPhoto } from "../../platform";
import type { ReviewFields } from "./ReviewFields";

/** The server's words for forms and lists, by what they stand on. A missing one is empty. */
export type ReviewPrompts = Readonly<Record<string, string | undefined>>;

/** A product as the order's sellers and deliveries list it. */
export interface ReviewedItem {
  skuConfig: string;
  catalogCode?: string;
  imageKey?: string;
  brand?: string;
  title?: string;
  /** Text with mark-up. */
  estimatedDelivery?: string;
}

/** Whether a product was what its page had promised. Older ones hold 1 and 0. */
export interface ReviewLine {
  sku: string;
  catalogCode?: string;
  isAsDescribed: boolean | 0 | 1;
}

export interface SellerReview {
  rating?: number;
  comment?: string;
  displayName?: string;
  isAnonymous?: boolean;
  lines?: readonly ReviewLine[];
}

interface Reviewable {
  /** A review may be written or changed. */
  isReviewable?: boolean;
  isCommentRequired?: boolean;
  isContactSupport?: boolean;
  /** Stands in place of a review. */
  reviewNote?: string;
}

export interface ReviewableSeller extends Reviewable {
  idPartner: string;
  storeName?: string;
  sellerLogo?: string;
  items?: readonly ReviewedItem[];
  review?: SellerReview | null;
}

export interface ProductReview {
  rating?: number;
  title?: string;
  comment?: string;
  isAnonymous?: boolean;
  displayName?: string;
  imageUrls?: readonly string[];
}

export interface ReviewableProduct {
  /** Its `imageKey` is an address. */
  item: ReviewedItem;
  review?: ProductReview | null;
}

export interface DeliveryReview {
  rating?: number;
  /** Values of reasons. */
  tags?: readonly string[];
}

export interface DeliveryReasonTag {
  title: string;
  value: string;
}

export interface ReviewableDelivery extends Reviewable {
  shipmentNr: string;
  items?: readonly ReviewedItem[];
  review?: DeliveryReview | null;
}

/** What of an order can be reviewed: first what was asked for. */
export interface ReviewableList<Entry> {
  data?: readonly Entry[];
  prompts?: ReviewPrompts;
}

export interface DeliveryReasons {
  went_well?: readonly DeliveryReasonTag[];
  went_wrong?: readonly DeliveryReasonTag[];
}

export interface ReportReasonRecord {
  reason_code: string;
  title?: string;
  desc?: string;
  /** Text with mark-up. */
  more_info?: string;
}

export interface ReviewReminderItem extends ReviewedItem {
  orderNr: string;
  idPartner?: string;
  unitPrice?: number;
}

export interface ReviewReminderData {
  isEnabled?: boolean;
  items?: readonly ReviewReminderItem[];
}

/** What the server gives for each photo that is to be uploaded. */
export interface SignedAddress {
  filename: string;
  signedUrl: string;
}

/** A page of a list of reviews. */
export interface ReviewsQuery {
  lang: string;
  page: number;
  provideBreakdown: true;
  perPage: number;
  sort_filter: string;
  /** Stars, in ascending order; none for all. */
  ratings: readonly number[];
  sku?: string;
  idPartner?: string;
}

export type ReportRequest = Record<typeof ReviewFields.reportedId | "reason_code", string>;

export interface ProductReviewRequest extends ProductReview {
  imagesToUpload?: readonly PickedPhoto[];
  orderNr: string;
  catalogCode?: string;
  sku: string;
}

/** A bought item of the first generation, by the number of its purchase. */
export interface PurchasedItem extends ReviewedItem {
  purchaseItemNr: string;
  isProductReviewable?: boolean;
  storeName?: string;
}

/** A review of the first generation: of a purchase, or of its product alone. Answers are 1 or true, 0 or false. */
export interface FirstReview {
  rating?: number;
  comment?: string;
  isWellDescribed?: boolean | number;
  isDeliveredInTime?: boolean | number;
  isAnonymous?: boolean;
  displayName?: string | null;
  isNicknamed?: boolean;
}
