import { useCallback, useEffect, useRef, useState } from "react";
import { ScreenState } from "../store/states";
import { present } from "../utils/present";
import { useLatest } from "../utils/useLatest";
import { useNewest } from "../utils/useNewest";
import { withoutNulls } from "../utils/withoutNulls";
import { getDefaultApiError } from "./getDefaultApiError";
import { showGenericError } from "./showGenericError";
import { withRecord } from "./withRecord";

interface Shown<Answer, Entry> {
  /** What the pages say beside their entries holds for the whole list. The newest one has the last word. */
  answer?: Answer;
  entries: readonly Entry[];
  screenState: ScreenState;
  message: string;
  isLoadingPage: boolean;
  hasNextPage: boolean;
  /** Why the next page is missing. Only the customer asks for it again. */
  pageError?: string;
}

interface Progress {
  isNewest: () => boolean;
  /** The last one that is shown. */
  page: number;
  totalPages: number;
  /** What an answer has said of it: not every page does. */
  namedPages?: number;
  isBusy: boolean;
  /** The next page has been asked for, and hasn't come yet. */
  isPageDue: boolean;
}

/**
 * A list that the server gives page by page. Loading it begins anew with the first page, or with as many as are shown
 * where they stay there meanwhile (`RELOADING`, `REFRESHING`); answers that were asked for before then no longer count.
 * A further page that fails can be asked for again: the kit's `NextPage` offers it. Where `REFRESHING` fails, the list
 * stays as it was.
 */
export function usePages<Answer extends { totalPages?: number }, Entry>(
  fetchPage: (page: number) => Promise<{ data: Answer }>,
  entriesOf: (answer: Answer) => readonly (Entry | null)[] | null | undefined,
  /** Says why a further page is missing. */
  tell = showGenericError,
) {
  const latest = useLatest({ fetchPage, entriesOf, tell });
  const begin = useNewest();
  const progress = useRef<Progress>({
    isNewest: () => false,
    page: 0,
    totalPages: 0,
    isBusy: false,
    isPageDue: false,
  });
  const [shown, setShown] = useState<Shown<Answer, Entry>>({
    entries: [],
    screenState: ScreenState.LOADING,
    message: "",
    isLoadingPage: false,
    hasNextPage: false,
  });

  const ask = useCallback(async (page: number, named?: number) => {
    const { data } = withRecord(await latest.current.fetchPage(page));
    const answer = withoutNulls<Answer>(data);
    const entries = present(latest.current.entriesOf(answer));
    const namedPages = answer.totalPages ?? named;
    // A server that doesn't count its pages ends them with an empty one.
    return { answer, entries, namedPages, totalPages: namedPages ?? (entries.length > 0 ? page + 1 : page) };
  }, []);

  const loadNextPage = useCallback(async () => {
    const { isNewest, page, totalPages, namedPages, isBusy } = progress.current;
    if (isBusy || page >= totalPages) return;
    progress.current = { ...progress.current, isBusy: true, isPageDue: true };
    setShown((last) => ({ ...last, isLoadingPage: true, pageError: undefined }));
    try {
      const { answer, entries, ...counts } = await ask(page + 1, namedPages);
      if (!isNewest()) return;
      progress.current = { isNewest, page: page + 1, ...counts, isBusy: false, isPageDue: false };
      setShown((last) => ({
        ...last,
        answer: { ...last.answer, ...answer },
        entries: [...last.entries, ...entries],
        isLoadingPage: false,
        hasNextPage: counts.totalPages > page + 1,
      }));
    } catch (failure) {
      if (!isNewest()) return;
      progress.current = { ...progress.current, isBusy: false, isPageDue: false };
      const pageError = getDefaultApiError(failure);
      setShown((last) => ({ ...last, isLoadingPage: false, pageError }));
      latest.current.tell(pageError);
    }
  }, [ask]);

  const load = useCallback(
    async (screenState: ScreenState = ScreenState.LOADING) => {
      const isNewest = begin();
      const isAnew = screenState === ScreenState.LOADING;
      const shownPages = isAnew ? 0 : progress.current.page;
      const isPageDue = !isAnew && progress.current.isPageDue;
      progress.current = { ...progress.current, isNewest, page: shownPages, isBusy: true, isPageDue };
      setShown(({ pageError, ...last }) => {
        const kept = isAnew ? {} : { pageError };
        return { ...last, ...kept, screenState, message: "", isLoadingPage: false };
      });
      try {
        const first = await ask(1);
        if (!isNewest()) return;
        // The list may have become shorter: a page that is gone would fail.
        const page = Math.max(1, Math.min(shownPages, first.answer.totalPages ?? shownPages));
        const further = Array.from({ length: page - 1 }, (_, index) => ask(index + 2, first.namedPages));
        const pages = [first, ...(await Promise.all(further))];
        if (!isNewest()) return;
        const { totalPages, namedPages } = pages.at(-1) ?? first;
        progress.current = { isNewest, page, totalPages, namedPages, isBusy: false, isPageDue: false };
        const hasNextPage = totalPages > page;
        setShown(({ pageError }) => ({
          answer: Object.assign({}, ...pages.map(({ answer }) => answer)),
          entries: pages.flatMap(({ entries }) => entries),
          screenState: ScreenState.SUCCESS,
          message: "",
          isLoadingPage: false,
          hasNextPage,
          ...(hasNextPage && { pageError }),
        }));
        // The list has told of its end before, and doesn't tell again.
        if (isPageDue) void loadNextPage();
      } catch (failure) {
        if (!isNewest()) return;
        const message = getDefaultApiError(failure);
        if (screenState === ScreenState.REFRESHING && shownPages > 0) {
          progress.current = { ...progress.current, isBusy: false, isPageDue: false };
          const lost = isPageDue ? { pageError: message } : {};
          setShown((last) => ({ ...last, ...lost, screenState: ScreenState.SUCCESS }));
          return;
        }
        setShown((last) => ({ ...last, screenState: ScreenState.ERROR, message }));
      }
    },
    [ask, begin, loadNextPage],
  );

  useEffect(() => void load(), [load]);
  return { ...shown, load, loadNextPage };
}
