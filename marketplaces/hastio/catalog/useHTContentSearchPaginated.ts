import { useCallback, useEffect } from "react";
import { usePages } from "../../../src/api/usePages";
import { EventEmitter } from "../../../src/links/EventEmitter";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { ScreenState } from "../../../src/store/states";
import { showFeedBack } from "../kit/showFeedBack";
import { HTCatalogService, type HTContentSearch } from "./HTCatalogService";
import { widgetsOf } from "./widgetsOf";

const STORES_PER_PAGE = 30;

/** Rows for the customer's address, page by page. They are loaded anew when that changes. */
export function useHTContentSearchPaginated(search: HTContentSearch, navigator: ScreenNavigator) {
  const tell = useCallback((message: string) => showFeedBack(navigator, message), [navigator]);
  const pages = usePages(
    async (page) => {
      const { data } = await HTCatalogService.getContentSearch({ ...search, page, limit: STORES_PER_PAGE });
      // Some servers have a page more than they count.
      return { data: { totalPages: (data.nbPages ?? page) + 1, widgets: widgetsOf(data) } };
    },
    ({ widgets }) => widgets,
    tell,
  );
  const { entries, screenState, message, isLoadingPage, load, loadNextPage } = pages;
  const reload = useCallback(() => void load(), [load]);
  useEffect(() => {
    const subscription = EventEmitter.onCatalogReload(reload);
    return () => subscription.remove();
  }, [reload]);
  const hasFailed = screenState === ScreenState.ERROR;
  useEffect(() => {
    if (hasFailed) tell(message);
  }, [hasFailed, message, tell]);

  return {
    /** Absent until the first page is there. */
    data: screenState === ScreenState.SUCCESS ? entries : undefined,
    isLoading: screenState === ScreenState.LOADING || isLoadingPage,
    /** Why there is nothing to show. */
    error: hasFailed ? message : "",
    loadMore: loadNextPage,
    reload,
  };
}
