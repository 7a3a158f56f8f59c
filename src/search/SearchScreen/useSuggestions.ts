import { useEffect, useMemo, useState } from "react";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { type StoreSearchOption, StoresUtil } from "../../navigation/StoresUtil";
import { debounce } from "../../utils/debounce";
import { present } from "../../utils/present";
import { SearchService } from "../SearchService";
import type { SearchSuggestion, SuggestedStore } from "../SearchSuggestionsData";

interface Suggestions {
  suggestions: readonly SearchSuggestion[];
  stores: readonly SuggestedStore[];
  /** They are due, or on their way. */
  isLoading: boolean;
  /** What to say about a failure. The earlier suggestions stay. */
  message: string;
}

const untilTypingRests = 200;
const none: Suggestions = { suggestions: [], stores: [], isLoading: false, message: "" };

/** Suggestions for what is being typed. Only those for the latest text are shown. */
export function useSuggestions() {
  const [state, setState] = useState(none);
  const suggest = useMemo(() => {
    let newest = 0;
    const load = debounce(async (text: string, scope: StoreSearchOption, mine: number) => {
      const show = (change: Partial<Suggestions>) => {
        if (mine === newest) setState((shown) => ({ ...shown, ...change, isLoading: false }));
      };
      try {
        const query = `?q=${encodeURIComponent(text)}${StoresUtil.getStoreCodeSearchQuery(scope)}`;
        const { data } = await SearchService.getSearchSuggestions(query);
        show({ suggestions: present(data?.suggestions), stores: present(data?.stores) });
      } catch (error) {
        show({ message: getDefaultApiError(error) });
      }
    }, untilTypingRests);

    const stop = () => {
      newest += 1;
      load.cancel();
    };
    const change = (text: string, scope: StoreSearchOption) => {
      stop();
      if (!text) return setState(none);
      setState((shown) => ({ ...shown, isLoading: true, message: "" }));
      load(text, scope, newest);
    };
    return { change, stop };
  }, []);
  useEffect(() => suggest.stop, [suggest]);
  return { ...state, suggest: suggest.change };
}
