import type { AddressData } from "../address/AddressData";
import type { FilterChoice } from "../orders/OrderData";

export interface ClaimedItem {
  itemId: string;
  imageKey?: string;
  /** As it is shown. */
  claimStatus?: string;
  title?: string;
  orderNr?: string;
  serialNumber?: string;
  storeName?: string;
  reason?: string;
  note?: string;
  /** What kind of claim it is. */
  claimTitle?: string;
}

export interface ClaimData {
  claimNr: string;
  /** As it is shown. */
  createdAt?: string;
  shippingAddress?: { name?: string; recipientName?: string; address?: string };
  /** Text with mark-up. Only gifts have one. */
  giftMessage?: string;
  items?: readonly ClaimedItem[];
}

export interface ClaimList {
  claims?: readonly ClaimData[];
  filters?: { year?: readonly FilterChoice[] };
  totalPages?: number;
}

export interface ClaimType {
  claimTypeId: string | number;
  claimType?: string;
  /** Until when, as it is shown. */
  claimTypeExpiry?: string;
}

export interface ClaimableItem {
  itemId: string;
  imageKey?: string;
  title?: string;
  orderNr?: string;
  claimTypesAvailable?: readonly ClaimType[];
}

export interface ClaimReason {
  code: string;
  name: string;
}

export interface ClaimLimits {
  /** How many characters the customer's note has. */
  comment_char_limit?: { min?: number; max?: number };
}

export interface ClaimableList {
  items?: readonly ClaimableItem[];
  totalPages?: number;
  reasons?: readonly ClaimReason[];
  misc?: ClaimLimits;
  addresses?: readonly AddressData[];
}

export interface ClaimEntry {
  claimTypeId: string | number;
  itemId: string;
  reasonCode: string;
  note: string;
}
