import type { Ref } from "react";
import { type CompoundSection, section } from "../kit/CompoundFlatList";
import type { ViewableRow } from "../kit/ViewableItemsHandler";
import type { CmsModuleItem, CmsPage } from "./CmsPage";
import { Module, type ModuleProps } from "./Module";
import { keyOfRow, useRowsAt } from "./useRows";

interface Shared extends Omit<ModuleProps, "item" | "index" | "ref"> {
  /** Of the list that the rows stand in. */
  referenceOf: (key: string) => Ref<ViewableRow>;
}

/** What the server shows between the parts of a screen: a section of its list for each position. */
export function useModulesAt(
  cms: CmsPage | null | undefined,
  { referenceOf, ...shared }: Shared,
): (position: string) => CompoundSection {
  const rowsAt = useRowsAt(cms);
  return (position) =>
    section<CmsModuleItem>({
      data: rowsAt(position),
      keyExtractor: keyOfRow,
      renderItem: (item, index) => (
        <Module {...shared} ref={referenceOf(keyOfRow(item))} item={item} index={index} />
      ),
    });
}
