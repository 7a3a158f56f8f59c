import type { CmsModuleItem } from "../../cms/CmsPage";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { present } from "../../utils/present";
import type { ProductData } from "../ProductDetailData";

/** The modules of a section between the page's blocks, for the offers that it names; "*" is every one. */
export interface CmsGroupData {
  position?: string;
  offerCodes: readonly string[];
  items: readonly CmsModuleItem[];
}

export const cmsGroups = ({ cms }: ProductData): CmsGroupData[] =>
  present(cms?.data).map((section) => ({
    position: section.position,
    offerCodes: present(section.offer_codes),
    items: StaticPageUtil.getFlatModules([section]),
  }));

/** What stands at a position while an offer is chosen, a row for each section. */
export const getFilteredCmsData = (groups: readonly CmsGroupData[], position: string, offerCode?: string) =>
  groups
    .filter(
      (group) =>
        group.position === position && group.offerCodes.some((code) => code === "*" || code === offerCode),
    )
    .map(({ items }) => items)
    .filter((items) => items.length > 0);
