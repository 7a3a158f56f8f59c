import type { Screens } from "../../src/navigation/screens";
import type { Bestsellers } from "./catalog/InstantBestsellersScreen";

declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantBestsellersScreen: Bestsellers;
  }
}

export const screens: Screens = {
  InstantBestsellersScreen: {
    load: () => import("./catalog/InstantBestsellersScreen"),
    marketplace: "zarninstant",
  },
};
