import type { ProductRow } from "../../../../src/cms/products/ProductCarouselModule";
import type { CatalogHit } from "../../../../src/kit/ProductBox/CatalogHit";

/** What a tile says and what its stepper counts. */
export interface MiniItem {
  sku?: string;
  pskuCode?: string;
  expiryLevel?: string | number | null;
  imageKey?: string;
  title?: string;
  maxQty?: number;
  price?: number;
  dealPrice?: number | null;
}

/** What is bought again and again: pictures, and plus and minus. */
export interface MiniCarousel extends ProductRow {
  title?: string;
  linkText?: string;
  linkUrl?: string;
  /** The link's. */
  buttonColor?: string;
  /** How many tiles fit across the screen. */
  numPerView?: number;
  /** Beside the header. */
  innerSpacing?: number;
  /** Without a `productUrl`. */
  items?: readonly MiniItem[];
}

const itemOf = (product: CatalogHit): MiniItem => ({
  sku: product.sku,
  pskuCode: product.psku_code,
  expiryLevel: product.expiry_level,
  imageKey: product.image_key,
  title: product.name,
  maxQty: product.max_qty,
  price: product.price,
  dealPrice: product.deal?.deal_price,
});

/** Nothing where the row names no products at all. */
export const itemsOf = (
  row: MiniCarousel,
  products: readonly CatalogHit[],
): readonly MiniItem[] | undefined =>
  row.productUrl || products.length > 0 ? products.map(itemOf) : row.items;
