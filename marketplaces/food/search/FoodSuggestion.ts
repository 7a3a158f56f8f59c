import type { Outlet } from "../modules/OutletRow";

/** A restaurant. Its name is HTML. */
export interface SuggestedOutlet extends Pick<Outlet, "bannerImageKey" | "delivery" | "tag" | "isFavorite"> {
  type: "outlet";
  outletCode: string;
  name: string;
  /** Open without one. */
  operatingStatusCode?: string;
  /** When it opens again, for example. */
  operatingMsg?: string;
  isVip?: boolean;
  vipMsg?: string;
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
