import type { DefaultPreference } from "../../../../src/account/PreferenceDefault";
import type { AddressData } from "../../../../src/address/AddressData";
import type { ShownAddress } from "../../../../src/address/ShippingAddress";
import type { CartInvoiceData, CartItemData } from "../../../../src/cart/CartData";
import type { ShippingFlag, ShippingPreference } from "../../../../src/checkout/CheckoutData";
import type { OrderDocument } from "../../../../src/orders/Documents";
import type { CancelReason } from "../../../../src/orders/OrderData";
import type { OrderItemData } from "../../../../src/orders/OrderItemData";
import type { DailySlotGroups } from "../DailyCartData";

/** A list as the server may send it. */
type Sent<Entry> = readonly (Entry | null)[] | null;

/** What lists of items leave out, by the product's SKU. */
export type SkuEnricher = Readonly<
  Record<string, { imageKey?: string; title?: string; brand?: string } | null | undefined>
>;

/** What of an order stands alike. */
export interface DailyStatusGroup {
  status?: string;
  statusDisplay?: string;
  items?: Sent<{ sku: string; quantity?: number }>;
}

export interface DailyShipmentData {
  shipmentNr: string;
  isDelivered?: boolean;
  documents?: readonly OrderDocument[] | null;
  items?: Sent<OrderItemData>;
}

export interface DailyOrderDetailsData {
  orderDateDisplay?: string;
  orderTimeDisplay?: string;
  orderStatus?: string;
  orderStatusDisplay?: string;
  isReviewable?: boolean;
  tabOverview?: Sent<DailyStatusGroup>;
  skuEnricher?: SkuEnricher | null;
  invoice?: CartInvoiceData;
  paymentMethodCode?: string;
  cardType?: string;
  cardMask?: string;
  shippingAddress?: ShownAddress | null;
  shippingFlags?: readonly ShippingFlag[] | null;
  shippingPreferences?: readonly ShippingPreference[] | null;
  tabDeliverySlots?: {
    items?: Sent<CartItemData>;
    /** When the groups of items come, by their numbers. */
    deliverySlotGroup?: DailySlotGroups;
  } | null;
  shipments?: Sent<DailyShipmentData>;
}

/** One piece of an order that something may be said about. */
export interface DailyOrderHelpItem {
  /** Unique within the order. */
  itemNr: string;
  sku: string;
  unitPrice?: number;
}

export interface HelpReason {
  reasonCode: string;
  reasonName: string;
}

export interface DailyOrderHelpItemsData {
  complains?: Sent<DailyOrderHelpItem>;
  returns?: Sent<DailyOrderHelpItem>;
  skuEnricher?: SkuEnricher | null;
  complainReasons?: Sent<HelpReason>;
  returnReasons?: Sent<HelpReason>;
  addresses?: readonly AddressData[] | null;
}

/** A piece that was complained about or sent back, and what came of it. */
export interface FiledItem extends DailyOrderHelpItem {
  complainStatus?: string;
  complainStatusDisplay?: string;
  complainReason?: string;
  status?: string;
  statusDisplay?: string;
  reason?: string;
}

interface FiledRecord {
  requestDateDisplay?: string;
  requestTimeDisplay?: string;
  skuEnricher?: SkuEnricher | null;
}

export interface DailyComplaint extends FiledRecord {
  complainNr: string;
  complainItems?: Sent<FiledItem>;
}

/** What is to be sent back, or has come back and then has a receipt. */
export interface DailyReturn extends FiledRecord {
  returnNr?: string;
  returnReceiptNr?: string;
  documents?: readonly OrderDocument[] | null;
  items?: Sent<FiledItem>;
}

export interface DailyComplaintList {
  complains?: Sent<DailyComplaint>;
}

export interface DailyReturnList {
  returns?: Sent<DailyReturn>;
  receipts?: Sent<DailyReturn>;
}

/** Answers a new complaint. */
export interface DailyComplaintFiled {
  complainNr: string;
  complainItems?: Sent<FiledItem>;
  skuEnricher?: SkuEnricher | null;
}

/** Answers a new return. */
export interface DailyReturnFiled {
  returnNr: string;
  returnItems?: Sent<FiledItem>;
  skuEnricher?: SkuEnricher | null;
  pickupAddress?: AddressData | null;
}

export interface DailyCancellableItem extends OrderItemData {
  itemNr: string;
}

export interface DailyCancellableItems {
  items?: Sent<DailyCancellableItem>;
  reasons?: Sent<CancelReason>;
  refundPref?: DefaultPreference | null;
}
