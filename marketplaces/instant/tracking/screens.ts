import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { InstantOrderItemSummaryScreenProps } from "./InstantOrderItemSummaryScreen";
import type { InstantOrderTrackingScreenProps } from "./InstantOrderTrackingScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantOrderItemSummaryScreen: ParamsOf<InstantOrderItemSummaryScreenProps>;
    InstantOrderTrackingScreen: ParamsOf<InstantOrderTrackingScreenProps>;
  }
}

export const screens: Screens = {
  InstantOrderItemSummaryScreen: {
    load: () => import("./InstantOrderItemSummaryScreen"),
    marketplace: "zarninstant",
  },
  InstantOrderTrackingScreen: {
    load: () => import("./InstantOrderTrackingScreen"),
    marketplace: "zarninstant",
  },
};
