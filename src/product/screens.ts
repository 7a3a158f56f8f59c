import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { IntermediatePDPScreenProps } from "./IntermediatePDPScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    IntermediatePDPScreen: ParamsOf<IntermediatePDPScreenProps>;
  }
}

export const screens: Screens = {
  IntermediatePDPScreen: { load: () => import("./IntermediatePDPScreen") },
};
