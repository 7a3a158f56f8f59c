export const CustomerReviewsConstants = Object.freeze({
  MAX_RATING: 5,
  /** Shown by a list that stands in a page. */
  SHORT_LIST_RECORDS: 4,
  /** Stands for every language. */
  ALL_LANGUAGES: "xx",
});

export const ReviewsType = Object.freeze({ Product: "product", Seller: "seller", Delivery: "delivery" });
export type ReviewsType = (typeof ReviewsType)[keyof typeof ReviewsType];
