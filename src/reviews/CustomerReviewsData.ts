export interface CustomerReviewRecord {
  id?: string | number;
  rating?: number;
  displayName?: string;
  title?: string;
  comment?: string;
  /** As it is to be shown. */
  date?: string;
  isVerifiedPurchase?: boolean;
  imageUrls?: readonly string[];
}

/** A list of reviews, of the server or made by a page from its own answer. */
export interface CustomerReviewsData {
  list?: readonly CustomerReviewRecord[];
  summary?: { rating?: number; count?: number; commentCount?: number };
  /** How many gave each number of stars. */
  breakdown?: readonly { rating: number; count: number }[];
  languages?: readonly string[];
  pagination?: { page?: number; totalPages?: number };
}

/** The written reviews by language, "xx" for all of them. */
export type ReviewsByLanguage = Readonly<
  Record<string, { count?: number; reviews?: readonly CustomerReviewRecord[] } | null | undefined>
>;
