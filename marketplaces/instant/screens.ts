import type { Screens } from "../../src/navigation/screens";

export const screens: Screens = {
  InstantBestsellersScreen: { load: () => import("./InstantBestsellersScreen"), marketplace: "zarninstant" },
};
