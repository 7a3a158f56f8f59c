import { useCallback, useEffect } from "react";
import { usePages } from "../../../src/api/usePages";
import { EventEmitter } from "../../../src/links/EventEmitter";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { ScreenState } from "../../../src/store/states";
import { showFeedBack } from "../kit/showFeedBack";
import { told } from "../tellFailure";
import { HTCatalogService, type HTContentSearch } from "./HTCatalogService";
import { widgetsOf } from "./widgetsOf";

const STORES_PER_PAGE = 30;

/** Rows for the customer's address, page by page. They are loaded anew when that changes. */
export function useHTContentSearchPaginated(search: HTContentSearch, navigator: ScreenNavigator) {
  const pages = usePages(
    async (page) => {
      const asked = HTCatalogService.getContentSearch({ ...search, page, limit: STORES_PER_PAGE });
      const { data } = await (page > 1 ? asked : told(navigator, asked));
      // Some servers have a page more than they count.
      return { data: { totalPages: (data.nbPages ?? page) + 1, widgets: widgetsOf(data) } };
    },
    ({ widgets }) => widgets,
    (message) => showFeedBack(navigator, message),
  );
  const { entries, screenState, message, isLoadingPage, load, loadNextPage } = pages;
  const reload = useCallback(() => void load(), [load]);
  useEffect(() => {
    const subscription = EventEmitter.onCatalogReload(reload);
    return () => subscription.remove();
  }, [reload]);

  return {
    /** Absent until the first page is there. */
    data: screenState === ScreenState.SUCCESS ? entries : undefined,
    isLoading: screenState === ScreenState.LOADING || isLoadingPage,
    /** Why there is nothing to show. */
    error: screenState === ScreenState.ERROR ? message : "",
    loadMore: loadNextPage,
    reload,
  };
}
