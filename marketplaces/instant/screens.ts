import type { Screens } from "../../src/navigation/screens";
import type { Bestsellers } from "./catalog/InstantBestsellersScreen";

declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantAccountScreen: object;
    InstantBestsellersScreen: Bestsellers;
  }
}

export const screens: Screens = {
  InstantAccountScreen: { load: () => import("./account/InstantAccountScreen") },
  InstantBestsellersScreen: {
    load: () => import("./catalog/InstantBestsellersScreen"),
    marketplace: "zarninstant",
  },
};
