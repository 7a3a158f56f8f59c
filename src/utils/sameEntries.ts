import { isSameData } from "./isSameData";

/** A newer list in which whatever says the same as before is the same record: entries, and the list. */
export function sameEntries<Entry>(before: readonly Entry[], now: readonly Entry[]): readonly Entry[] {
  // Two that say the same stay two.
  const left = [...before];
  const entries = now.map((entry) => {
    const place = left.findIndex((one) => isSameData(one, entry));
    return place < 0 ? entry : (left.splice(place, 1)[0] as Entry);
  });
  const isSame = entries.length === before.length && entries.every((entry, index) => entry === before[index]);
  return isSame ? before : entries;
}
