/** A product of a listing or of a page module. */
export interface CatalogHit {
  sku?: string;
  sku_config?: string;
  offer_code?: string;
  url?: string;
  name?: string;
  brand?: string;
  image_key?: string;
  price?: number;
  sale_price?: number | null;
  flags?: readonly string[];
  is_buyable?: boolean;
  product_rating?: { value: number; count: number };
  /** Text with mark-up. */
  discount_tag_title?: string;
  discount_tag_count?: number;
  /** The same product in other delivery modes. */
  instant?: { sku?: string; link_url?: string };
  dartex?: { sku_config?: string; offer_code?: string };
  express?: { sku_config?: string; offer_code?: string };
}
