/*
 * Asks the server for suggestions to a typed text, cleans the answer and reports it to analytics.
 * The hook gives ask to useTypeahead, which returns the current answer along with the state and
 * functions the screen uses. Each answer carries the text it was asked for, so that lists and
 * tracking need not rely on what the field holds by then.
 */
import axios, { type CancelTokenSource } from "axios";
import { useEffect, useState } from "react";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { presentSearches } from "../../../src/search/presentSearches";
import { SearchService } from "../../../src/search/SearchService";
import type { SearchSuggestion, SearchSuggestionsData } from "../../../src/search/SearchSuggestionsData";
import { useTypeahead } from "../../../src/search/useTypeahead";
import { present } from "../../../src/utils/present";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import type { InstantHit } from "../catalog/InstantHit";

/** What the instant search offers while the customer types: texts, and products to add at once. */
export interface InstantSuggestionsData extends Pick<SearchSuggestionsData, "suggestions"> {
  products?: readonly InstantHit[];
  analytics?: { ed?: unknown; td?: unknown };
  whCode?: string;
}

/**
 * The cleaned form: both lists are present, if only empty, so readers need no checks for them.
 */
interface Suggestions extends Omit<InstantSuggestionsData, "suggestions" | "products"> {
  /** What was typed for them; empty before anything has come. */
  text: string;
  suggestions: readonly SearchSuggestion[];
  products: readonly InstantHit[];
}

const none: Suggestions = { text: "", suggestions: [], products: [] };

/** One question at a time: the next one ends it. */
function createAsk() {
  let pending: CancelTokenSource | undefined;
  return async (text: string): Promise<Suggestions> => {
    // Has to come before the new token is stored, or it would cancel the new question instead of
    // the old one.
    pending?.cancel();
    pending = axios.CancelToken.source();
    const query = `?q=${encodeURIComponent(text)}`;
    const { data } = await SearchService.getSearchSuggestions<InstantSuggestionsData>(query, pending);
    // An empty body becomes an answer without entries.
    const { suggestions, products, analytics, whCode } = data ?? {};
    return {
      ...{ text, analytics, whCode },
      suggestions: presentSearches(suggestions),
      products: withoutNulls(present(products)),
    };
  };
}

function trackSuggestions({ text, analytics, products, whCode }: Suggestions): void {
  // The fields below are tested against null, so a value of 0 is still sent.
  const { ed, td } = analytics ?? {};
  AnalyticsZAT.trackPage("catalog", {
    st: text,
    ...(ed != null && { ed }),
    ...(td != null && { td }),
    curl: `/search?q=${encodeURIComponent(text)}`,
    usi: `0:${text}`,
    nbh: products.length,
    whCode,
    plx: "page_search",
  });
}

export function useInstantSuggestions() {
  // React calls createAsk once and keeps the function it returns. A new one per render would lose
  // the pending token, and the earlier question could not be cancelled.
  const [ask] = useState(createAsk);
  const typeahead = useTypeahead(ask, none);
  const { answer } = typeahead;
  useEffect(() => {
    // The starting answer has no text and is not reported. An answer without products is, with nbh
    // 0.
    if (answer.text) trackSuggestions(answer);
  }, [answer]);
  return typeahead;
}
