/** One list entry for each row: an item, or as many as there are columns. */
export function rowsOf<Item>(data: readonly Item[], columns: number): readonly (readonly Item[])[] {
  const rows: (readonly Item[])[] = [];
  for (let index = 0; index < data.length; index += columns) rows.push(data.slice(index, index + columns));
  return rows;
}

export function keyOf(item: unknown, index: number): string {
  const { key, id } = (typeof item === "object" && item ? item : {}) as { key?: unknown; id?: unknown };
  return String(key ?? id ?? index);
}

/** A row goes by the key of its first item. Rows that share one are told apart by their order. */
export function rowIds<Item>(
  rows: readonly (readonly Item[])[],
  columns: number,
  keyExtractor: (item: Item, index: number) => string = keyOf,
): readonly string[] {
  const uses = new Map<string, number>();
  return rows.map((items, row) => {
    const key = keyExtractor(items[0] as Item, row * columns);
    const count = uses.get(key) ?? 0;
    uses.set(key, count + 1);
    return count ? `${key} (${count + 1})` : key;
  });
}
