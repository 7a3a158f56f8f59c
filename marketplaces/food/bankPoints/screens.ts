/*
 * Registers the two bank points sheets by name for navigation, both under the food marketplace,
 * with the adding of a card wrapped by sheetForCustomers.
 */
import { sheetForCustomers } from "../../../src/account/forCustomers";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { FoodAddAdcbCardScreenProps } from "./FoodAddAdcbCardScreen";
import type { FoodChangeCardScreenProps } from "./FoodChangeCardScreen";

/**
 * Merged into the app's own interface, so the compiler knows each screen's parameters by the names
 * used below.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodAddAdcbCardScreen: ParamsOf<FoodAddAdcbCardScreenProps>;
    FoodChangeCardScreen: ParamsOf<FoodChangeCardScreenProps>;
  }
}

export const screens: Screens = {
  FoodAddAdcbCardScreen: sheetForCustomers({
    // The import runs only when load is called, and the folder's index supplies the screen as its
    // default export.
    load: () => import("./FoodAddAdcbCardScreen"),
    marketplace: "food",
  }),
  FoodChangeCardScreen: { load: () => import("./FoodChangeCardScreen"), marketplace: "food" },
};
