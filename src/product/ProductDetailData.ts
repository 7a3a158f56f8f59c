import type { DailySubscriptionOffer } from "../../marketplaces/daily/first/subscriptions/DailySubscriptionData";
import type { PageEnvelope } from "../catalog/CatalogPageData";
import type { CmsSection } from "../cms/CmsPage";
import type { DealTagData } from "../kit/DealTag";
import type { ReviewsByLanguage } from "../reviews/CustomerReviewsData";

export interface NudgeData {
  text: string;
  /** The address of a picture. */
  icon?: string;
  text_color?: string;
}

/** A coupon that an offer can be bought with. Its texts have mark-up. */
export interface ProductCouponTag {
  discount_tag_title?: string;
  discount_tag_code?: string;
  discount_code_display_text?: string;
  /** The path of all products that it covers. */
  discount_canonical_url?: string;
  /** Its terms, one by one. */
  discount_messages?: readonly string[];
}

/** Something that comes free with an offer. */
export interface FreebieData {
  sku?: string;
  offer_code?: string;
  image_key?: string;
  brand?: string;
  title?: string;
  description?: string;
  /** What it would cost by itself. */
  price?: number;
}

export interface ShippingPreference {
  code?: string;
  /** The address of a picture. */
  icon?: string;
  /** Text with mark-up. */
  description?: string;
  /** What groceries' first generation says about it above the page. `message` has mark-up. */
  header?: { message?: string; bg_color?: string };
}

export interface CashbackDescription {
  /** Text with mark-up. */
  message?: string;
  show_vip_icon?: boolean;
  show_cobrand_icon?: boolean;
}

/** A line of the import fees. */
export interface FeeRow {
  label?: string;
  value?: string;
  is_total?: boolean;
}

/** One of the seller's figures, or a badge; its `metric` says how it is shown. */
export interface SellerMetric {
  metric?: string;
  title?: string;
  value?: number;
  icon?: string;
  color?: string;
}

/** What an offer says about its terms. The product may say it for all of its offers. */
export interface OfferTerms {
  /** Of the coupon that is switched on for one offer. */
  zuvira_message?: string;
  /** The codes of the payment methods that divide the price. */
  payments?: readonly string[];
  vip_cashback_description?: CashbackDescription;
  cobrand_cashback_description?: CashbackDescription;
  trade_in_enabled?: boolean;
  offer_badges?: readonly { title: string; icon?: string }[];
  /** That it can be collected from a locker. */
  collection_eligible_text?: string;
  warranty?: string;
  is_returnable?: boolean;
  /** Text with mark-up, and what stands behind it. */
  shipping_fee_message?: string;
  shipping_banner_details?: { global?: readonly string[]; marketplace?: readonly string[] };
}

/** One seller's offer of one variant. */
export interface OfferData extends OfferTerms {
  offer_code: string;
  /** Of the product, in all its sizes. */
  sku_config?: string;
  /** Of the variant. */
  sku?: string;
  price?: number;
  /** What is paid; without it, `price` is. */
  sale_price?: number | null;
  /** How many can be ordered at most and at least. */
  stock?: number;
  stock_minimum_quantity?: number;
  flags?: readonly string[];
  estimated_delivery?: string;
  estimated_delivery_date?: string;
  estimated_delivery_expires?: string;
  estimated_delivery_time_slot?: string;
  delivery_icon?: string;
  freebies?: readonly FreebieData[];
  nudges?: readonly NudgeData[];
  deal_tag?: DealTagData;
  is_bestseller?: boolean;
  discount_tags?: readonly ProductCouponTag[];
  emi_value?: number | string;
  interest_percentage?: number | string;
  filter_keys?: readonly string[];
  /** The wording of the instalments, by provider. */
  bnplMaxInstallments?: { tabby?: string; tamara?: string; valu?: string };
  /** Explains the struck price. */
  was_price_source?: string;
  messages?: { stockWarning?: { message?: string } };
  /** Of goods from abroad. */
  global?: { details?: readonly FeeRow[]; disclaimer_text?: string };
  shipping_preference?: ShippingPreference;
  shipping_preferences_vip?: readonly ShippingPreference[];
  /** A deal: when it opens and ends, how many there were and how many are left. */
  deal_starts?: string;
  deal_expires?: string;
  deal_stock_gross?: number;
  deal_stock_net?: number;
  store_name?: string;
  store_code?: string;
  partner_code?: string;
  partner_ratings_sellerlab?: {
    partner_rating?: number;
    positive_seller_rating?: number;
    metrics?: readonly SellerMetric[];
    badges?: readonly SellerMetric[];
  };
  assets?: { logo?: string };
  /** The seller's own words about the offer. */
  note?: string;
}

