/** How the slides follow each other without end: copies stand where the list would stop. */
export interface Loop {
  kind: "none" | "oneWay" | "twoWay";
  /** The slide behind each entry of the list. */
  entries: readonly number[];
  /** The entry that the list starts on. */
  first: number;
}

/** Only a list that snaps slide by slide can start on its third entry, as the loop in both directions must. */
export function makeLoop(count: number, isInfinite: boolean, isSnapping: boolean): Loop {
  const slides = Array.from({ length: count }, (_, index) => index);
  if (!isInfinite || count < 2) return { kind: "none", entries: slides, first: 0 };
  if (!isSnapping) return { kind: "oneWay", entries: [...slides, 0], first: 0 };
  return { kind: "twoWay", entries: [count - 2, count - 1, ...slides, 0, 1], first: 2 };
}

export const isCopy = ({ entries, first }: Loop, entry: number): boolean =>
  entry < first || entries.indexOf(entries[entry] ?? 0, first) < entry;

/** The page of an entry. The copy behind the last slide of a one-way loop has a page of its own. */
export function pageOf({ kind, entries }: Loop, entry: number): number {
  return kind === "twoWay" ? (entries[entry] ?? 0) : entry;
}

export type Step = { jumpTo: number } | { current: number };

/**
 * What a scroll means, given the position in slides with one decimal. From a copy the list jumps to the
 * slide itself and keeps the fraction, so that a drag goes on over the same picture. Nothing at all
 * happens before a loop in both directions stands on its first slide.
 */
export function follow(loop: Loop, position: number, current: number | undefined): Step | undefined {
  const near = Math.round(position);
  if (loop.kind === "oneWay" && position === loop.entries.length - 1) return { jumpTo: 0 };
  if (loop.kind === "twoWay") {
    if (current === undefined && near !== loop.first) return undefined;
    const count = loop.entries.length - 4;
    if (position >= count + 2) return { jumpTo: position - count };
    if (position <= 1) return { jumpTo: position + count };
  }
  return { current: near };
}
