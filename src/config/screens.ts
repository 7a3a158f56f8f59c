import type { Screens } from "../navigation/screens";

export const screens: Screens = {
  ConfigScreen: { load: () => import("./ConfigScreen") },
};
