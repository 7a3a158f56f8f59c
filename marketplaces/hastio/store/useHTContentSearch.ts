/*
 * Runs content searches on demand and keeps the widgets of the last one that succeeded, with a
 * loading flag and an error text. Nothing is searched until the caller uses dispatchContentSearch.
 */
import { useCallback, useState } from "react";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useNewest } from "../../../src/utils/useNewest";
import { HTCatalogService, type HTContentSearch } from "../catalog/HTCatalogService";
import type { HTWidgetData } from "../catalog/HTWidgetData";
import { widgetsOf } from "../catalog/widgetsOf";
import { tellFailure } from "../tellFailure";

interface Found {
  data?: readonly HTWidgetData[];
  isLoading: boolean;
  error: string;
}

/** The rows of a store's page, or of what is searched for there. Of several searches the newest holds. */
export function useHTContentSearch(navigator: ScreenNavigator) {
  const [found, setFound] = useState<Found>({ isLoading: false, error: "" });
  const begin = useNewest();
  const dispatchContentSearch = useCallback(
    async (search: HTContentSearch): Promise<void> => {
      // Must be taken before the wait. If search A is followed by B and A answers last, A's
      // isNewest() is false and its rows are dropped.
      const isNewest = begin();
      // Spreading the last state keeps the old rows during a new search, and after a failed one.
      setFound((last) => ({ ...last, isLoading: true, error: "" }));
      try {
        const { data } = await HTCatalogService.getContentSearch(search);
        if (isNewest()) setFound({ data: widgetsOf(data), isLoading: false, error: "" });
      } catch (failure) {
        // An overtaken search fails silently: no error in the state and no message to the user.
        if (!isNewest()) return;
        const error = getDefaultApiError(failure);
        setFound((last) => ({ ...last, isLoading: false, error }));
        tellFailure(navigator, failure);
      }
    },
    [begin, navigator],
  );
  return { ...found, dispatchContentSearch };
}
