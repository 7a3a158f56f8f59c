import { useCallback, useEffect, useRef, useState } from "react";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { showGenericError } from "../api/showGenericError";
import type { CatalogHit } from "../kit/ProductBox";
import { ScreenState } from "../store/states";
import { isRecord } from "../utils/isRecord";
import { present } from "../utils/present";
import { useLatest } from "../utils/useLatest";
import { withoutNulls } from "../utils/withoutNulls";
import type { WishlistItemsPage } from "./WishlistService";

interface Loaded<Page> {
  screenState: ScreenState;
  /** What the first page says of the whole list. */
  first?: Page;
  items: readonly CatalogHit[];
  /** The last page that has come. */
  page: number;
  isLoadingPage: boolean;
  /** Why the next page is missing. */
  pageError?: string;
  /** Of the first page. */
  failure?: unknown;
}

/**
 * The products of a list, page by page. `load` begins anew, `loadNextPage` is for the end of what is shown and
 * asks for no page twice. `onPage` hears of every page that comes.
 */
export function useWishlistPages<Page extends WishlistItemsPage>(
  fetch: (page: number) => Promise<{ data: Page }>,
  onPage?: (page: Page) => void,
) {
  const [loaded, setLoaded] = useState<Loaded<Page>>({
    screenState: ScreenState.LOADING,
    items: [],
    page: 1,
    isLoadingPage: false,
  });
  const latest = useLatest({ fetch, onPage });
  const fetchPage = useCallback(async (page: number) => {
    const { data } = await latest.current.fetch(page);
    // A web page, such as that of a hotel's network, is no answer.
    if (!isRecord(data)) throw new Error("No list");
    return withoutNulls(data);
  }, []);
  /** Answers to an earlier beginning, or for a view that is gone, are dropped. */
  const turn = useRef(0);
  const asked = useRef(1);

  const load = useCallback(async () => {
    turn.current += 1;
    const mine = turn.current;
    asked.current = 1;
    const start = { items: [], page: 1, isLoadingPage: false };
    setLoaded({ ...start, screenState: ScreenState.LOADING });
    try {
      const data = await fetchPage(1);
      if (mine !== turn.current) return;
      setLoaded({ ...start, screenState: ScreenState.SUCCESS, first: data, items: present(data.items) });
      latest.current.onPage?.(data);
    } catch (failure) {
      if (mine === turn.current) setLoaded({ ...start, screenState: ScreenState.ERROR, failure });
    }
  }, [fetchPage]);

  useEffect(() => {
    void load();
    return () => {
      turn.current += 1;
    };
  }, [load]);

  const loadNextPage = async () => {
    const next = loaded.page + 1;
    if (asked.current >= next || next > (loaded.first?.totalNumberOfPages ?? 1)) return;
    asked.current = next;
    const mine = turn.current;
    setLoaded((before) => ({ ...before, isLoadingPage: true, pageError: undefined }));
    let more: Partial<Loaded<Page>> = {};
    try {
      const data = await fetchPage(next);
      more = { page: next, items: [...loaded.items, ...present(data.items)] };
      if (mine === turn.current) latest.current.onPage?.(data);
    } catch (failure) {
      const pageError = getDefaultApiError(failure);
      more = { pageError };
      showGenericError(pageError);
      if (mine === turn.current) asked.current = loaded.page;
    }
    if (mine === turn.current) setLoaded((before) => ({ ...before, ...more, isLoadingPage: false }));
  };

  return { ...loaded, load, loadNextPage };
}
