/*
 * Makes the four filter and sort screens known to navigation, once for the type checker and once
 * at run time. The declaration merges their parameters into ScreenParams, and the map says how to
 * load each one.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { InstantFilterGenericScreenProps } from "./InstantFilterGenericScreen";
import type { InstantFilterPriceScreenProps } from "./InstantFilterPriceScreen";
import type { InstantFiltersScreenProps } from "./InstantFiltersScreen";
import type { InstantSortScreenProps } from "./InstantSortScreen";

/**
 * The names here must match the keys of screens below.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantFilterGenericScreen: ParamsOf<InstantFilterGenericScreenProps>;
    InstantFilterPriceScreen: ParamsOf<InstantFilterPriceScreenProps>;
    InstantFiltersScreen: ParamsOf<InstantFiltersScreenProps>;
    InstantSortScreen: ParamsOf<InstantSortScreenProps>;
  }
}

const marketplace = "zarninstant";

/**
 * The imports sit inside functions, so a screen's module is loaded when load is called, and not
 * with this map.
 */
export const screens: Screens = {
  InstantFilterGenericScreen: { load: () => import("./InstantFilterGenericScreen"), marketplace },
  InstantFilterPriceScreen: { load: () => import("./InstantFilterPriceScreen"), marketplace },
  InstantFiltersScreen: { load: () => import("./InstantFiltersScreen"), marketplace },
  InstantSortScreen: { load: () => import("./InstantSortScreen"), marketplace },
};
