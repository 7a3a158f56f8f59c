import { CustomerReviewsConstants } from "../reviews/CustomerReviewsConstants";
import type { CustomerReviewsData } from "../reviews/CustomerReviewsData";
import { reviewsIn } from "../reviews/reviewsIn";
import { amountOf } from "../utils/amountOf";
import type { ProductReviews } from "./ProductDetailData";

/** Empty while nobody has rated the product. */
export type OverallRating = Partial<Record<"count" | "score" | "maxScore", number>>;

export function getOverallRating({ summary }: ProductReviews = {}): OverallRating {
  const count = amountOf(summary?.ratingCount);
  return count > 0
    ? { count, score: amountOf(summary?.averageRating), maxScore: CustomerReviewsConstants.MAX_RATING }
    : {};
}

/** What customers wrote in a language, or in any where nobody wrote in it. Nothing without a rating. */
export function getCustomerReviews(
  reviews: ProductReviews,
  language: string,
): CustomerReviewsData | undefined {
  const { summary, comments } = reviews;
  const entry = reviewsIn(language, comments);
  if (!entry || !summary || !amountOf(summary.averageRating)) return undefined;
  return {
    list: entry.reviews,
    summary: {
      rating: summary.averageRating,
      count: summary.ratingCount,
      commentCount: summary.commentCount,
    },
    breakdown: [],
    languages: [],
  };
}
