import type { Outlet } from "../modules/OutletRow";

/** A restaurant. Its name is HTML. */
export interface SuggestedOutlet
  extends Pick<
    Outlet,
    | "outletCode"
    | "name"
    | "bannerImageKey"
    | "delivery"
    | "tag"
    | "isFavorite"
    | "operatingStatusCode"
    | "isVip"
    | "vipMsg"
  > {
  type: "outlet";
  /** When it opens again, for example. */
  operatingMsg?: string;
}

/** A text to search for, or a page of the catalog. The texts are HTML. */
export interface SuggestedLink {
  type: "searchSuggestion" | "pageSuggestion";
  text?: string;
  linkUrl?: string;
  imageUrl?: string;
  subtitleText?: string;
}

/** What the food search offers while the customer types. */
export type FoodSuggestion = SuggestedOutlet | SuggestedLink;
