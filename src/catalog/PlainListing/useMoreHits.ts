import { useCallback, useRef, useState } from "react";
import type { CatalogListing } from "../CatalogPageData";
import { CatalogService } from "../CatalogService";

/** The hits of a listing; the next page follows when the customer nears the end. */
export function useMoreHits({ hits = [], search, nbPages = 1 }: CatalogListing) {
  const [shown, setShown] = useState(hits);
  const latest = useRef({ page: search?.page ?? 1, isLoading: false });
  const loadMore = useCallback(async () => {
    const { page, isLoading } = latest.current;
    if (isLoading || !search || page >= nbPages) return;
    latest.current.isLoading = true;
    try {
      const { data } = await CatalogService.getCatalogData({ ...search, page: page + 1 });
      latest.current.page = page + 1;
      setShown((before) => [...before, ...(data.hits ?? [])]);
    } catch {
      // The next scroll to the end asks again.
    } finally {
      latest.current.isLoading = false;
    }
  }, [search, nbPages]);
  return { hits: shown, loadMore };
}
