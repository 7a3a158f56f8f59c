import type { CustomerReviewsData, ReviewsByLanguage } from "./CustomerReviewsData";

/** Explains a rating, a badge or a metric of the same id. */
export interface SellerTooltip {
  id: string;
  icon?: string;
  title?: string;
  description?: string;
}

export interface SellerMetric {
  id: string;
  title?: string;
  /** Per cent. */
  value?: number;
}

export interface SellerBadge {
  id: string;
  title?: string;
  icon?: string;
}

/** How a seller presents itself, and how it does. */
export interface SellerProfileData {
  sellerName?: string;
  location?: string;
  contact?: string;
  email?: string;
  /** As its trade licence names it. */
  legalName?: string;
  joiningDate?: string;
  rating?: {
    id?: string;
    partnerRating?: number;
    positiveSellerRating?: number;
    totalRating?: number;
    breakdown?: CustomerReviewsData["breakdown"];
  };
  /** Customers of the last 90 days. */
  uniqueCustomers?: number;
  partnerMetric?: readonly SellerMetric[];
  badgesNew?: readonly SellerBadge[];
  assets?: { logo?: string; banner?: string };
  tooltips?: readonly SellerTooltip[];
  reviewsSnapshot?: ReviewsByLanguage;
}
