/*
 * Registers the screens around an order: the types of their parameters and how each is loaded. The
 * screens' own modules are imported here as types, which vanish at build time, so their code is
 * fetched by `load` and not when this table is read. A new screen needs an entry in both parts,
 * under the same name.
 */
import { HeaderTypes } from "../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { ScreenProps, Screens } from "../../../src/navigation/screens";
import type { GroceryToastScreenProps } from "../GroceryToastScreen";
import type { GroceryCancelItemsConfirmationScreenProps } from "./GroceryCancelItemsConfirmationScreen";
import type { GroceryCancelItemsSelectionScreenProps } from "./GroceryCancelItemsSelectionScreen";
import type { DocumentToView } from "./GroceryDocumentViewerScreen";
import type { GroceryOrderDetailsScreenProps } from "./GroceryOrderDetailsScreen";

/**
 * Merges into the interface declared in that module, which lets this folder add its screens
 * without editing it.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    GroceryCancelItemsConfirmationScreen: ParamsOf<GroceryCancelItemsConfirmationScreenProps>;
    GroceryCancelItemsSelectionScreen: ParamsOf<GroceryCancelItemsSelectionScreenProps>;
    GroceryDocumentViewerScreen: ParamsOf<ScreenProps & DocumentToView>;
    GroceryOrderDetailsScreen: ParamsOf<GroceryOrderDetailsScreenProps>;
    /**
     * Takes no parameters of its own.
     */
    GroceryOrdersScreen: object;
    GroceryToastScreen: ParamsOf<GroceryToastScreenProps>;
  }
}

export const screens: Screens = {
  GroceryCancelItemsConfirmationScreen: {
    load: () => import("./GroceryCancelItemsConfirmationScreen"),
    marketplace: "daily",
  },
  GroceryCancelItemsSelectionScreen: {
    load: () => import("./GroceryCancelItemsSelectionScreen"),
    marketplace: "daily",
  },
  GroceryDocumentViewerScreen: {
    load: () => import("./GroceryDocumentViewerScreen"),
    marketplace: "daily",
  },
  GroceryOrderDetailsScreen: { load: () => import("./GroceryOrderDetailsScreen"), marketplace: "daily" },
  GroceryOrdersScreen: {
    // Resolves to the folder's index, which passes the screen on as the default export.
    load: () => import("./GroceryOrdersScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace: "daily",
  },
  GroceryToastScreen: { load: () => import("../GroceryToastScreen"), marketplace: "daily" },
};
