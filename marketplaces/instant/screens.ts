import type { ParamsOf } from "../../src/navigation/ScreenParams";
import type { Screens } from "../../src/navigation/screens";
import type { Bestsellers } from "./catalog/InstantBestsellersScreen";
import type { InstantProductDetailsScreenProps } from "./product/InstantProductDetailsScreen";

declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantAccountScreen: object;
    InstantBestsellersScreen: Bestsellers;
    InstantProductDetailsScreen: ParamsOf<InstantProductDetailsScreenProps>;
  }
}

export const screens: Screens = {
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
