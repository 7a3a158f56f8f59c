/*
 * Holds the state of a search while it is being refined. Each step asks for the first page of the
 * changed search and, if products are found, replaces the refined values and keeps the answer.
 * Applying hands the kept answer to the listing and closes the modal; a reset hands back the first
 * one. A failed step leaves the values as they were, so the customer can go on from the last good
 * search.
 */
import { useEffect, useRef, useState } from "react";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../api/getDefaultApiError";
import { showGenericError } from "../../../api/showGenericError";
import { I18n } from "../../../i18n/I18n";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { ScreenState } from "../../../store/states";
import { isSameData } from "../../../utils/isSameData";
import { toAmount } from "../../../utils/toAmount";
import { withoutNulls } from "../../../utils/withoutNulls";
import type {
  CatalogFacet,
  CatalogListing,
  CatalogNavPill,
  CatalogSearchQuery,
  SearchOption,
} from "../../CatalogPageData";
import { CatalogService } from "../../CatalogService";
import { firstPageOf } from "../searchChanges";

export interface Refined {
  search: CatalogSearchQuery;
  facets?: readonly CatalogFacet[];
  searchOptions?: readonly SearchOption[];
  navPills?: readonly CatalogNavPill[];
  nbHits?: number;
  canonicalUrl?: string;
}

export interface RefinementProps extends Refined {
  /** The listing's first answer, which a reset brings back. */
  initialData: CatalogListing;
  isImageSearch?: boolean;
  /** Shows an answer in the listing; `isReset` says that it is the listing's first. */
  onApplyFilter: (answer: CatalogListing, isReset: boolean) => void;
}

/**
 * Tells an empty result from a failed request, since its message is already translated and is
 * shown as it is.
 */
class NothingFound extends Error {}

/** Narrows a search step by step. The listing behind sees the outcome only when the customer applies it. */
export function useRefinement(props: RefinementProps, navigator: ScreenNavigator) {
  const { initialData, isImageSearch, onApplyFilter } = props;
  const [screenState, setScreenState] = useState<ScreenState>();
  // Starts from what the listing shows; later props do not change it.
  const [refined, setRefined] = useState<Refined>(props);
  // Stays empty until a step succeeds.
  const latestData = useRef<CatalogListing>(undefined);
  const isOpen = useRef(false);
  useEffect(() => {
    // Set in the effect and not as the first value, so that running the effect again after a
    // cleanup marks the screen open again.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  /** Tells of a failure, unless the customer has left, and passes it on. */
  const ask = async (search: CatalogSearchQuery, mustFind = false): Promise<CatalogListing> => {
    setScreenState(ScreenState.RELOADING);
    try {
      const { data } = await CatalogService.getCatalogData(firstPageOf(search), isImageSearch);
      // Thrown inside the try, so an empty result is reported in the same way as a failed request.
      if (mustFind && toAmount(data.nbHits) === 0) throw new NothingFound(I18n.t("no_products_matched"));
      return data;
    } catch (error) {
      const message = error instanceof NothingFound ? error.message : getDefaultApiError(error);
      if (isOpen.current) showGenericError(message);
      throw error;
    } finally {
      // Also set after a failure, which brings back the former rows instead of leaving the screen
      // loading.
      setScreenState(ScreenState.SUCCESS);
    }
  };

  // Rejects when the request fails or finds nothing. The lines after the request are then skipped,
  // so the kept answer and the refined values still belong together.
  const updateFilter = async (search: CatalogSearchQuery): Promise<void> => {
    AnalyticsZAT.track("filter_category_applied");
    const answer = await ask(search, true);
    latestData.current = answer;
    setRefined({
      ...answer,
      facets: withoutNulls(answer.facets),
      search: answer.search ?? search,
      canonicalUrl: answer.canonical_url,
    });
  };

  const close = async (): Promise<void> => {
    // Cleared before the dismissal, not after it, so that presses during the closing are ignored.
    isOpen.current = false;
    await navigator.dismissModal().catch(() => undefined);
  };

  const applyFilters = async (isReset = false): Promise<void> => {
    // A second press while the screen leaves.
    if (!isOpen.current) return;
    if (isReset) AnalyticsZAT.track("filter_reset");
    // Going back to the first search by hand counts as a reset and needs no request.
    if (isReset || isSameData(refined.search, initialData.search)) {
      await close();
      onApplyFilter(initialData, true);
      return;
    }
    AnalyticsZAT.track("filter_applied");
    // No kept answer means that no step has succeeded, yet the search differs from the first one,
    // so it is loaded now. An empty result is accepted here, as mustFind is left out.
    const answer = latestData.current ?? (await ask(refined.search).catch(() => undefined));
    // The customer may have left during the request, and the listing must not change then.
    if (!answer || !isOpen.current) return;
    onApplyFilter(answer, false);
    await close();
  };

  return { ...refined, screenState, updateFilter, applyFilters };
}
