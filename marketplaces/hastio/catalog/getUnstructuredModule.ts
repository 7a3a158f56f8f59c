/*
 * Turns the mixed result entry of a search into a widget that a page can show, or gives undefined
 * when there is no such entry.
 */
import { HTWidgetType } from "../codes";
import type { HTStoreData } from "./HTStoreData";
import type { HTContentSearchData, HTSuperCategory, HTWidgetData } from "./HTWidgetData";

/** The row that shows what a search has found: stores or categories. */
export function getUnstructuredModule(answer?: HTContentSearchData | null): HTWidgetData | undefined {
  const found = answer?.results?.find(({ type }) => type === HTWidgetType.QueryResults);
  if (!found) return undefined;
  const { results } = found;
  const widget = { widgetCode: "nearbyStores", showViewMore: true };
  // The first result decides for the whole list, which is passed on unsorted and unchecked.
  switch (results?.[0]?.type) {
    case HTWidgetType.StoreModule:
      return { ...widget, type: HTWidgetType.StoreList, stores: results as HTStoreData[] };
    case "superCategoryModule":
      return { ...widget, type: HTWidgetType.SuperCategories, superCategories: results as HTSuperCategory[] };
    default:
      // With empty results or another kind, the row has no `type`.
      return widget;
  }
}
