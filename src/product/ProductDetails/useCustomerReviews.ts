import { useCallback, useEffect, useState } from "react";
import type { CustomerReviewsData } from "../../reviews/CustomerReviewsData";
import { ReviewUtil } from "../../reviews/ReviewUtil";
import { useIsHere } from "../../utils/useIsHere";
import { useLatest } from "../../utils/useLatest";
import type { ProductReviews } from "../ProductDetailData";
import { getCustomerReviews } from "../reviewsOfProduct";

/** The product's reviews in the customer's language. The second value reads them again after it has changed. */
export function useCustomerReviews(reviews: ProductReviews | undefined) {
  const [customerReviews, setCustomerReviews] = useState<CustomerReviewsData>();
  const latest = useLatest(reviews);
  const isHere = useIsHere();

  const read = useCallback(async () => {
    const language = await ReviewUtil.getPreferredLanguage();
    if (isHere()) setCustomerReviews(latest.current && getCustomerReviews(latest.current, language));
  }, [isHere]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another product has reviews of its own
  useEffect(() => void read(), [read, reviews]);

  return [customerReviews, read] as const;
}
