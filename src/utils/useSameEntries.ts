import { useRef } from "react";
import { shallowEqual } from "react-redux";
import { sameEntries } from "./sameEntries";

/**
 * A list from the server in which whatever says the same as before is the same as before: entries, and the list.
 * Under another `listKey` it begins anew.
 */
export function useSameEntries<Entry>(list: readonly Entry[], listKey?: string | number): readonly Entry[] {
  const kept = useRef({ listKey, given: list, entries: list });
  const last = kept.current;
  if (last.listKey !== listKey) kept.current = { listKey, given: list, entries: list };
  else if (!shallowEqual(last.given, list)) {
    kept.current = { listKey, given: list, entries: sameEntries(last.entries, list) };
  }
  return kept.current.entries;
}
