import type { VariantGroup } from "../Variants";

/** The same product, sold another way. */
export interface DeliveryAlternative {
  /** When it would come, with mark-up. */
  estimation_text?: string;
  price?: number;
  sale_price?: number | null;
}

/** A product of a listing or of a page module. */
export interface CatalogHit {
  sku?: string;
  sku_config?: string;
  offer_code?: string;
  url?: string;
  name?: string;
  /** In its place, among the goods of the instant marketplace. */
  title?: string;
  brand?: string;
  image_key?: string;
  /** More than one for a product that should be seen from all sides before it is opened. */
  image_keys?: readonly string[];
  /** What it can be chosen by. */
  groups?: readonly VariantGroup[];
  price?: number;
  sale_price?: number | null;
  flags?: readonly string[];
  is_buyable?: boolean;
  not_buyable_reason?: string;
  product_rating?: { value: number; count?: number };
  is_ad?: boolean;
  is_bestseller?: boolean;
  nudges?: readonly { text: string }[];
  deal_tag?: { text: string; tag_color?: string; tag_text_color?: string };
  estimated_delivery_date?: string;
  recommendationToken?: string;
  /** The least that can be ordered. */
  stock_minimum_quantity?: number;
  /** Text with mark-up. */
  discount_tag_title?: string;
  discount_tag_count?: number;
  /** Of an ad: what its server counts it by. */
  view_urls?: readonly string[];
  click_urls?: readonly string[];
  /** There is a model to look at from all sides. */
  show_3d?: boolean;
  /** The same product in other delivery modes. */
  instant?: DeliveryAlternative & { sku?: string; link_url?: string };
  dartex?: DeliveryAlternative & { sku_config?: string; offer_code?: string };
  express?: DeliveryAlternative & { sku_config?: string; offer_code?: string };

  /** On a wishlist: whether it may go to the cart from there. */
  show_wishlist_atc?: boolean;

  /** Daily goods only. */
  psku_code?: string;
  /** How fresh it is, in the server's own terms. */
  expiry_level?: string | number | null;
  /** The most that one cart may hold. */
  max_qty?: number;
  /** How many there are, where groceries' first generation says so. */
  stock?: number;
  size_info?: string;
  /** When it comes, in the words of the first generation's server. */
  estimated_delivery?: string;
  /** What that server says about it, by names such as "Item Count". */
  plp_specifications?: Readonly<Record<string, string | undefined>> | null;
  expiry_tag?: string;
  sale_tag?: string;
  deal?: { deal_price?: number } | null;
  /** For members. */
  zarnone_price?: number;
  /** The sizes, as they are shown. */
  variants?: readonly { variant_value?: string }[];
  subscription_text?: string;
  /** What a subscription saves, in percent: at first, and later on. */
  sub_discount?: { stages?: readonly number[] };
  /** What is worth knowing about a grocery, such as "organic". */
  badges?: readonly string[];
  deal_expires?: string;
}
