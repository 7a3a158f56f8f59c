import { I18n } from "../i18n/I18n";

export const CustomerReviewsConstants = Object.freeze({
  MAX_RATING: 5,
  /** Asked for with each page of a whole list. */
  RECORDS_PER_PAGE: 50,
  /** Shown by a list that stands in a page. */
  SHORT_LIST_RECORDS: 4,
  /** Stands for every language. */
  ALL_LANGUAGES: "xx",
  /** Each by its own name, whatever language the app speaks. */
  LANGUAGES: [
    { label: "All", key: "xx" },
    { label: "English", key: "en" },
    { label: "العربية", key: "ar" },
  ],
  SORT_VALUES: { TIME: "time", HIGH: "high", LOW: "low", HELPFUL: "helpful" },
} as const);

export type ReviewSort =
  (typeof CustomerReviewsConstants.SORT_VALUES)[keyof typeof CustomerReviewsConstants.SORT_VALUES];

export function getReviewSortOptions(): { value: ReviewSort; name: string }[] {
  const { HELPFUL, TIME, HIGH, LOW } = CustomerReviewsConstants.SORT_VALUES;
  return [
    { value: HELPFUL, name: I18n.t("rating_helpful") },
    { value: TIME, name: I18n.t("rating_recent") },
    { value: HIGH, name: I18n.t("rating_highest_first") },
    { value: LOW, name: I18n.t("rating_lowest_first") },
  ];
}

export const ReviewsType = Object.freeze({ Product: "product", Seller: "seller", Delivery: "delivery" });
export type ReviewsType = (typeof ReviewsType)[keyof typeof ReviewsType];

export const ReportReviewState = Object.freeze({ Empty: "empty", Error: "error", Success: "success" });
export type ReportReviewState = (typeof ReportReviewState)[keyof typeof ReportReviewState];

/** What became of the last vote. */
export const HelpfulReviewState = ReportReviewState;
export type HelpfulReviewState = ReportReviewState;
