import { FilterTypes } from "../../store/statuses";

const { CATEGORY, BRAND, PRICE, PRODUCT_RATING } = FilterTypes;

/** The screen on which a filter of this type is set. */
export function detailScreen(type: string | undefined) {
  switch (type) {
    case CATEGORY:
      return "zarn.FilterCategoryScreen";
    case PRICE:
      return "zarn.FilterPriceScreen";
    case PRODUCT_RATING:
      return "zarn.FilterRatingScreen";
    case BRAND:
      return "zarn.FilterBrandScreen";
    default:
      return "zarn.FilterGenericScreen";
  }
}

/** The same as a sheet over a listing. */
export function detailSheet(type: string | undefined) {
  switch (type) {
    case PRICE:
      return "zarn.FilterPriceOverlayScreen";
    case PRODUCT_RATING:
      return "zarn.FilterRatingOverlayScreen";
    default:
      return "zarn.FilterGenericOverlayScreen";
  }
}