/** A size, or the one form in which the product is sold. */
export interface ProductVariant {
  sku: string;
  variant?: string;
  offers: readonly OfferData[];
}

/** Another configuration of the product, such as a colour. */
export interface ProductOption {
  sku: string;
  name?: string;
  image_key?: string;
  offer_code?: string;
  is_available?: boolean;
}

export interface VersionGuide {
  title?: string;
  types?: readonly {
    name?: string;
    options?: readonly { icon?: string; name?: string; value?: string }[];
  }[];
}

export interface OptionGroup {
  name?: string;
  version_guide?: VersionGuide;
  options: readonly ProductOption[];
}

/** The same product with another delivery, or from another marketplace. */
export interface BuyingOptionData {
  mp_code?: string;
  code?: string;
  sku?: string;
  offer_code?: string;
  price?: number;
  sale_price?: number | null;
  /** Text with mark-up. */
  estimation_text?: string;
  link_url?: string;
  /** Nobody can bring it this way now. */
  is_overloaded?: boolean;
}

/** An offer that goes with the product. */
export interface FbtOfferData extends OfferData {
  image_key?: string;
  brand?: string;
  title?: string;
  url?: string;
}

export interface AttachmentGroup {
  code: string;
  name?: string;
  url?: string;
  options: readonly {
    sku: string;
    offer_code: string;
    title?: string;
    price?: number;
    sale_price?: number | null;
    image_key?: string;
  }[];
}

/** The plans that can be bought with each offer, by its code. */
export type Attachments = Readonly<Record<string, readonly AttachmentGroup[]>>;
/** The chosen plan's offer code, by the code of its group. */
export type SelectedAttachments = Readonly<Record<string, string>>;

/** Things that are sold together for one price, as an offer of its own. */
export interface BundleData {
  offer_code: string;
  title?: string;
  /** Text with mark-up. */
  message?: string;
  /** Of one bundle. */
  unit_price?: number;
  items?: readonly BundleItemData[];
}

export interface BundleItemData {
  sku?: string;
  title?: string;
  image_key?: string;
  quantity?: number;
  /** What it costs by itself, and in the bundle: 0 is free. */
  price?: number;
  sale_price?: number;
}

export interface ProductReviews {
  summary?: { averageRating?: number; ratingCount?: number; commentCount?: number };
  /** By language; "xx" holds them all. */
  comments?: ReviewsByLanguage;
}

export interface ProductData extends OfferTerms {
  sku: string;
  /** The offer that the server puts forward. */
  offer_code?: string;
  product_title?: string;
  brand?: string;
  brand_code?: string;
  image_keys: readonly string[];
  /** The brand's own store, and short invitations to it. */
  official_brand_store?: { url?: string; text_list?: readonly string[] };
  variants: readonly ProductVariant[];
  groups: readonly OptionGroup[];
  reviews?: ProductReviews;
  /** In short, as on tiles. */
  product_rating?: { value?: number; count?: number };
  fbt_offers: readonly FbtOfferData[];
  buying_options: readonly BuyingOptionData[];
  attachments?: Attachments;
  bundleStatic?: Readonly<Record<string, BundleData | undefined>>;
  /** Of groceries, in their first generation. */
  subscription?: DailySubscriptionOffer;
  /** Goes to the recommendation service as it came. */
  context?: Readonly<Record<string, unknown>>;
  /** Text with mark-up. */
  long_description?: string;
  feature_bullets: readonly string[];
  specifications: readonly { name?: string; value?: string }[];
  aug_reality_ios_ae?: string;
  estimated_delivery_city?: string | number;
  catalog_tag?: string;
  catalog_tag_type?: string;
  /** Sections between the blocks, each for the offers that it names. */
  cms?: { data?: readonly (CmsSection & { offer_codes?: readonly string[] })[] };
}

/** The answer for a product's path. Any of the product's lists may be missing, and its terms may stand beside it. */
export interface ProductDetailData extends PageEnvelope, OfferTerms, Pick<ProductData, "bundleStatic"> {
  type: "detail";
  product?: Partial<ProductData>;
}
