export interface GiftCardTheme {
  theme_code: string;
  image_url?: string;
}

export interface GiftCardCategory {
  category_code?: string;
  category_name?: string;
  /** Shown where there are fewer than two designs. */
  icon_url?: string;
  theme_list?: readonly GiftCardTheme[];
}

export interface GiftCardCatalog {
  category_list?: readonly GiftCardCategory[];
  /** Of one card: those to pick from, and the bounds of what a customer types. */
  amounts?: { data?: readonly number[]; min?: number; max?: number };
  max_quantity?: number;
}

/** What the order form hands to the checkout. */
export interface GiftCardOrderDraft {
  selectedTheme: GiftCardTheme;
  forSelf: boolean;
  /** The amount was typed rather than picked. */
  amountCustomized: boolean;
  /** Of one card. */
  giftCardAmount: number;
  qty: number;
  receiverName: string;
  receiverEmail: string;
  currency_code: string;
}

export interface GiftCardBuyRequest {
  amount: number;
  currency_code: string;
  quantity: number;
  theme_code: string;
  delivery_option: 1;
  receiver_email: string;
  receiver_name: string;
  is_for_self: boolean;
}

export interface GiftCardPurchase {
  client_secret: string;
  order_id: string;
}

export interface GiftCardOrderItem {
  reference_nr: string;
  amount?: number;
  expiry_date?: string;
  receiver_email?: string;
  receiver_name?: string;
  /** Ready to be sent on. It may hold the card's code. */
  share_details?: string;
  theme_details?: { image_url?: string };
}

export interface GiftCardOrder {
  order_nr: string;
  /** Servers that don't say it tell a finished order by its cards. */
  order_status?: "completed" | "pending" | "failed";
  purchased_on?: string;
  /** Of all cards together. */
  total_amount?: number;
  quantity?: number;
  payment_details?: { card_type?: string; card_masked?: string };
  giftcard_list?: readonly GiftCardOrderItem[];
  /** The design, in lists of orders. */
  theme_details?: { image_url?: string };
}

export interface GiftCardOrderFilter {
  /** "" for all orders. */
  key: string;
  name: string;
}

export interface GiftCardOrderFilters {
  filters?: readonly GiftCardOrderFilter[];
}

export interface GiftCardOrderPage {
  orders?: readonly GiftCardOrder[];
  total_pages?: number;
}
