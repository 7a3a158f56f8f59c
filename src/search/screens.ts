import { HeaderTypes } from "../navigation/HeaderTypes";
import type { Screens } from "../navigation/screens";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    SearchScreen: object;
  }
}

export const screens: Screens = {
  SearchScreen: { load: () => import("./SearchScreen"), header: HeaderTypes.NONE },
};
