import type { ReviewFields } from "./ReviewFields";

export interface CustomerReviewRecord {
  [ReviewFields.id]?: string;
  rating?: number;
  displayName?: string;
  comment?: string;
  [ReviewFields.title]?: string;
  /** As ISO text. */
  [ReviewFields.date]?: string;
  [ReviewFields.isVerified]?: boolean;
  /** Addresses. */
  [ReviewFields.photos]?: readonly string[];
  [ReviewFields.helpfulCount]?: number;
}

/** How many gave a number of stars. */
export interface RatingCount {
  rating: number;
  count: number;
}

/** A list of reviews, of the server or made by a page from its own answer. */
export interface CustomerReviewsData {
  list?: readonly CustomerReviewRecord[];
  summary?: { rating?: number; count?: number; commentCount?: number };
  breakdown?: readonly RatingCount[];
  /** In which there are reviews, each with its own name. */
  languages?: readonly { key: string; label: string }[];
  pagination?: { page?: number; totalPages?: number };
}

/** The written reviews by language, "xx" for all of them. */
export type ReviewsByLanguage = Readonly<
  Record<string, { count?: number; reviews?: readonly CustomerReviewRecord[] } | null | undefined>
>;
