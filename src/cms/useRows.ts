import { useMemo, useRef } from "react";
import { present } from "../utils/present";
import { useSameEntries } from "../utils/useSameEntries";
import type { CmsModuleItem, CmsPage, CmsSection } from "./CmsPage";
import { rowMemory } from "./rowMemory";
import { StaticPageUtil } from "./StaticPageUtil";

let keys = 0;

/** A row's key in its list: where others come and go before it, its component goes with it. */
export const keyOfRow = (row: CmsModuleItem): string =>
  rowMemory(row, "key", () => {
    keys += 1;
    return `row ${keys}`;
  });

/** What comes in the place of a row of its kind, such as the same row with other products, is drawn where that was. */
function useKeys(rows: readonly CmsModuleItem[]): readonly CmsModuleItem[] {
  const kept = useRef(rows);
  const last = kept.current;
  if (last === rows) return rows;
  kept.current = rows;
  for (const [index, row] of rows.entries()) {
    const gone = last[index];
    if (!gone || gone.type !== row.type || rows.includes(gone) || last.includes(row)) continue;
    rowMemory(row, "key", () => keyOfRow(gone));
  }
  return rows;
}

/**
 * The rows that a screen shows. What a row has fetched and reported hangs on its record, which it keeps while the
 * screen is open and the row says the same, whatever brings it again. A screen that opens later has records of its
 * own, also of rows in the store, and so has a list under another `listKey`.
 */
export function useRows(
  rows: readonly (CmsModuleItem | null)[] | null | undefined,
  listKey?: string | number,
): readonly CmsModuleItem[] {
  const own = useMemo(() => present(rows).map((row) => ({ ...row })), [rows]);
  return useKeys(useSameEntries(own, listKey));
}

/** Those of a page's sections. */
export function usePageRows(
  sections: readonly (CmsSection | null)[] | null | undefined,
  listKey?: string | number,
): readonly CmsModuleItem[] {
  const rows = useMemo(() => StaticPageUtil.getFlatModules(present(sections)), [sections]);
  return useKeys(useSameEntries(rows, listKey));
}

/** Those of a page whose sections stand at several places of a screen. */
export function useRowsAt(page: CmsPage | null | undefined): (position: string) => readonly CmsModuleItem[] {
  const placed = useSameEntries(
    useMemo(() => {
      const positions = new Set(present(page?.data).map(({ position = "" }) => position));
      return [...positions].flatMap((position) =>
        StaticPageUtil.getFilteredCmsData(page ?? undefined, position).map((row) => ({ position, row })),
      );
    }, [page]),
  );
  useKeys(useMemo(() => placed.map(({ row }) => row), [placed]));
  return (wanted) => placed.flatMap(({ position, row }) => (position === wanted ? row : []));
}
