import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { debounce } from "../../../src/utils/debounce";
import { present } from "../../../src/utils/present";
import { useNewest } from "../../../src/utils/useNewest";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { HTCatalogService, type HTContentSearch } from "../catalog/HTCatalogService";
import type {
  HTContentEntry,
  HTContentSearchData,
  HTSuggestion,
  HTWidgetData,
} from "../catalog/HTWidgetData";
import { HTWidgetType } from "../codes";
import { tellFailure } from "../tellFailure";

interface Options extends HTContentSearch {
  /** Shows why a search failed. */
  navigator?: ScreenNavigator;
  initialLoadingState?: boolean;
}

interface Found {
  data?: readonly HTWidgetData[];
  /** What `data` was searched for. */
  query?: string;
  isLoading: boolean;
}

const untilTypingRests = 2000;

/** One letter finds nothing of use. */
const isQuery = (query = ""): boolean => query.trim().length > 1;

const isSuggestion = (entry: HTContentEntry | HTSuggestion): entry is HTSuggestion =>
  entry.type === HTWidgetType.SuggestionModule && "q" in entry;

/** The rows that an answer brings, and last one with all searches that it suggests. */
function rowsIn(answer?: HTContentSearchData<HTContentEntry | HTSuggestion>): HTWidgetData[] {
  const entries = present(answer?.results);
  const rows = entries.flatMap((entry) => ("modules" in entry && entry.modules?.slice(0, 1)) || []);
  const suggestions = entries.filter(isSuggestion);
  const { SuggestionModule } = HTWidgetType;
  return suggestions.length > 0
    ? [...rows, { type: SuggestionModule, widgetCode: SuggestionModule, showViewMore: true, suggestions }]
    : rows;
}

/** Runs at once, and where more calls follow once more when they rest, with what the last one said. */
function atBothEnds<Argument>(run: (argument: Argument) => void, delay: number) {
  let isWaiting = false;
  let next: { argument: Argument } | undefined;
  const end = debounce(() => {
    isWaiting = false;
    if (next) run(next.argument);
    next = undefined;
  }, delay);
  const call = (argument: Argument): void => {
    if (isWaiting) next = { argument };
    else run(argument);
    isWaiting = true;
    end();
  };
  return Object.assign(call, { cancel: end.cancel });
}

/** What to search for, as the customer types. It begins with what it is given; of several searches the newest holds. */
export function useHTGlobalSearch({ navigator, initialLoadingState = false, ...first }: Options) {
  const [found, setFound] = useState<Found>({ isLoading: initialLoadingState });
  const begin = useNewest();
  /** The last search, if it failed. */
  const missed = useRef<HTContentSearch>(undefined);
  const search = useCallback(
    async ({ q, ...rest }: HTContentSearch): Promise<void> => {
      const isNewest = begin();
      missed.current = undefined;
      const query = isQuery(q) ? q : undefined;
      setFound((last) => ({ ...last, isLoading: true }));
      try {
        const { data } = await HTCatalogService.getContentSearch<HTContentEntry | HTSuggestion>({
          ...rest,
          ...(query && { q: query }),
        });
        if (isNewest()) setFound({ data: rowsIn(withoutNulls(data)), query, isLoading: false });
      } catch (failure) {
        if (!isNewest()) return;
        missed.current = { q, ...rest };
        setFound((last) => ({ ...last, isLoading: false }));
        tellFailure(navigator, failure);
      }
    },
    [begin, navigator],
  );
  const dispatchSearch = useMemo(() => atBothEnds(search, untilTypingRests), [search]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: from here on the caller searches
  useEffect(() => {
    dispatchSearch(first);
    return dispatchSearch.cancel;
  }, [dispatchSearch]);
  // Who comes back finds more than an empty page.
  useEffect(() => {
    const subscription = navigator?.onAppear(() => missed.current && dispatchSearch(missed.current));
    return () => subscription?.remove();
  }, [navigator, dispatchSearch]);
  return { ...found, dispatchSearch };
}
