import { useMemo } from "react";
import { present } from "../utils/present";
import { useSameEntries } from "../utils/useSameEntries";
import type { CmsModuleItem, CmsPage, CmsSection } from "./CmsPage";
import { StaticPageUtil } from "./StaticPageUtil";

/**
 * The rows that a screen shows. What a row has fetched and reported hangs on its record, which it keeps while the
 * screen is open and the row says the same, whatever brings it again. A screen that opens later has records of its
 * own, also of rows in the store, and so has another `list`.
 */
export function useRows(
  rows: readonly (CmsModuleItem | null)[] | null | undefined,
  list?: string | number,
): readonly CmsModuleItem[] {
  const own = useMemo(() => present(rows).map((row) => ({ ...row })), [rows]);
  return useSameEntries(own, list);
}

/** Those of a page's sections. */
export function usePageRows(
  sections: readonly (CmsSection | null)[] | null | undefined,
  list?: string | number,
): readonly CmsModuleItem[] {
  const rows = useMemo(() => StaticPageUtil.getFlatModules(present(sections)), [sections]);
  return useSameEntries(rows, list);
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
  return (wanted) => placed.flatMap(({ position, row }) => (position === wanted ? row : []));
}
