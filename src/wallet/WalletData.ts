/** The product that a movement is about. */
export interface CreditItem {
  title?: string;
  storeName?: string;
}

export interface CreditMovement {
  /** Signed. */
  amounts?: number;
  /** As it is shown. */
  type?: string;
  occurredAt?: string;
  item?: CreditItem | null;
  description?: string;
}

/** One page of the credit history, and what holds for the whole wallet. */
export interface WalletData {
  balance?: number;
  transactions?: readonly (CreditMovement | null)[] | null;
  /** Empty on the last page. */
  nextToken?: string;
  prevToken?: string;
  enabled_bank_transfer?: boolean;
  min_withdraw_limit?: number;
  max_withdraw_limit?: number;
  withdrawable_balance?: number;
  BT_warning_msg?: string;
}

export interface ExpiringCredit {
  amount?: number;
  type?: string;
  createdAt?: string;
  item?: CreditItem | null;
  description?: string;
  /** "pending", "credited" or "expired"; anything else counts as cancelled. */
  status?: string;
  /** `null` while the date isn't fixed; absent where the credit doesn't expire. */
  expireAt?: string | null;
}

export interface CreditChoice {
  code: string;
  name: string;
}

/** One page of the pending and expiring credits. */
export interface ExpiringCreditData {
  transactions?: readonly (ExpiringCredit | null)[] | null;
  page?: { pageNo: number; pageCount: number };
  filters?: { status?: readonly CreditChoice[] };
  sortBy?: readonly CreditChoice[];
}

export interface CreditFilter {
  filters: { statusList: readonly string[] };
  /** Counted from 1. */
  pageNo: number;
  perPage: number;
  /** "" for the server's own order. */
  sortBy: string;
}
