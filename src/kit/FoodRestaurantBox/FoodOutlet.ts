/** A restaurant as lists hold it. */
export interface FoodOutlet {
  outletCode: string;
  /** Favourites are kept by it. */
  restaurantCode?: string;
  name: string;
  /** Keys of the picture service. */
  logoImageKey?: string;
  bannerImageKey?: string;
  cuisines?: readonly string[];
  tag?: string;
  ratingScore?: number;
  ratingCount?: number;
  /** One sign of money for each level. */
  priceRange?: string;
  /** "open", or nothing, while it takes orders. */
  operatingStatusCode?: string;
  /** Of a restaurant that pays for its place. */
  ad?: { id?: string };
  /** `time` in minutes, such as "25-35". */
  delivery?: { time?: string | number; fee?: number; tag?: string; iconUrl?: string };
}
