/*
 * Keeps a short list of past searches in storage and a copy of it in the state of each screen that
 * uses the hook. Changes pass through one queue for the whole module, and each starts from the
 * stored list and not from the copy, which another screen may have made stale.
 */
import { useCallback, useState } from "react";
import { useVisibleEffect } from "../../../src/navigation/useVisibleEffect";
import { inTurn } from "../../../src/utils/inTurn";
import { isRecord } from "../../../src/utils/isRecord";
import { storedValue } from "../../../src/utils/storedValue";
import type { HTSuggestion } from "../catalog/HTWidgetData";

const MOST = 10;

type Searches = readonly HTSuggestion[];

/**
 * Entries without a string for both q and text are dropped, and anything but a list counts as
 * empty.
 */
const stored = storedValue<Searches>("@Hastio:recent-searches", (list) =>
  Array.isArray(list)
    ? list.filter((entry) => isRecord(entry) && typeof entry.q === "string" && typeof entry.text === "string")
    : [],
);

/** All screens change the same list: what one of them adds mustn't get lost to another. */
const oneByOne = inTurn();

async function getRecentSearches(): Promise<Searches> {
  try {
    return await stored.read();
  } catch {
    // Content that can't be read is removed, so the next search starts a new list.
    await stored.clear();
    return [];
  }
}

export const clearHTRecentSearches = () => oneByOne(stored.clear);

const without = (list: Searches, query: string) => list.filter(({ q }) => q !== query);

/** What the customer searched for in this marketplace, the latest first. It outlives the app. */
export function useHTRecentSearch() {
  const [recentSearches, setRecentSearches] = useState<Searches>([]);
  useVisibleEffect(() => {
    void oneByOne(async () => setRecentSearches(await getRecentSearches()));
    return undefined;
  }, []);

  const change = useCallback(
    (changed: (list: Searches) => Searches) =>
      oneByOne(async () => {
        // Reading inside the queue matters: two removals at once would otherwise both start from
        // the same list, and the later write would undo the earlier.
        const list = changed(await getRecentSearches());
        setRecentSearches(list);
        await stored.write(list);
      }),
    [],
  );
  // The query is taken out before the cut, so a repeated one moves up without pushing another off.
  // With ten others stored, nine stay behind the new one.
  const addSearchQuery = useCallback(
    (query: string) =>
      change((list) => [{ q: query, text: query }, ...without(list, query).slice(0, MOST - 1)]),
    [change],
  );
  const removeSearchQuery = useCallback((query: string) => change((list) => without(list, query)), [change]);
  const removeAllSearchQuery = useCallback(async () => {
    await clearHTRecentSearches();
    setRecentSearches([]);
  }, []);
  return { recentSearches, addSearchQuery, removeSearchQuery, removeAllSearchQuery, getRecentSearches };
}
