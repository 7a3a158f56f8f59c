import type { ParamsOf } from "../../src/navigation/ScreenParams";
import type { Screens } from "../../src/navigation/screens";
import type { Bestsellers } from "./catalog/InstantBestsellersScreen";
import type { InstantFloatingButtonOverlayScreenProps } from "./listing/InstantFloatingButtonOverlayScreen";
import type { InstantProductDetailsScreenProps } from "./product/InstantProductDetailsScreen";

declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantAccountScreen: object;
    InstantBestsellersScreen: Bestsellers;
    InstantFloatingButtonOverlayScreen: ParamsOf<InstantFloatingButtonOverlayScreenProps>;
    InstantProductDetailsScreen: ParamsOf<InstantProductDetailsScreenProps>;
  }
}

export const screens: Screens = {
  InstantFloatingButtonOverlayScreen: {
    load: () => import("./listing/InstantFloatingButtonOverlayScreen"),
    marketplace: "zarninstant",
  },
  InstantProductDetailsScreen: {
    load: () => import("./product/InstantProductDetailsScreen"),
    marketplace: "zarninstant",
  },
  InstantAccountScreen: { load: () => import("./account/InstantAccountScreen") },
  InstantBestsellersScreen: {
    load: () => import("./catalog/InstantBestsellersScreen"),
    marketplace: "zarninstant",
  },
};
