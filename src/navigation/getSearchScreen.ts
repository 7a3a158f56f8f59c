import { byMarketplace } from "../marketplace/byMarketplace";

/** Where the selected marketplace searches. Quick commerce does so on a tab. */
export const getSearchScreen = () =>
  byMarketplace({
    default: "zarn.SearchScreen",
    food: "zarn.FoodSearchScreen",
    instant: "zarn.InstantSearchScreen",
  } as const);
