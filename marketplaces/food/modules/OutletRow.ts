import type { Frame } from "../../../src/cms/CmsPage";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { isFirstTime } from "../../../src/cms/rowMemory";
import { type FoodOutlet, openRestaurant } from "../../../src/kit/FoodRestaurantBox";
import { snakeCase } from "../../../src/utils/snakeCase";
import { FoodAnalytics } from "../FoodAnalytics";

/** A restaurant, as its tile, a list and a carousel show it. */
export interface Outlet extends FoodOutlet {
  isFavorite?: boolean;
  /** What it is known for, such as "top_rated". */
  badges?: readonly string[];
  /** When its offer ends, in ISO 8601. */
  misc?: { flashDeals?: { endAt?: string } };
  /** Its delivery costs members less. */
  isVip?: boolean;
  vipMsg?: string;
}

/** A ranking, or the restaurants that the customer has ordered from. They come with the row. */
export interface OutletRow extends Frame {
  outlets?: readonly Outlet[];
}

/** The carousels have theirs where other rows have products. */
export interface OutletProducts extends Frame {
  products?: readonly Outlet[];
}

type Page = Pick<ModuleInputs, "item" | "canonicalUrl" | "isHomeScreen">;

/** What a restaurant's page is told of the row that it was opened from. */
export const sourceOf = ({ item, isHomeScreen }: Page) => ({
  isHomeScreen,
  titleText: item.moduleHeader?.titleText,
  sourceType: item.type,
});

/** Opens a restaurant of a row. */
export const openOutlet = (inputs: ModuleInputs, outlet: Outlet): void =>
  openRestaurant(inputs.navigator, {
    outletCode: outlet.outletCode,
    context: sourceOf(inputs),
    sourceIsHomeScreen: inputs.isHomeScreen,
    campaignId: outlet.ad?.id,
  });

/** Reports a restaurant of a row the first time that it is seen. */
export function trackOutlet({ item, canonicalUrl, isHomeScreen }: Page, outlet: Outlet, position: number) {
  if (!outlet.outletCode || !isFirstTime(item, `outlet ${position}`)) return;
  FoodAnalytics.trackOutletImpression({
    outletCode: outlet.outletCode,
    widgetId: `${item.widgetCode ?? ""}/${position}`,
    canonicalUrl,
    source: null,
    pageName: isHomeScreen ? "Home_page" : "",
    position,
    widgetName: snakeCase(item.moduleHeader?.titleText || item.moduleHeader?.linkText),
    campaignId: outlet.ad?.id,
    isServiceGuarantee: Boolean(outlet.delivery?.iconUrl),
    deliveryFee: outlet.delivery?.fee,
    isFavorite: outlet.isFavorite,
  });
}
