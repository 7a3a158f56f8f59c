import { present } from "../utils/present";
import { withoutNulls } from "../utils/withoutNulls";
import type { CmsModuleItem, CmsPage, CmsSection } from "./CmsPage";

const cmsPosition = Object.freeze({
  TOP: "top",
  MID_HIGH: "midHigh",
  MID_LOW: "midLow",
  BOTTOM: "bottom",
  PAGE_HOME: "pageHome",
});

type Restaurants = Pick<CmsSection, "type" | "widgetGroup" | "outletCode">;

/** The restaurant codes of each widget group, in the order in which they stand on the page. */
function getWidgetsGroups(
  sections: readonly CmsSection[],
  shown: readonly Restaurants[] = [],
): Map<string, string[]> {
  const groups = new Map<string, string[]>();
  for (const { type, widgetGroup, outletCode } of [...shown, ...sections]) {
    if (!widgetGroup || type !== "outlet") continue;
    groups.set(widgetGroup, [...(groups.get(widgetGroup) ?? []), outletCode ?? ""]);
  }
  return groups;
}

/**
 * The rows that a list shows for these sections. `shown` are the rows already on the page when a further
 * page is added below them: restaurants go on counting within their group. Rows hold no nulls, whatever was sent.
 */
function getFlatModules(answered: readonly CmsSection[], shown?: readonly CmsModuleItem[]): CmsModuleItem[] {
  const sections = withoutNulls(answered);
  const groups = getWidgetsGroups(sections, shown);
  return sections.flatMap((section): CmsModuleItem[] => {
    if (section.sectionLayout === "tabs") {
      return [{ type: "tabs", modules: section.modules, bgColor: section.bgColor }];
    }
    if (section.sectionLayout === "customTabs") return [{ type: "customTabs", ...section }];
    if (section.type !== "outlet" && section.type !== "dish") {
      return present(section.modules).map((module) => ({ widgetBgColor: section.bgColor, ...module }));
    }
    const group = section.widgetGroup ? groups.get(section.widgetGroup) : undefined;
    const relativeIndex = group ? group.indexOf(section.outletCode ?? "") : null;
    return [{ outerSpacing: { top: 0, bottom: 0 }, ...section, relativeIndex }];
  });
}

const getFilteredCmsData = (page: CmsPage | undefined, position: string): CmsModuleItem[] =>
  getFlatModules(present(page?.data).filter((section) => section.position === position));

/** Turns the sections of a page into rows, and picks those of one position. */
export const StaticPageUtil = {
  cmsPosition,
  getWidgetsGroups,
  getFlatModules,
  getFilteredCmsData,
  getCmsFirstItem: (page: CmsPage | undefined, position: string): CmsModuleItem | undefined =>
    getFilteredCmsData(page, position)[0],
};
