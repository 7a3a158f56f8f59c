/** A restaurant as lists hold it. */
export interface FoodOutlet {
  outletCode: string;
  name: string;
  logoImageKey?: string;
  bannerImageKey?: string;
  cuisines?: readonly string[];
  tag?: string;
  ratingScore?: number;
  ratingCount?: number;
  priceRange?: string;
  isOperating?: boolean;
  delivery?: { time?: string | number; fee?: number; tag?: string; iconUrl?: string };
}
