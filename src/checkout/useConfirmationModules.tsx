import { useMemo } from "react";
import type { CmsModuleItem, CmsPage } from "../cms/CmsPage";
import { Module, type ModuleProps } from "../cms/Module";
import { StaticPageUtil } from "../cms/StaticPageUtil";
import { useVisibility } from "../cms/useVisibility";
import { section } from "../kit/CompoundFlatList";

type Shared = Pick<ModuleProps, "navigator" | "canonicalUrl" | "parentContext">;

/** What the server shows around a placed order: a section of a list for each position. */
export function useConfirmationModules(cms: CmsPage | undefined, shared: Shared) {
  const { handler, referenceOf } = useVisibility();
  // What a module has fetched hangs on its record.
  const rows = useMemo(
    () =>
      Object.fromEntries(
        Object.values(StaticPageUtil.cmsPosition).map((position) => [
          position,
          StaticPageUtil.getFilteredCmsData(cms, position),
        ]),
      ),
    [cms],
  );
  const modulesAt = (position: string) =>
    section<CmsModuleItem>({
      data: rows[position],
      keyExtractor: (_item, index) => `module ${index}`,
      renderItem: (item, index) => (
        <Module ref={referenceOf(index)} item={item} index={index} isActiveScreen {...shared} />
      ),
    });
  return { handler, modulesAt };
}
