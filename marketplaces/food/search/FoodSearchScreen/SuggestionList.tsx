/*
 * Lists the suggestions for one query, chooses a row for each by its type and reports those that
 * come into view. Presses go up to the parent through the two callbacks, while sightings go to
 * `trackSuggestion` with their position and the query.
 */
import { useState } from "react";
import { OptimizedFlatList } from "../../../../src/kit/OptimizedFlatList";
import type { FoodSuggestion, SuggestedLink, SuggestedOutlet } from "../FoodSuggestion";
import { trackSuggestion } from "../trackSuggestion";
import { LinkRow } from "./LinkRow";
import { OutletRow } from "./OutletRow";

interface Props {
  query: string;
  suggestions: readonly FoodSuggestion[];
  onOpenOutlet: (outlet: SuggestedOutlet) => void;
  onOpenLink: (link: SuggestedLink) => void;
}

/** One answer. The next one comes in a list of its own, whose rows are reported anew. */
export function SuggestionList({ query, suggestions, onOpenOutlet, onOpenLink }: Props) {
  // Positions reported so far. The set is changed in place, since nothing drawn depends on it and
  // a new render would be wasted.
  const [reported] = useState(() => new Set<number>());
  const renderSuggestion = (suggestion: FoodSuggestion) => {
    switch (suggestion.type) {
      case "outlet":
        return <OutletRow outlet={suggestion} onPress={() => onOpenOutlet(suggestion)} />;
      case "pageSuggestion":
      case "searchSuggestion":
        // A link needs both a text to show and somewhere to lead, so one with either missing or
        // empty draws nothing.
        if (!suggestion.text || !suggestion.linkUrl) return null;
        return <LinkRow link={suggestion} onPress={() => onOpenLink(suggestion)} />;
      default:
        return null;
    }
  };
  return (
    <OptimizedFlatList
      isKeyboardAware
      offsetHeader="none"
      keyboardShouldPersistTaps="always"
      showsVerticalScrollIndicator={false}
      data={suggestions}
      keyExtractor={(item, index) => `${item.type}-${item.type === "outlet" ? item.outletCode : ""}~${index}`}
      renderItem={({ item }) => renderSuggestion(item)}
      onItemTrackingChange={(isSeen, position) => {
        // A row that scrolls out and back in is not counted twice, and a position beyond the
        // current suggestions is passed over.
        const suggestion = suggestions[position];
        if (!isSeen || !suggestion || reported.has(position)) return;
        reported.add(position);
        trackSuggestion(suggestion, position, query);
      }}
    />
  );
}
