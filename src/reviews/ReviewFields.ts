/**
 * The names that only the review service's own server fixes: what its lists say of a review, and what a report of one
 * holds. For a server with other names change them here; docs/server/reviews.md says more of each.
 */
export const ReviewFields = {
  id: "uid",
  date: "createdAt",
  title: "title",
  photos: "imageUrls",
  helpfulCount: "helpfulCount",
  isVerified: "isVerifiedPurchase",
  reportedId: "uid",
} as const;
