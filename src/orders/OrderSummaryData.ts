import type { ShownAddress } from "../address/ShippingAddress";
import type { EMIData } from "../payment/EMIData";
import type { OrderPreferences, TrackingAction } from "./OrderData";
import type { OrderItemData } from "./OrderItemData";

/** All three are texts with mark-up. */
export interface SummaryEntry {
  title?: string;
  message?: string;
  amount?: string;
}

/** Items that travel together, and what their tracking asks for. */
export interface SummaryItemGroup {
  text?: string;
  subText?: string;
  items?: readonly OrderItemData[];
  orderNr?: string;
  shipmentNr?: string;
  itemNr?: string;
}

export interface OrderSummaryData {
  metadata?: { pageRefreshSec?: number };
  invoice?: { sections?: readonly { title?: string; entries?: readonly SummaryEntry[] }[] };
  payment?: {
    paymentMethodCode?: string;
    cardType?: string;
    cardMask?: string;
    emi?: EMIData;
  };
  itemGroups?: readonly SummaryItemGroup[];
  shippingPreferences?: OrderPreferences;
  shippingAddress?: ShownAddress;
  /** Only "update_address". */
  actions?: Record<string, TrackingAction | undefined>;
  /** False until there is one. */
  hasInvoices?: boolean;
}
