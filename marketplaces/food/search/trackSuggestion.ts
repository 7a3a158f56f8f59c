/*
 * Turns a seen suggestion into an analytics event. The fields that say where it was seen are built
 * once and shared; the type then decides between the event for links and the one for restaurants.
 */
import { FoodAnalytics } from "../FoodAnalytics";
import type { FoodSuggestion } from "./FoodSuggestion";

export const suggestionsUrl = (query: string): string => `/suggestions?q=${query}`;

/** Reports that the customer has seen a suggestion for a text. */
export function trackSuggestion(suggestion: FoodSuggestion, position: number, query: string): void {
  const { type } = suggestion;
  const place = {
    widgetId: `search/${position}`,
    canonicalUrl: suggestionsUrl(query),
    source: `Suggestions/${type}/${query}`,
    pageName: `Suggestions_${type}_${query}`,
    position,
  };
  // Comparing `type` also narrows `suggestion`, so the restaurant's fields can be read below the
  // return.
  if (type !== "outlet") {
    FoodAnalytics.trackSearchSuggestionImpression({ ...place, toUrl: suggestion.linkUrl });
    return;
  }
  const { outletCode, delivery, isFavorite } = suggestion;
  FoodAnalytics.trackOutletImpression({
    ...place,
    outletCode,
    widgetName: null,
    isServiceGuarantee: Boolean(delivery?.iconUrl),
    deliveryFee: delivery?.fee,
    isFavorite,
  });
}
