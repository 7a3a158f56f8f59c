/*
 * Fetches the page behind a path and keeps its state for the screen. Data already at hand is shown
 * without a request; otherwise the mount effect calls load, which makes up to two attempts through
 * fetchPage. Each attempt puts its own token in `current`, and its answers count only while that
 * token is still there, so the latest load wins. openPath changes the path in `url` and loads it
 * in place of the old one.
 */
import type { AxiosError, AxiosResponse } from "axios";
import { useCallback, useEffect, useRef, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import type { CatalogPageData } from "../../catalog/CatalogPageData";
import { CatalogService } from "../../catalog/CatalogService";
import { Marketplace } from "../../marketplace/Marketplace";
import { ScreenState } from "../../store/states";
import { hasMembers } from "../../utils/hasMembers";
import { useLatest } from "../../utils/useLatest";
import { withoutNulls } from "../../utils/withoutNulls";
import { loadContents } from "./contents";

export interface PageRequest {
  /** The catalog path, with its query. */
  unstructured?: string;
  /** An answer already at hand. */
  data?: CatalogPageData;
  /** The request for it, where it went out before this screen was there. It serves once. */
  takeAhead?: () => Promise<AxiosResponse<CatalogPageData>> | undefined;
  isHomeScreen?: boolean;
  isImageSearch?: boolean;
  imageId?: string;
  imageBox?: readonly number[];
}

interface Page {
  data: CatalogPageData;
  screenState: ScreenState;
  /** What to say about a failure. */
  message?: string;
  refreshing: boolean;
  /** A new value mounts the content afresh. */
  screenId: number;
}

/**
 * "load" shows the loader and moves to a new screenId, "refresh" only sets the refresh mark, and
 * "reload" sets RELOADING and keeps screenId until the answer comes.
 */
type Way = "load" | "refresh" | "reload";

const isFilled = (data?: CatalogPageData) => data !== undefined && Object.keys(data).length > 0;

/** A page that belongs to no store may hold an empty record for it. */
function withStore<Data extends CatalogPageData>(data: Data): Data {
  // An empty storeInfo of {} turns into undefined, so later checks for a store need only look at
  // whether it is there.
  const { storeInfo } = data;
  if (!storeInfo) return data;
  return { ...data, storeInfo: hasMembers(storeInfo) ? withoutNulls(storeInfo) : undefined };
}

function reportFailure(error: unknown): void {
  const { config, message } = error as Partial<AxiosError>;
  AnalyticsZAT.track("dynamic_api_failed", { api: config?.url, msg: message });
}

/** Loads the page behind a path. `onApplied` gets each answer that is shown. */
export function usePage(request: PageRequest, onApplied: (data: CatalogPageData) => void) {
  const [page, setPage] = useState<Page>({
    data: request.data ?? {},
    screenState: isFilled(request.data) ? ScreenState.SUCCESS : ScreenState.DEFAULT,
    refreshing: false,
    screenId: 1,
  });
  // Taken from the first render only; a later change of `unstructured` doesn't reach it, so a
  // caller that switches paths uses openPath or a new key.
  const url = useRef(request.unstructured ?? "/");
  const latest = useLatest({ request, onApplied });
  const isMounted = useRef(false);
  /** The fetch whose answers still count: what the customer no longer waits for is dropped. */
  const current = useRef<object>(undefined);

  const load = useCallback(async (way: Way = "load", isFullOnly = false): Promise<void> => {
    const ask = async (isLight: boolean): Promise<AxiosResponse<CatalogPageData>> => {
      const { takeAhead, isImageSearch, imageId, imageBox } = latest.current.request;
      // takeAhead is tried first, so in a pair of requests the light one uses it up and the full
      // one goes to the service.
      const answer = await (takeAhead?.() ??
        CatalogService.getDynamicLoaderData(url.current, isImageSearch, imageId, imageBox, isLight));
      // A failed import rejects like a failed request and so gets the second attempt as well.
      if (answer.data && answer.data.type !== "static") await loadContents();
      return answer;
    };

    const fail = (error: unknown) => {
      reportFailure(error);
      if (!isMounted.current) return;
      const message = getDefaultApiError(error);
      setPage((shown) => ({ ...shown, screenState: ScreenState.ERROR, message, refreshing: false }));
    };

    const fetchPage = async (turn: object): Promise<void> => {
      current.current = turn;
      const isCurrent = () => current.current === turn;
      /** The whole page is there: whatever becomes of the other request, it stays. */
      let isComplete = false;

      const apply = ({ data: answer, config }: AxiosResponse<CatalogPageData>, isInPlace = false) => {
        // The config travels with the error so that reportFailure can name the address it came
        // from.
        if (!answer) throw Object.assign(new Error("The page has no content"), { config });
        if (!isCurrent() || !isMounted.current || isComplete) return;
        const data = withStore(answer);
        isComplete = data.isCompleteResponse === true;
        // A load from screenId 1 goes to 2 with the loader and 3 with the light page, and stays at
        // 3 when the full page follows in place, which keeps the content mounted.
        setPage(({ screenId }) => ({
          data,
          screenState: ScreenState.SUCCESS,
          refreshing: false,
          screenId: isInPlace ? screenId : screenId + 1,
        }));
        latest.current.onApplied(data);
      };

      if (!Marketplace.isFood() || !latest.current.request.isHomeScreen || isFullOnly) {
        apply(await ask(false));
        return;
      }
      // Both requests go out at once. The full one handles its own failure, as nothing awaits it,
      // while a failed light one is thrown to load, whose second attempt makes the answers of the
      // first stale.
      const light = ask(true);
      ask(false)
        .then((answer) => apply(answer, true))
        .catch((error) => {
          if (isCurrent() && !isComplete) fail(error);
        });
      try {
        apply(await light);
      } catch (error) {
        if (!isComplete) throw error;
      }
    };

    setPage((shown) => {
      if (way === "refresh") return { ...shown, refreshing: true };
      if (way === "reload") return { ...shown, screenState: ScreenState.RELOADING };
      return { ...shown, screenState: ScreenState.LOADING, screenId: shown.screenId + 1 };
    });
    const [first, second] = [{}, {}];
    try {
      await fetchPage(first);
    } catch {
      // A newer load has taken over, so this one neither tries again nor reports.
      if (current.current !== first) return;
      try {
        await fetchPage(second);
      } catch (error) {
        if (current.current === second) fail(error);
      }
    }
  }, []);

  useEffect(() => {
    isMounted.current = true;
    if (!isFilled(latest.current.request.data)) void load();
    return () => {
      isMounted.current = false;
    };
  }, [load]);

  const openPath = useCallback(
    (path: string) => {
      if (path === url.current) return;
      url.current = path;
      void load("reload");
    },
    [load],
  );

  return { ...page, load, openPath };
}
