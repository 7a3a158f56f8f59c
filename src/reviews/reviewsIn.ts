import { amountOf } from "../utils/amountOf";
import { CustomerReviewsConstants } from "./CustomerReviewsConstants";
import type { ReviewsByLanguage } from "./CustomerReviewsData";

/** What is written in a language, or in any where nobody wrote in it. */
export function reviewsIn(language: string, reviews?: ReviewsByLanguage) {
  const own = reviews?.[language];
  return own && amountOf(own.count) ? own : reviews?.[CustomerReviewsConstants.ALL_LANGUAGES];
}
