import { Marketplace } from "../marketplace/Marketplace";

/** Where the selected marketplace searches. Quick commerce does so on a tab. */
export function getSearchScreen() {
  if (Marketplace.isFood()) return "zarn.FoodSearchScreen";
  return Marketplace.isInstant() ? "zarn.InstantSearchScreen" : "zarn.SearchScreen";
}
