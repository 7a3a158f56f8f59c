/*
 * Registers the food menu's screens with the app's navigation, once for the compiler and once for
 * running code. ScreenParams gains the params each screen takes, and the screens object says how
 * to load it and which marketplace it belongs to. Both go by the same names, so a new screen needs
 * an entry in each. Props are imported as types only, which vanish when compiled, so this module
 * doesn't pull in any screen's code by itself.
 */
import { forCustomers } from "../../../src/account/forCustomers";
import { HeaderTypes } from "../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { FoodCheckoutConfirmationOverlayScreenProps } from "./FoodCheckoutConfirmationOverlayScreen";
import type { FoodDeliveryInfoScreenProps } from "./FoodDeliveryInfoScreen";
import type { FoodItemModifierQtyScreenProps } from "./FoodItemModifierQtyScreen";
import type { FoodItemModifierScreenProps } from "./FoodItemModifierScreen";
import type { FoodMenuCategoriesTabsScreenProps } from "./FoodMenuCategoriesTabsScreen";
import type { FoodPickupOverlayScreenProps } from "./FoodPickupOverlayScreen";
import type { FoodReorderScreenProps } from "./FoodReorderScreen";
import type { FoodRestaurantSearchScreenProps } from "./FoodRestaurantSearchScreen";
import type { FoodScheduleDeliveryOverlayScreenProps } from "./FoodScheduleDeliveryOverlayScreen";
import type { FoodWarningOverlayScreenProps } from "./FoodWarningOverlayScreen";

/**
 * Adds to the interface declared in that module instead of making a new one. The path has to lead
 * to the same module as the import of ParamsOf above.
 */
declare module "../../../src/navigation/ScreenParams" {
  // Interfaces of one name merge, so other modules can add their own screens in the same way.
  interface ScreenParams {
    FoodCheckoutConfirmationOverlayScreen: ParamsOf<FoodCheckoutConfirmationOverlayScreenProps>;
    FoodDeliveryInfoScreen: ParamsOf<FoodDeliveryInfoScreenProps>;
    FoodItemModifierQtyScreen: ParamsOf<FoodItemModifierQtyScreenProps>;
    FoodItemModifierScreen: ParamsOf<FoodItemModifierScreenProps>;
    FoodMenuCategoriesTabsScreen: ParamsOf<FoodMenuCategoriesTabsScreenProps>;
    FoodPickupOverlayScreen: ParamsOf<FoodPickupOverlayScreenProps>;
    FoodReorderScreen: ParamsOf<FoodReorderScreenProps>;
    FoodRestaurantSearchScreen: ParamsOf<FoodRestaurantSearchScreenProps>;
    FoodScheduleDeliveryOverlayScreen: ParamsOf<FoodScheduleDeliveryOverlayScreenProps>;
    FoodWarningOverlayScreen: ParamsOf<FoodWarningOverlayScreenProps>;
  }
}

export const screens: Screens = {
  FoodCheckoutConfirmationOverlayScreen: {
    // The import sits inside a function, so the screen's code is fetched when load is called and
    // not when this list is read.
    load: () => import("./FoodCheckoutConfirmationOverlayScreen"),
    marketplace: "food",
  },
  FoodDeliveryInfoScreen: { load: () => import("./FoodDeliveryInfoScreen"), marketplace: "food" },
  FoodItemModifierQtyScreen: { load: () => import("./FoodItemModifierQtyScreen"), marketplace: "food" },
  FoodItemModifierScreen: { load: () => import("./FoodItemModifierScreen"), marketplace: "food" },
  FoodMenuCategoriesTabsScreen: { load: () => import("./FoodMenuCategoriesTabsScreen"), marketplace: "food" },
  FoodPickupOverlayScreen: { load: () => import("./FoodPickupOverlayScreen"), marketplace: "food" },
  FoodReorderScreen: forCustomers({
    // The one entry here that goes through forCustomers and that names a header of its own.
    load: () => import("./FoodReorderScreen"),
    header: HeaderTypes.CLOSE_NO_LOGO,
    marketplace: "food",
  }),
  FoodRestaurantSearchScreen: { load: () => import("./FoodRestaurantSearchScreen"), marketplace: "food" },
  FoodScheduleDeliveryOverlayScreen: {
    // The folder's index hands out the screen as its default export.
    load: () => import("./FoodScheduleDeliveryOverlayScreen"),
    marketplace: "food",
  },
  FoodWarningOverlayScreen: { load: () => import("./FoodWarningOverlayScreen"), marketplace: "food" },
};
