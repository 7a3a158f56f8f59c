import type { CmsSection } from "../../src/cms/CmsPage";
import { foodCatalog, getFood } from "./FoodApi";

export const FoodSearchSuggestionsService = {
  /** What the search shows before anything is typed. */
  getPresearchCMS: () => getFood<readonly CmsSection[]>(`${foodCatalog}/page/suggestions`),
};
