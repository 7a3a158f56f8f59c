/*
 * Gathers what the seller screen shows from two independent requests and the customer's preferred
 * review language. The first request alone supplies the screen's state, message and reload; the
 * top products are simply undefined until they arrive.
 */
import { useCallback, useEffect, useMemo, useState } from "react";
import { useAPI } from "../../api/useAPI";
import { CatalogService } from "../../catalog/CatalogService";
import { CustomerReviewsConstants } from "../../reviews/CustomerReviewsConstants";
import { ReviewsService } from "../../reviews/ReviewsService";
import { ReviewUtil } from "../../reviews/ReviewUtil";
import { present } from "../../utils/present";
import { getSellerReviews } from "./getSellerReviews";

const getTopProducts = (partnerCode: string) =>
  CatalogService.getCatalogData({ filterKey: [partnerCode], limit: 10 });

/** How a seller presents itself and does, its reviews in the customer's language, and what it sells most. */
export function useSellerProfile(idPartner: string) {
  const [answer, screenState, message, mounted, load] = useAPI(ReviewsService.getSellerInfos, { idPartner });
  // They come later or not at all: nobody waits for them.
  const [topProducts] = useAPI(getTopProducts, idPartner);
  // Reviews are picked for all languages until the preferred one has been read.
  const [language, setLanguage] = useState<string>(CustomerReviewsConstants.ALL_LANGUAGES);
  const readLanguage = useCallback(async () => {
    const preferred = await ReviewUtil.getPreferredLanguage();
    // The screen may have gone during the wait.
    if (mounted.current) setLanguage(preferred);
  }, [mounted]);
  useEffect(() => void readLanguage(), [readLanguage]);

  // Without the memo, a missing answer would give a new empty object on each render, and the
  // reviews below would be worked out again each time.
  const profile = useMemo(() => answer ?? {}, [answer]);
  const customerReviews = useMemo(() => getSellerReviews(profile, language), [profile, language]);
  return {
    profile,
    screenState,
    message,
    load,
    products: topProducts ? present(topProducts.hits) : undefined,
    customerReviews,
    readLanguage,
  };
}
