/*
 * Makes the wheel's four screens known twice: to the compiler, by adding their parameters to
 * `ScreenParams`, and at run time, by a table of loaders. A screen's code is imported only when
 * its `load` is called.
 */
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { SpinTheWheelResultScreenProps } from "./SpinTheWheelResultScreen";
import type { SpinTheWheelScreenProps } from "./SpinTheWheelScreen";
import type { SpinTheWheelStaticScreenProps } from "./SpinTheWheelStaticScreen";

/**
 * A new screen needs an entry here as well as in `screens`.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    SpinTheWheelScreen: ParamsOf<SpinTheWheelScreenProps>;
    SpinTheWheelResultScreen: ParamsOf<SpinTheWheelResultScreenProps>;
    SpinTheWheelRewardsScreen: object;
    SpinTheWheelStaticScreen: ParamsOf<SpinTheWheelStaticScreenProps>;
  }
}

export const screens: Screens = {
  SpinTheWheelScreen: { load: () => import("./SpinTheWheelScreen") },
  SpinTheWheelResultScreen: { load: () => import("./SpinTheWheelResultScreen") },
  SpinTheWheelRewardsScreen: { load: () => import("./SpinTheWheelRewardsScreen") },
  SpinTheWheelStaticScreen: { load: () => import("./SpinTheWheelStaticScreen") },
};
