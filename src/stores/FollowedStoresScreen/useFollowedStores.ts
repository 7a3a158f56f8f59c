/*
 * Loads the followed stores page by page and joins them into one list. A ref holds the paging
 * position, while React state holds what is drawn.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import type { StoreInfo } from "../../navigation/storeInfo";
import { ScreenState } from "../../store/states";
import { present } from "../../utils/present";
import { FollowedStoresService } from "../FollowedStoresService";

/** The stores that the customer follows, page by page. A page that failed is asked for again at the list's end. */
export function useFollowedStores() {
  const [stores, setStores] = useState<readonly StoreInfo[]>([]);
  const [isLoading, setLoading] = useState(true);
  const [message, setMessage] = useState("");
  // Kept in a ref because a change there is seen at once, before the next render, so two quick
  // calls can't both ask for the same page.
  const progress = useRef({ page: 0, isLast: false, isLoading: false }).current;

  const loadMore = useCallback(async () => {
    if (progress.isLoading || progress.isLast) return;
    progress.isLoading = true;
    setLoading(true);
    setMessage("");
    try {
      const page = progress.page + 1;
      const { data } = await FollowedStoresService.getFollowedStores({ page });
      // Moves on only once the answer is in: when page 3 fails, this stays at 2 and the next call
      // asks for 3 again.
      progress.page = page;
      progress.isLast = page >= (data?.nbPages ?? 1);
      setStores((shown) => [...shown, ...present(data?.stores)]);
    } catch (error) {
      setMessage(getDefaultApiError(error));
    } finally {
      progress.isLoading = false;
      setLoading(false);
    }
  }, [progress]);
  useEffect(() => void loadMore(), [loadMore]);

  const hasFailed = message !== "" && stores.length === 0;
  return {
    stores,
    isLoading,
    message,
    loadMore,
    screenState: hasFailed ? ScreenState.ERROR : ScreenState.SUCCESS,
  };
}
