/*
 * Loads further pages of products and appends them to those it started with. What is shown lives
 * in state, while the page to ask for and the lock against parallel loads live in a ref. A load
 * reads the ref, asks for one page, moves the ref on and then updates the state.
 */
import { useCallback, useRef, useState } from "react";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { present } from "../../../src/utils/present";
import { useIsHere } from "../../../src/utils/useIsHere";
import { useLatest } from "../../../src/utils/useLatest";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { HTCatalogService, type HTContentSearch } from "../catalog/HTCatalogService";
import type { HTProductData } from "../catalog/HTProductData";
import { HTWidgetType } from "../codes";
import { showFeedBack } from "../kit/showFeedBack";
import { tellFailure } from "../tellFailure";

interface Options extends Omit<HTContentSearch, "type" | "limit"> {
  /** Those that are shown already. */
  data?: readonly HTProductData[];
  navigator?: ScreenNavigator;
}

const PER_PAGE = 10;

/** Further products of a store, ten at a time. */
export function useHTPaginatedProducts({ data: first, navigator, page: firstPage = 1, ...filters }: Options) {
  // The starting products and page are read at the first render; later changes to these options
  // have no effect on the list.
  const [state, setState] = useState({
    data: first,
    isLoading: false,
    error: "",
    page: firstPage,
    hasMore: true,
  });
  // Kept in a ref so that loadMoreProducts stays the same function when filters change. The next
  // page uses the new filters, but the list isn't begun again.
  const latestFilters = useLatest(filters);
  // State would lag behind: two calls before the next render would both see isLoading as false and
  // load the same page twice. The ref changes at once.
  const progress = useRef({ page: firstPage, isLoading: false });
  const isHere = useIsHere();
  // An empty list counts as having products here; undefined alone does not.
  const hasProducts = useLatest(state.data !== undefined);

  const loadMoreProducts = useCallback(async (): Promise<void> => {
    const { current } = progress;
    if (current.isLoading) return;
    current.isLoading = true;
    setState((last) => ({ ...last, isLoading: true, error: "" }));
    try {
      const { page } = current;
      const { data } = await HTCatalogService.getContentSearch<HTProductData>({
        ...latestFilters.current,
        limit: PER_PAGE,
        type: "product",
        page,
      });
      // Moved on only after an answer, so when page 2 fails the next call asks for page 2 again.
      current.page = page + 1;
      const entries = present(withoutNulls(data)?.results);
      const products = entries.filter(({ type }) => type === HTWidgetType.ProductModule);
      if (!isHere()) return;
      // hasMore goes by nbPages if given: with 3 pages, page 2 leaves more and page 3 doesn't.
      // Otherwise it counts entries before the filter, so a page of other modules doesn't end the
      // list.
      setState((last) => ({
        data: [...(last.data ?? []), ...products],
        isLoading: false,
        error: "",
        page: page + 1,
        hasMore: data.nbPages === undefined ? entries.length > 0 : page < data.nbPages,
      }));
    } catch (failure) {
      if (!isHere()) return;
      const error = getDefaultApiError(failure);
      setState((last) => ({ ...last, isLoading: false, error }));
      // Without any products the screen says it.
      if (hasProducts.current) showFeedBack(navigator, error);
      else tellFailure(navigator, failure);
    } finally {
      // Runs after the early returns above too, so the lock is released on each way out.
      current.isLoading = false;
    }
  }, [isHere, navigator]);

  return {
    ...state,
    loadMoreProducts,
    /** For the foot of their list. */
    pages: { isLoadingPage: state.isLoading, pageError: state.error, loadNextPage: loadMoreProducts },
  };
}
