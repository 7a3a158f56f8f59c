/*
 * Turns a seller's profile into the data that CustomerReviews shows, with the reviews picked by
 * language.
 */
import type { CustomerReviewsData } from "../../reviews/CustomerReviewsData";
import { reviewsIn } from "../../reviews/reviewsIn";
import type { SellerProfileData } from "../../reviews/SellerProfileData";

/** The seller's reviews in short. Nothing without a rating. */
export function getSellerReviews(
  { rating, reviewsSnapshot }: SellerProfileData,
  language: string,
): CustomerReviewsData | undefined {
  const snapshot = reviewsIn(language, reviewsSnapshot);
  // A partnerRating of 0 counts as no rating, just like a missing one, and a language without a
  // snapshot gives nothing either.
  if (!snapshot || !rating?.partnerRating) return undefined;
  return {
    list: snapshot.reviews,
    summary: { rating: rating.partnerRating, count: rating.totalRating, commentCount: snapshot.count },
    breakdown: rating.breakdown,
    languages: [],
  };
}
