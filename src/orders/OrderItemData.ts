import type { DiscountTagData } from "../cart/CartData";
import type { OrderActionButton } from "./OrderActionButton";

/** A product as carts, checkouts and orders list it. */
export interface OrderItemData {
  offerCode?: string;
  sku?: string;
  /** Of the product in all its sizes. */
  skuConfig?: string;
  brand?: string;
  title?: string;
  imageKey?: string;
  quantity?: number;
  unitPrice?: number;
  /** What it cost before. */
  originalPrice?: number;
  flags?: readonly string[];
  /** A label of the server's, and its colour. */
  catalogTag?: string;
  catalogTagType?: string;
  status?: string;
  statusDisplay?: string;
  /** Goes with the order for nothing. */
  isFreebie?: boolean;
  /** The number of the bundle that it belongs to. */
  bundleIx?: number;
  /** Text with mark-up, and when it no longer holds. */
  estimatedDelivery?: string;
  estimatedDeliveryExpires?: string;
  estimatedDeliveryWarning?: string;
  /** Text with mark-up. */
  cancelReasonText?: string;
  feeMsg?: string;
  feeIcon?: string;
  isFeeIconLeft?: boolean;
  storeName?: string;
  warranty?: string;
  isReturnable?: boolean;
  discountTags?: readonly DiscountTagData[];
  returnStatus?: string;
  /** The plans bought with it. */
  attachments?: { title?: string; unitPrice?: number };
  /** Of the seller, and of the parcel that holds it. */
  idPartner?: string;
  shipmentNr?: string;
  /** What the customer can say about it, once it has come. */
  reviews?: { entries?: readonly OrderActionButton[] };
}
