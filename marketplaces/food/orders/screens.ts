/*
 * Lists the food order screens with their headers and adds their parameters to the shared
 * ScreenParams. Each `load` is a dynamic import, so a screen's code is fetched when it is called.
 * The import of the props is type-only and doesn't pull the details screen in early.
 */
import { forCustomers } from "../../../src/account/forCustomers";
import { HeaderTypes } from "../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { FoodMyOrderDetailsScreenProps } from "./FoodMyOrderDetailsScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodMyOrderDetailsScreen: ParamsOf<FoodMyOrderDetailsScreenProps>;
    FoodMyOrdersScreen: object;
    /** The same, on top of the account. */
    FoodMyOrdersScreenWithBack: object;
  }
}

/**
 * Shared by both names of the list, so a change here reaches both.
 */
const orderList = {
  load: () => import("./FoodMyOrdersScreen"),
  header: HeaderTypes.BACK,
  marketplace: "food",
} as const;

export const screens: Screens = {
  FoodMyOrderDetailsScreen: forCustomers({
    load: () => import("./FoodMyOrderDetailsScreen"),
    // Beside the help, narrow phones have room for the title alone.
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace: "food",
  }),
  FoodMyOrdersScreen: orderList,
  FoodMyOrdersScreenWithBack: orderList,
};
