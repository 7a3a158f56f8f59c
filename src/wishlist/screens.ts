/*
 * Ties the wishlist's screens to navigation, for the compiler and at run time. The module
 * augmentation says which parameters each screen name takes, and `screens` says how to load the
 * component behind that name. The props types are imported as types alone, so the screens' code
 * isn't pulled in with this table.
 */
import { sheetForCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { WishlistCreateUpdateScreenProps } from "./WishlistCreateUpdateScreen";
import type { WishlistItemOptionsScreenProps } from "./WishlistItemOptionsScreen";
import type { WishlistManageOptionsScreenProps } from "./WishlistManageOptionsScreen";
import type { WishlistManageScreenProps } from "./WishlistManageScreen";
import type { WishlistScreenProps } from "./WishlistScreen";
import type { WishlistSelectScreenProps } from "./WishlistSelectScreen";
import type { WishlistShareScreenProps } from "./WishlistShareScreen";

declare module "../navigation/ScreenParams" {
  // Interfaces of one name merge, so these entries join those that other modules declare. A key
  // here has to be spelled as in `screens`: `WishlistManageOverlayScreen` is the name to navigate
  // to, though its module is `WishlistManageScreen`.
  interface ScreenParams {
    WishlistScreen: ParamsOf<WishlistScreenProps>;
    WishlistCreateUpdateScreen: ParamsOf<WishlistCreateUpdateScreenProps>;
    WishlistManageOverlayScreen: ParamsOf<WishlistManageScreenProps>;
    WishlistSelectOverlayScreen: ParamsOf<WishlistSelectScreenProps>;
    WishlistItemOptionsOverlayScreen: ParamsOf<WishlistItemOptionsScreenProps>;
    WishlistManageOptionsOverlayScreen: ParamsOf<WishlistManageOptionsScreenProps>;
    WishlistShareOverlayScreen: ParamsOf<WishlistShareScreenProps>;
  }
}

/**
 * Each `import()` stands inside a function, so a screen's module is fetched when `load` is called
 * and not at start.
 */
export const screens: Screens = {
  WishlistScreen: { load: () => import("./WishlistScreen"), header: HeaderTypes.BACK },
  WishlistCreateUpdateScreen: { load: () => import("./WishlistCreateUpdateScreen") },
  WishlistManageOverlayScreen: sheetForCustomers({ load: () => import("./WishlistManageScreen") }),
  WishlistSelectOverlayScreen: sheetForCustomers({ load: () => import("./WishlistSelectScreen") }),
  WishlistItemOptionsOverlayScreen: { load: () => import("./WishlistItemOptionsScreen") },
  WishlistManageOptionsOverlayScreen: { load: () => import("./WishlistManageOptionsScreen") },
  WishlistShareOverlayScreen: { load: () => import("./WishlistShareScreen") },
};
