/*
 * Registers the complaint screens and two help screens, once for the type checker and once for
 * running. The declaration adds the parameters of each screen to the shared ScreenParams, and
 * screens tells how to load its code. Both use the same names, and push and showOverlay are called
 * with these names after a "zarn." prefix, so a renamed screen has to change in all these places.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { GroceryHelpCenterScreenProps } from "../help/GroceryHelpCenterScreen";
import type { GroceryHelpDetailScreenProps } from "../help/GroceryHelpDetailScreen";
import type { GroceryComplaintDetailsScreenProps } from "./GroceryComplaintDetailsScreen";
import type { GroceryComplaintImageUploadScreenProps } from "./GroceryComplaintImageUploadScreen";
import type { GroceryComplaintOrderScreenProps } from "./GroceryComplaintOrderScreen";
import type { GroceryComplaintResponseScreenProps } from "./GroceryComplaintResponseScreen";

/**
 * Merges with the interface in that module instead of replacing it, so the entries declared
 * elsewhere remain.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    GroceryComplaintDetailsScreen: ParamsOf<GroceryComplaintDetailsScreenProps>;
    GroceryComplaintImageUploadScreen: ParamsOf<GroceryComplaintImageUploadScreenProps>;
    GroceryComplaintOrderScreen: ParamsOf<GroceryComplaintOrderScreenProps>;
    GroceryComplaintResponseScreen: ParamsOf<GroceryComplaintResponseScreenProps>;
    /**
     * Has no parameters of its own; it loads its orders itself.
     */
    GroceryComplaintsScreen: object;
    GroceryHelpCenterScreen: ParamsOf<GroceryHelpCenterScreenProps>;
    GroceryHelpDetailScreen: ParamsOf<GroceryHelpDetailScreenProps>;
  }
}

/** Also those of the help that leads to a complaint. */
export const screens: Screens = {
  GroceryComplaintDetailsScreen: {
    // The import sits in a function, so the screen's code is asked for when load is called and not
    // when this table is read. The imports at the top are types only and load nothing.
    load: () => import("./GroceryComplaintDetailsScreen"),
    marketplace: "daily",
  },
  GroceryComplaintImageUploadScreen: {
    load: () => import("./GroceryComplaintImageUploadScreen"),
    marketplace: "daily",
  },
  GroceryComplaintOrderScreen: { load: () => import("./GroceryComplaintOrderScreen"), marketplace: "daily" },
  GroceryComplaintResponseScreen: {
    load: () => import("./GroceryComplaintResponseScreen"),
    marketplace: "daily",
  },
  GroceryComplaintsScreen: { load: () => import("./GroceryComplaintsScreen"), marketplace: "daily" },
  GroceryHelpCenterScreen: { load: () => import("../help/GroceryHelpCenterScreen"), marketplace: "daily" },
  GroceryHelpDetailScreen: { load: () => import("../help/GroceryHelpDetailScreen"), marketplace: "daily" },
};
