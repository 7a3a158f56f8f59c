/*
 * Lists the known sources through `names` and derives the matching type from the keys of the
 * result, so both stay in step.
 */
import { names } from "../../src/store/names";

/** Where a restaurant was opened from. */
export const FoodTrackingSources = names(
  "BANNER",
  "CAROUSEL",
  "SEARCH_OULTET",
  "SEARCH_DISH",
  "SEARCH_OULTET_MORE",
  "SEARCH_DISH_MORE",
  "SEARCH_CUISINE",
  "SEARCH_SUGGESTION",
  "PAGE_SUGGESTION",
  "DEEPLINK",
  "FOOD_IN_ZARN",
  "ORDER_DETAILS",
  "ORDER_DETAILS_BTN",
  "SEPARATE_MODULE",
);
export type FoodTrackingSource = keyof typeof FoodTrackingSources;
