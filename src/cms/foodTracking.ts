/*
 * Turns what a list or tile knows about a restaurant's place into the source and page name of its
 * events. The source type is first reduced to a kind through one lookup map, and the kind then
 * picks both texts. An unknown or missing type has the kind null, which gives a null source and,
 * away from the home page, the name "Listing_page".
 */
import { type FoodTrackingSource, FoodTrackingSources } from "../../marketplaces/food/FoodConstants";
import { parseLink } from "../links/parseLink";
import { snakeCase } from "../utils/snakeCase";
import { type ModuleType, StaticModuleTypes } from "./StaticModuleTypes";

/** What lists and tiles of the food marketplace know about the place of a restaurant. */
export interface FoodTrackingContext {
  /** A module type or a `FoodTrackingSources` value. */
  sourceType?: string;
  /**
   * `position` comes before `widgetCode` in the source; `name` is used for banners.
   */
  gapt?: { name?: string; position?: string | number };
  widgetCode?: string;
  titleText?: string;
  query?: string;
  /** The link that opened the page. */
  link?: string;
  /**
   * Puts "HP" before carousel and banner sources. The page name follows the separate argument of
   * `mapTrackingContext` instead.
   */
  isHomeScreen?: boolean;
}

const Types = StaticModuleTypes;

const banners: readonly ModuleType[] = [
  Types.AD_BANNER_MODULE,
  Types.AD_BANNER_MODULE_CAROUSEL,
  Types.AD_BANNER_MODULE_STRIP,
  Types.CONTEXTUAL_AD_BANNER_MODULE,
  Types.CONTEXTUAL_AD_BANNER_MODULE_CAROUSEL,
  Types.CONTEXTUAL_AD_BANNER_MODULE_STRIP,
  Types.BANNER_MODULE,
  Types.BANNER_MODULE_CAROUSEL,
  Types.BANNER_MODULE_OVERLAY,
  Types.BANNER_MODULE_SCROLLER,
  Types.BANNER_MODULE_STRIP,
  Types.AD_BANNER_SLIDER,
  Types.CONTEXTUAL_AD_BANNER_SLIDER,
  Types.BANNER_SLIDER,
  Types.VIDEO_MODULE,
  Types.EXTERNAL_VIDEO_MODULE,
];

const carousels: readonly ModuleType[] = [
  Types.PRODUCT_CAROUSEL,
  Types.FOOD_OUTLET_CAROUSEL,
  Types.FOOD_IN_ZARN,
  Types.FOOD_FLASH_DEAL_OUTLET_CAROUSEL,
  Types.FOOD_REORDER,
  Types.FOOD_RANKED_OUTLET_LIST,
];

const Sources = FoodTrackingSources;

/**
 * Module types lead to a shared kind, while sources lead to themselves, so `sourceType` may hold
 * either. A later entry replaces an earlier one with the same key, so the order of the groups
 * counts wherever two keys are equal.
 */
const sources = new Map<string, FoodTrackingSource>([
  ...banners.map((type) => [type, Sources.BANNER] as const),
  ...carousels.map((type) => [type, Sources.CAROUSEL] as const),
  ...[
    Sources.SEARCH_OULTET,
    Sources.SEARCH_DISH,
    Sources.SEARCH_OULTET_MORE,
    Sources.SEARCH_DISH_MORE,
    Sources.SEARCH_CUISINE,
    Sources.DEEPLINK,
    Sources.FOOD_IN_ZARN,
    Sources.ORDER_DETAILS,
    Sources.ORDER_DETAILS_BTN,
    Sources.SEPARATE_MODULE,
  ].map((source) => [source, source] as const),
]);

export const staticModuleTypeToSource = (type?: string): FoodTrackingSource | null =>
  sources.get(type ?? "") ?? null;

/**
 * Drops undefined and empty parts along with their slash but keeps 0: `join(0, "")` gives "0".
 */
const join = (...parts: readonly unknown[]) =>
  parts.filter((part) => part !== undefined && part !== "").join("/");

function getSource(context: FoodTrackingContext, kind: FoodTrackingSource | null): string | null {
  const { gapt, widgetCode, titleText, query = "", link = "" } = context;
  const prefix = context.isHomeScreen === true ? "HP" : "";
  // `??` lets a position of 0 stand; the widget code steps in only for a missing one.
  const position = gapt?.position ?? widgetCode;
  switch (kind) {
    case "CAROUSEL":
      return `${prefix}/carousel/${join(position, snakeCase(titleText))}`;
    case "BANNER":
      return `${prefix}/banner/${join(position, gapt?.name)}`;
    // Differs from "SEARCH_OULTET" by the capital in "Outlet", so merging the two cases would
    // change what is reported.
    case "SEARCH_OULTET_MORE":
      return `Suggestions/Outlet/${query}`;
    case "SEARCH_CUISINE":
      return `Suggestions/cuisine/${query}`;
    case "SEARCH_OULTET":
      return `Suggestions/outlet/${query}`;
    case "SEARCH_DISH":
    case "SEARCH_DISH_MORE":
      return `Suggestions/dish/${query}`;
    case "DEEPLINK":
      // Without a campaign in the link this is plain "Deeplink".
      return join("Deeplink", parseLink(link).params.utm_campaign);
    case "ORDER_DETAILS":
      return "order_details";
    case "ORDER_DETAILS_BTN":
      return "order_again_btn";
    case "SEPARATE_MODULE":
      return widgetCode ?? null;
    // "FOOD_IN_ZARN" ends here too: it has a page name of its own but no source.
    default:
      return null;
  }
}

function getPageName(query: string, kind: FoodTrackingSource | null): string {
  switch (kind) {
    case "SEARCH_DISH_MORE":
      return "Listing_page/dish";
    case "SEARCH_OULTET":
      return `Suggestions_outlet_${query}`;
    case "SEARCH_DISH":
      return `Suggestions_dish_${query}`;
    case "FOOD_IN_ZARN":
      return "Zarn_home_page";
    case "ORDER_DETAILS":
    case "ORDER_DETAILS_BTN":
      return "order_details";
    // Takes in carousels, banners, cuisines, deep links and "SEARCH_OULTET_MORE" as well as the
    // null kind.
    default:
      return "Listing_page";
  }
}

/** How the food marketplace's events name the place of a tap or of an impression. */
export function mapTrackingContext(
  context: FoodTrackingContext = {},
  isHomeScreen = false,
): { source: string | null; pageName: string } {
  const kind = staticModuleTypeToSource(context.sourceType);
  return {
    source: getSource(context, kind),
    pageName: isHomeScreen ? "Home_page" : getPageName(context.query ?? "", kind),
  };
}
