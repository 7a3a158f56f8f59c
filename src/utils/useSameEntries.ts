import { useRef } from "react";

/** A list from the server in which whatever says the same as before is the same as before: entries, and the list. */
export function useSameEntries<Entry>(list: readonly Entry[]): readonly Entry[] {
  const kept = useRef({ texts: [] as string[], entries: [] as readonly Entry[] });
  const { texts, entries } = kept.current;
  const newTexts = list.map((entry) => JSON.stringify(entry));
  if (newTexts.length === texts.length && newTexts.every((text, index) => text === texts[index]))
    return entries;
  const same = list.map((entry, index) => entries[texts.indexOf(newTexts[index] ?? "")] ?? entry);
  kept.current = { texts: newTexts, entries: same };
  return same;
}
