/*
 * Loads a listing's brands and keeps what the screen shows of them apart from the bookkeeping of
 * pages. The state holds what is drawn; the paging ref holds the text, the next page and whether
 * more may be asked for. Both loadBrands and getPage go through ask, which numbers its requests
 * and lets only the newest one write. They differ in how they fail: the first turns the whole
 * screen into an error, the second keeps the brands and shows a message.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import { getDefaultApiError } from "../../../api/getDefaultApiError";
import { showGenericError } from "../../../api/showGenericError";
import { ScreenState } from "../../../store/states";
import { debounce } from "../../../utils/debounce";
import { present } from "../../../utils/present";
import type { Brand } from "../../CatalogPageData";
import { CatalogService } from "../../CatalogService";

interface Brands {
  screenState: ScreenState;
  message: string;
  popularBrands: readonly Brand[];
  regularBrands: readonly Brand[];
  isLoading: boolean;
}

const untilTyped = 100;

/** A brand without a name is nothing to choose. */
const named = (brands: readonly Brand[] | undefined) => present(brands).filter(({ name }) => name);

/** The brands of a listing, page by page, all of them or those that match a text. */
export function useBrands(canonicalUrl = "/") {
  const [brands, setBrands] = useState<Brands>({
    screenState: ScreenState.LOADING,
    message: "",
    popularBrands: [],
    regularBrands: [],
    isLoading: false,
  });
  // A ref, because callbacks must see a change at once and not after the next render. Here page is
  // the one to ask for next.
  const paging = useRef({ searchTerm: "", page: 1, isLastPageReached: false, isLoading: false });
  /** Answers to an earlier text are dropped, or its brands would mix with those of the newest. */
  const turn = useRef(0);
  const change = useCallback((changes: Partial<Brands>) => setBrands((now) => ({ ...now, ...changes })), []);

  const ask = useCallback(
    async (page: number): Promise<void> => {
      turn.current += 1;
      const mine = turn.current;
      const { searchTerm } = paging.current;
      paging.current.isLoading = true;
      try {
        const { data } = await CatalogService.getPaginatedBrands(canonicalUrl, searchTerm, page);
        if (mine !== turn.current) return;
        paging.current.page = page + 1;
        paging.current.isLastPageReached = data?.brandFilters?.lastPage === true;
        // The answer has its brands in another field when a text was sent. The text was read
        // before the request, so it fits the answer even if a new one has been typed since.
        const found = named(searchTerm ? data?.brands : data?.regularBrands);
        setBrands((now) => ({
          ...now,
          screenState: ScreenState.SUCCESS,
          isLoading: false,
          regularBrands: page === 1 ? found : [...now.regularBrands, ...found],
          popularBrands: page === 1 ? named(data?.popularBrands) : now.popularBrands,
        }));
      } catch (error) {
        if (mine !== turn.current) return;
        // Stops loadMore from asking for the failed page again whenever the list's end is reached.
        // A later request that succeeds sets this anew.
        paging.current.isLastPageReached = true;
        throw error;
      } finally {
        // An outdated request must not clear the mark while a newer one still runs.
        if (mine === turn.current) paging.current.isLoading = false;
      }
    },
    [canonicalUrl],
  );

  const loadBrands = useCallback(async () => {
    paging.current.searchTerm = "";
    change({ screenState: ScreenState.LOADING });
    try {
      await ask(1);
    } catch (error) {
      change({ screenState: ScreenState.ERROR, message: getDefaultApiError(error) });
    }
  }, [ask, change]);

  const getPage = useCallback(
    async (page: number) => {
      change({ isLoading: true });
      try {
        await ask(page);
      } catch (error) {
        change({ isLoading: false });
        showGenericError(getDefaultApiError(error));
      }
    },
    [ask, change],
  );

  // One debounced function is kept between renders; a new one each time would have its own timer,
  // and cancel would miss the pending call.
  const search = useMemo(
    () =>
      debounce((searchTerm: string) => {
        paging.current.searchTerm = searchTerm.trim();
        void getPage(1);
      }, untilTyped),
    [getPage],
  );

  const loadMore = useCallback(() => {
    // ask sets isLoading before it first waits, so a second call right after the first is turned
    // away.
    const { isLoading, isLastPageReached, page } = paging.current;
    if (!isLoading && !isLastPageReached) void getPage(page);
  }, [getPage]);

  // Runs again when canonicalUrl changes, as loadBrands depends on it through ask.
  useEffect(() => {
    void loadBrands();
    return () => {
      search.cancel();
      // Whatever still comes is for nobody.
      turn.current += 1;
    };
  }, [loadBrands, search]);

  return { ...brands, loadBrands, search, loadMore };
}
