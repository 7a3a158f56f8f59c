interface Row<Item> {
  item: Item;
  sectionIndex: number;
  rowIndex: number;
}

/** How high everything in the list is; what is left out counts as nothing. */
export interface ListHeights<Section, Item> {
  getItemHeight: (row: Row<Item>) => number;
  /** Between two rows of a section. */
  getSeparatorHeight?: (sectionIndex: number, rowIndex: number) => number;
  getSectionHeaderHeight?: (header: { section: Section; sectionIndex: number }) => number;
  getSectionFooterHeight?: (footer: { section: Section; sectionIndex: number }) => number;
  /** Below a section's header, and below its footer. */
  getSectionSeparatorHeight?: (sectionIndex: number) => number;
  /** What stands in place of the rows of a section without any. */
  getSectionEmptyViewHeight?: (sectionIndex: number) => number;
  listHeaderHeight?: () => number;
}

export interface ElementLayout {
  length: number;
  offset: number;
  index: number;
}

export const ZURListUtil = {
  /**
   * Answers where each element of a list of sections lies, counted as its header, its rows, its footer, the next
   * section's header and so on. It remembers every answer: for other sections make a new one.
   */
  getItemLayout<Item, Section extends { data: readonly Item[] }>(heights: ListHeights<Section, Item>) {
    const known = new Map<number, ElementLayout>();
    return (sections: readonly Section[], index: number): ElementLayout => {
      const found = known.get(index);
      if (found) return found;
      let offset = heights.listHeaderHeight?.() ?? 0;
      let position = 0;
      const remember = (length: number) => {
        const layout = { length, offset, index };
        known.set(index, layout);
        return layout;
      };
      for (const [sectionIndex, section] of sections.entries()) {
        const gap = heights.getSectionSeparatorHeight?.(sectionIndex) ?? 0;
        const header = heights.getSectionHeaderHeight?.({ section, sectionIndex }) ?? 0;
        if (position === index) return remember(header);
        offset += gap + header;
        position += 1;
        const { data } = section;
        if (data.length === 0) offset += heights.getSectionEmptyViewHeight?.(sectionIndex) ?? 0;
        for (const [rowIndex, item] of data.entries()) {
          const length = heights.getItemHeight({ item, sectionIndex, rowIndex });
          if (position === index) return remember(length);
          const isLast = rowIndex === data.length - 1;
          offset += length + (isLast ? 0 : (heights.getSeparatorHeight?.(sectionIndex, rowIndex) ?? 0));
          position += 1;
        }
        const footer = heights.getSectionFooterHeight?.({ section, sectionIndex }) ?? 0;
        if (position === index) return remember(footer);
        offset += gap + footer;
        position += 1;
      }
      return remember(0);
    };
  },
};
