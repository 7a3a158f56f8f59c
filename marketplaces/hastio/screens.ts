import type { ParamsOf } from "../../src/navigation/ScreenParams";
import type { Screens } from "../../src/navigation/screens";
import type { HTOverlayScreenProps } from "./kit/HTOverlayScreen";

declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    HTOverlayScreen: ParamsOf<HTOverlayScreenProps>;
  }
}

const marketplace = "rerududire";

export const screens: Screens = {
  HTOverlayScreen: { load: () => import("./kit/HTOverlayScreen"), marketplace },
};
