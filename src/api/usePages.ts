import { useCallback, useEffect, useRef, useState } from "react";
import { ScreenState } from "../store/states";
import { isRecord } from "../utils/isRecord";
import { present } from "../utils/present";
import { useNewest } from "../utils/useNewest";
import { withoutNulls } from "../utils/withoutNulls";
import { getDefaultApiError } from "./getDefaultApiError";
import { showGenericError } from "./showGenericError";

interface Shown<Answer, Entry> {
  /** The newest one: what it says beside its entries holds for the whole list. */
  answer?: Answer;
  entries: readonly Entry[];
  screenState: ScreenState;
  message: string;
  isLoadingPage: boolean;
  hasNextPage: boolean;
}

interface Progress {
  isNewest: () => boolean;
  /** The last one that is shown. */
  page: number;
  totalPages: number;
  isBusy: boolean;
}

/**
 * A list that the server gives page by page. Loading it begins anew with the first page, or with as many as are shown
 * where they stay there meanwhile (`RELOADING`, `REFRESHING`); answers that were asked for before then no longer count.
 * A further page that fails can be asked for again. Where `REFRESHING` fails, the list stays as it was.
 */
export function usePages<Answer extends { totalPages?: number }, Entry>(
  fetchPage: (page: number) => Promise<{ data: Answer }>,
  entriesOf: (answer: Answer) => readonly (Entry | null)[] | null | undefined,
  /** Says why a further page is missing. */
  tell = showGenericError,
) {
  const latest = useRef({ fetchPage, entriesOf, tell });
  latest.current = { fetchPage, entriesOf, tell };
  const begin = useNewest();
  const progress = useRef<Progress>({ isNewest: () => false, page: 0, totalPages: 0, isBusy: false });
  const [shown, setShown] = useState<Shown<Answer, Entry>>({
    entries: [],
    screenState: ScreenState.LOADING,
    message: "",
    isLoadingPage: false,
    hasNextPage: false,
  });

  const ask = useCallback(async (page: number) => {
    const { data } = await latest.current.fetchPage(page);
    if (!isRecord(data)) throw new Error("The answer is no record");
    const answer = withoutNulls<Answer>(data);
    const entries = present(latest.current.entriesOf(answer));
    // A server that doesn't count its pages ends them with an empty one.
    return { answer, entries, totalPages: answer.totalPages ?? (entries.length > 0 ? page + 1 : page) };
  }, []);

  const load = useCallback(
    async (screenState: ScreenState = ScreenState.LOADING) => {
      const isNewest = begin();
      const shownPages = screenState === ScreenState.LOADING ? 0 : progress.current.page;
      progress.current = { ...progress.current, isNewest, page: shownPages, isBusy: true };
      setShown((last) => ({ ...last, screenState, message: "", isLoadingPage: false }));
      try {
        const first = await ask(1);
        if (!isNewest()) return;
        // The list may have become shorter: a page that is gone would fail.
        const page = Math.max(1, Math.min(shownPages, first.answer.totalPages ?? shownPages));
        const further = Array.from({ length: page - 1 }, (_, index) => ask(index + 2));
        const pages = [first, ...(await Promise.all(further))];
        if (!isNewest()) return;
        const { answer, totalPages } = pages.at(-1) ?? first;
        progress.current = { isNewest, page, totalPages, isBusy: false };
        setShown({
          answer,
          entries: pages.flatMap(({ entries }) => entries),
          screenState: ScreenState.SUCCESS,
          message: "",
          isLoadingPage: false,
          hasNextPage: totalPages > page,
        });
      } catch (failure) {
        if (!isNewest()) return;
        if (screenState === ScreenState.REFRESHING && shownPages > 0) {
          progress.current.isBusy = false;
          setShown((last) => ({ ...last, screenState: ScreenState.SUCCESS }));
          return;
        }
        const message = getDefaultApiError(failure);
        setShown((last) => ({ ...last, screenState: ScreenState.ERROR, message }));
      }
    },
    [ask, begin],
  );

  const loadNextPage = useCallback(async () => {
    const { isNewest, page, totalPages, isBusy } = progress.current;
    if (isBusy || page >= totalPages) return;
    progress.current.isBusy = true;
    setShown((last) => ({ ...last, isLoadingPage: true }));
    try {
      const next = await ask(page + 1);
      if (!isNewest()) return;
      progress.current = { isNewest, page: page + 1, totalPages: next.totalPages, isBusy: false };
      setShown((last) => ({
        ...last,
        answer: next.answer,
        entries: [...last.entries, ...next.entries],
        isLoadingPage: false,
        hasNextPage: next.totalPages > page + 1,
      }));
    } catch (failure) {
      if (!isNewest()) return;
      progress.current.isBusy = false;
      setShown((last) => ({ ...last, isLoadingPage: false }));
      latest.current.tell(getDefaultApiError(failure));
    }
  }, [ask]);

  useEffect(() => void load(), [load]);
  return { ...shown, load, loadNextPage };
}
