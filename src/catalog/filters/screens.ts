/*
 * Registers the filter screens: the parameters that each takes, how its module is loaded and which
 * header it has. Modules are imported by functions, so one is fetched only when its `load` is
 * called. `detailScreen` and `detailSheet` return these names with "zarn." in front, so a name has
 * to be changed in both places.
 */
import { HeaderTypes } from "../../navigation/HeaderTypes";
import type { ParamsOf } from "../../navigation/ScreenParams";
import type { Screens } from "../../navigation/screens";
import type { FilterDetailProps } from "./FilterDetailProps";
import type { FiltersFloatingOverlayProps } from "./FiltersFloatingOverlayScreen";
import type { FiltersScreenProps } from "./FiltersScreen";

/**
 * Merges these entries into the shared `ScreenParams` interface; a new screen needs one here and
 * one in `screens`.
 */
declare module "../../navigation/ScreenParams" {
  interface ScreenParams {
    FiltersScreen: ParamsOf<FiltersScreenProps>;
    FiltersFloatingOverlayScreen: ParamsOf<FiltersFloatingOverlayProps>;
    FilterCategoryScreen: FilterDetailProps;
    FilterBrandScreen: FilterDetailProps;
    FilterPriceScreen: FilterDetailProps;
    FilterPriceOverlayScreen: FilterDetailProps;
    FilterRatingScreen: FilterDetailProps;
    FilterRatingOverlayScreen: FilterDetailProps;
    FilterGenericScreen: FilterDetailProps;
    FilterGenericOverlayScreen: FilterDetailProps;
  }
}

/**
 * A full screen and its overlay share one module, and their entries differ only in the header,
 * which overlays don't have.
 */
const price = () => import("./FilterPriceScreen");
const rating = () => import("./FilterRatingScreen");
const generic = () => import("./FilterGenericScreen");

export const screens: Screens = {
  FiltersScreen: { load: () => import("./FiltersScreen"), header: HeaderTypes.CLOSE },
  FiltersFloatingOverlayScreen: { load: () => import("./FiltersFloatingOverlayScreen") },
  FilterCategoryScreen: { load: () => import("./FilterCategoryScreen"), header: HeaderTypes.BACK },
  FilterBrandScreen: { load: () => import("./FilterBrandScreen"), header: HeaderTypes.BACK },
  FilterPriceScreen: { load: price, header: HeaderTypes.BACK },
  FilterPriceOverlayScreen: { load: price },
  FilterRatingScreen: { load: rating, header: HeaderTypes.BACK },
  FilterRatingOverlayScreen: { load: rating },
  FilterGenericScreen: { load: generic, header: HeaderTypes.BACK },
  FilterGenericOverlayScreen: { load: generic },
};
