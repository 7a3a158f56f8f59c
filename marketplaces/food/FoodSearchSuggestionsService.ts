import { ApiClient } from "../../src/api/ApiClient";
import type { CmsSection } from "../../src/cms/CmsPage";
import { FoodBaseUrl } from "./FoodBaseUrl";

export const FoodSearchSuggestionsService = {
  /** What the search shows before anything is typed. */
  getPresearchCMS: () =>
    ApiClient.get<readonly CmsSection[]>(
      "_svc/mp-food-api-catalog/api/page/suggestions",
      FoodBaseUrl.getUrl(),
    ),
};
