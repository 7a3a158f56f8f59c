import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { ZURErrorScreenProps } from "./ZURErrorScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    ZUREmptyScreen: object;
    ZURErrorScreen: ParamsOf<ZURErrorScreenProps>;
  }
}

export const screens: Screens = {
  ZUREmptyScreen: {
    load: () => import("./ZUREmptyScreen"),
    header: HeaderTypes.EMPTY,
    tabIndex: TabBarItemIndex.DYNAMIC,
  },
  ZURErrorScreen: { load: () => import("./ZURErrorScreen") },
};
