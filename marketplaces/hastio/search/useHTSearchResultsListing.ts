import { useCallback, useMemo, useRef } from "react";
import { usePages } from "../../../src/api/usePages";
import { ScreenState } from "../../../src/store/states";
import { HTCatalogService, type HTContentSearch } from "../catalog/HTCatalogService";
import type { HTGroupedStore } from "../catalog/HTWidgetData";

const STORES_PER_PAGE = 20;

/** The stores in which something was found, page by page. They can be narrowed down to one kind of goods. */
export function useHTSearchResultsListing(search: HTContentSearch) {
  const selected = useRef<string>(undefined);
  const pages = usePages(
    async (page) => {
      const { data } = await HTCatalogService.getContentSearch<HTGroupedStore>({
        ...search,
        ...(selected.current && { "f[super_category_code]": selected.current }),
        page,
        limit: STORES_PER_PAGE,
      });
      return { data: { ...data, totalPages: data.nbPages } };
    },
    ({ results }) => results,
  );
  const { answer, entries, screenState, message, load, loadNextPage } = pages;
  const reload = useCallback(() => void load(), [load]);
  const handleSelectSuperCategory = useCallback(
    (code: string) => {
      selected.current = selected.current === code ? undefined : code;
      reload();
    },
    [reload],
  );

  const isFirstPage = screenState === ScreenState.LOADING;
  const groupedStores = useMemo(() => {
    // A store may come once more on a later page.
    const stores = new Map(entries.map((store) => [store.storeCode, store]));
    return isFirstPage ? [] : [...stores.values()];
  }, [entries, isFirstPage]);
  return {
    superCategories: answer?.superCategories ?? [],
    groupedStores,
    isLoading: isFirstPage,
    /** For the foot of the list. */
    pages,
    /** Why there is nothing to show. */
    error: screenState === ScreenState.ERROR ? message : "",
    reload,
    selectedSuperCategoryCode: selected.current,
    /** The same code once more brings back all. */
    handleSelectSuperCategory,
    handleLoadMore: useCallback(() => void loadNextPage(), [loadNextPage]),
  };
}
