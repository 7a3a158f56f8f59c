/*
 * Gives the typeahead hook a way to ask the server and an empty result to begin with.
 */
import { SearchService } from "../../../src/search/SearchService";
import { useTypeahead } from "../../../src/search/useTypeahead";
import { present } from "../../../src/utils/present";
import type { FoodSuggestion } from "./FoodSuggestion";

interface Suggestions {
  /** What was typed for them. */
  query: string;
  suggestions: readonly FoodSuggestion[];
}

const none: Suggestions = { query: "", suggestions: [] };

async function ask(query: string): Promise<Suggestions> {
  // Encoding keeps the typed text in one parameter: "fish & chips" goes out as
  // "fish%20%26%20chips", where a bare "&" would end it early.
  const { data } = await SearchService.getSearchSuggestions<{ data: readonly FoodSuggestion[] }>(
    `?q=${encodeURIComponent(query)}`,
  );
  return { query, suggestions: present(data?.data) };
}

/** Restaurants, pages and texts for what is being typed. */
export const useFoodSuggestions = () => useTypeahead(ask, none);
