export interface GroceryDeal {
  deal_price: number;
  discount_percentage?: number;
}

/** One way to buy a product: which size, and how fresh. */
export interface GroceryOffer {
  psku_code: string;
  expiry_level?: string | number | null;
  /** The most that one cart may hold. */
  max_qty?: number;
  price?: number;
  deal?: GroceryDeal | null;
}

export interface GroceryVariant extends GroceryOffer {
  /** The size, and the price of a unit, as they are shown. */
  variant_value?: string;
  cost_per_unit?: string;
}

/** A product as its sheet shows it. */
export interface GroceryProductDetailData extends GroceryOffer {
  sku: string;
  name?: string;
  title?: string;
  brand?: string;
  /** For members. */
  zarnone_price?: number | null;
  image_keys?: readonly string[];
  /** Text with mark-up. */
  long_description?: string;
  pills?: readonly { value: string }[];
  specifications?: readonly { name: string; value: string }[];
  /** The sizes. The one with the product's own `psku_code` is shown first. */
  variants?: readonly GroceryVariant[];
}
