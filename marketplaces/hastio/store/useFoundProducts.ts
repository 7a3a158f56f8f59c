import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { HTContentSearch } from "../catalog/HTCatalogService";
import type { HTGroupedStore } from "../catalog/HTWidgetData";
import { useHTPaginatedProducts } from "./useHTPaginatedProducts";

const PER_PAGE = 10;

/** All that was found in a store. Some of it came with the store. */
export function useFoundProducts(
  { storeCode, products: first = [] }: HTGroupedStore,
  filters: Omit<HTContentSearch, "type">,
  navigator: ScreenNavigator,
) {
  const { data, hasMore, pages, loadMoreProducts } = useHTPaginatedProducts({
    ...filters,
    data: first,
    navigator,
    page: Math.floor(first.length / PER_PAGE) + 1,
    "f[store_code]": storeCode,
  });
  return {
    // The last page that is there may hold some of them again.
    products: [...new Map(data?.map((product) => [product.productCode, product])).values()],
    pages,
    loadMore: () => hasMore && void loadMoreProducts(),
  };
}
