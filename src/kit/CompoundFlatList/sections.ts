import type { ReactNode } from "react";

/** Rows of one kind, or a single row without `data`. Written as methods, so that a list takes all kinds. */
export interface CompoundSection<Item = unknown> {
  data?: readonly Item[] | null;
  renderItem?(item: Item, index: number, indexInSection: number): ReactNode;
  /** The one row of an empty `data` list. */
  emptyView?(): ReactNode;
  renderHeader?(): ReactNode;
  renderFooter?(): ReactNode;
  keyExtractor?(item: Item, index: number): string;
  headerKeyExtractor?(item: Item, index: number): string;
  footerKeyExtractor?(item: Item, index: number): string;
  onLayoutPosition?(key: string, position: number, height: number): void;
  onHeaderLayoutPosition?(key: string, position: number, height: number): void;
  onFooterLayoutPosition?(key: string, position: number, height: number): void;
  /** Known heights, for a list with `fixedItemsHeight`. */
  height?(item: Item): number;
  headerHeight?(item: Item): number;
  footerHeight?(item: Item): number;
}

/** Says what the rows of a section are, so that its functions need not. */
export const section = <Item>(definition: CompoundSection<Item>): CompoundSection => definition;

interface SectionEntry {
  /** The first row after those of the entry. */
  maxIndex: number;
  startIndex?: number;
  render?: (item: unknown, index: number, indexInSection: number) => ReactNode;
  keyExtractor?: (item: unknown, index: number) => string;
  onLayoutPosition?: (key: string, position: number, height: number) => void;
  height?: (item: unknown) => number;
}

export interface FlatSections {
  rows: unknown[];
  entries: SectionEntry[];
}

/** The sections as one list of rows, and who draws which of them. */
export function flatten(sections: readonly CompoundSection[]): FlatSections {
  const rows: unknown[] = [];
  const entries: SectionEntry[] = [];
  const add = (items: readonly unknown[], entry: Omit<SectionEntry, "maxIndex">) => {
    for (const item of items) rows.push(item);
    entries.push({ ...entry, maxIndex: rows.length });
  };
  for (const part of sections) {
    const { data, renderItem, emptyView, keyExtractor, onLayoutPosition, height } = part;
    if (part.renderHeader) {
      add(["HEADER_VIEW"], {
        render: part.renderHeader,
        keyExtractor: part.headerKeyExtractor,
        onLayoutPosition: part.onHeaderLayoutPosition,
        height: part.headerHeight,
      });
    }
    if (data?.length) {
      add(data, { startIndex: rows.length, render: renderItem, keyExtractor, onLayoutPosition, height });
    } else if (data && emptyView) {
      add(["EMPTY_VIEW"], { render: emptyView, onLayoutPosition, height });
    } else if (!data) {
      add(["SINGLE_VIEW"], { render: renderItem, keyExtractor, onLayoutPosition, height });
    }
    if (part.renderFooter) {
      add(["FOOTER_VIEW"], {
        render: part.renderFooter,
        keyExtractor: part.footerKeyExtractor,
        onLayoutPosition: part.onFooterLayoutPosition,
        height: part.footerHeight,
      });
    }
  }
  return { rows, entries };
}

export const entryOf = ({ entries }: FlatSections, index: number) =>
  entries.find(({ maxIndex }) => maxIndex > index);

export function keyAt(sections: FlatSections, index: number): string {
  return entryOf(sections, index)?.keyExtractor?.(sections.rows[index], index) ?? String(index);
}

export function drawRow(sections: FlatSections, index: number): ReactNode {
  const entry = entryOf(sections, index);
  if (typeof entry?.render !== "function") return null;
  return entry.render(sections.rows[index], index, index - (entry.startIndex ?? index));
}
