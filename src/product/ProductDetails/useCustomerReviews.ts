import { useCallback, useEffect, useRef, useState } from "react";
import type { CustomerReviewsData } from "../../reviews/CustomerReviewsData";
import { ReviewUtil } from "../../reviews/ReviewUtil";
import type { ProductReviews } from "../ProductDetailData";
import { getCustomerReviews } from "../reviewsOfProduct";

/** The product's reviews in the customer's language. The second value reads them again after it has changed. */
export function useCustomerReviews(reviews: ProductReviews | undefined) {
  const [customerReviews, setCustomerReviews] = useState<CustomerReviewsData>();
  const latest = useRef(reviews);
  latest.current = reviews;
  const isMounted = useRef(true);

  const read = useCallback(async () => {
    const language = await ReviewUtil.getPreferredLanguage();
    if (isMounted.current) setCustomerReviews(latest.current && getCustomerReviews(latest.current, language));
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another product has reviews of its own
  useEffect(() => {
    isMounted.current = true;
    void read();
    return () => {
      isMounted.current = false;
    };
  }, [read, reviews]);

  return [customerReviews, read] as const;
}
