import { useEffect, useState } from "react";
import { Recommendation, type RecommendedList } from "../../analytics/Recommendation";
import { withoutNulls } from "../../utils/withoutNulls";
import type { ProductData } from "../ProductDetailData";

const none: RecommendedList = { products: [] };

/** What else may suit whoever looks at the product. Asked for once; without an answer the lists stay empty. */
export function useRecommendedProducts({ context }: ProductData) {
  const [lists, setLists] = useState({
    similarProductsData: none,
    sameBrandProductsData: none,
    sponsoredProductsData: none,
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: they stay while the customer tries other colours
  useEffect(() => {
    let isMounted = true;
    const parameters = { event: Recommendation.EVENTS.PAGE_DETAIL, ...context };
    Recommendation.getRecommendedProductsPDP("page-detail", parameters)
      .then((answer) => {
        const given = withoutNulls(answer);
        const listOf = (list?: Partial<RecommendedList> | null): RecommendedList =>
          Array.isArray(list?.products) ? { ...list, products: list.products } : none;
        if (!isMounted) return;
        setLists({
          similarProductsData: listOf(given.similarProductsData),
          sameBrandProductsData: listOf(given.sameBrandProductsData),
          sponsoredProductsData: listOf(given.sponsoredProductsData),
        });
      })
      .catch(() => undefined);
    return () => {
      isMounted = false;
    };
  }, []);
  return lists;
}
