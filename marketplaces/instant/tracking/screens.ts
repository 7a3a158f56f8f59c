import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { InstantOrderTrackingScreenProps } from "./InstantOrderTrackingScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantOrderTrackingScreen: ParamsOf<InstantOrderTrackingScreenProps>;
  }
}

export const screens: Screens = {
  InstantOrderTrackingScreen: {
    load: () => import("./InstantOrderTrackingScreen"),
    marketplace: "zarninstant",
  },
};
