import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { InstantCallDriverScreenProps } from "./InstantCallDriverScreen";
import type { InstantDriverCareScreenProps } from "./InstantDriverCareScreen";
import type { InstantOrderItemSummaryScreenProps } from "./InstantOrderItemSummaryScreen";
import type { InstantOrderTrackingScreenProps } from "./InstantOrderTrackingScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantCallDriverScreen: ParamsOf<InstantCallDriverScreenProps>;
    InstantDriverCareScreen: ParamsOf<InstantDriverCareScreenProps>;
    InstantOrderItemSummaryScreen: ParamsOf<InstantOrderItemSummaryScreenProps>;
    InstantOrderTrackingScreen: ParamsOf<InstantOrderTrackingScreenProps>;
  }
}

export const screens: Screens = {
  InstantCallDriverScreen: { load: () => import("./InstantCallDriverScreen"), marketplace: "zarninstant" },
  InstantDriverCareScreen: { load: () => import("./InstantDriverCareScreen"), marketplace: "zarninstant" },
  InstantOrderItemSummaryScreen: {
    load: () => import("./InstantOrderItemSummaryScreen"),
    marketplace: "zarninstant",
  },
  InstantOrderTrackingScreen: {
    load: () => import("./InstantOrderTrackingScreen"),
    marketplace: "zarninstant",
  },
};
