import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import { withNext } from "../../../src/ordering/withNext";
import type { InstantTooltipScreenProps } from "../sheets/InstantTooltipScreen";
import type { InstantAddPaymentCardScreenProps } from "./InstantAddPaymentCardScreen";
import type { InstantCartNoteScreenProps } from "./InstantCartNoteScreen";
import type { InstantSelectPaymentMethodScreenProps } from "./InstantSelectPaymentMethodScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantAddPaymentCardScreen: ParamsOf<InstantAddPaymentCardScreenProps>;
    InstantCartEditScreen: object;
    InstantCartNoteScreen: ParamsOf<InstantCartNoteScreenProps>;
    InstantCartScreen: object;
    InstantSelectPaymentMethodScreen: ParamsOf<InstantSelectPaymentMethodScreenProps>;
    InstantTooltipScreen: ParamsOf<InstantTooltipScreenProps>;
  }
}

const marketplace = "zarninstant";
const loadTooltip = () => import("../sheets/InstantTooltipScreen");

export const screens: Screens = {
  InstantAddPaymentCardScreen: { load: () => import("./InstantAddPaymentCardScreen"), marketplace },
  InstantCartEditScreen: { load: () => import("./InstantCartEditScreen"), marketplace },
  InstantCartNoteScreen: { load: () => import("./InstantCartNoteScreen"), marketplace },
  InstantCartScreen: {
    load: withNext(
      () => import("./InstantCartScreen"),
      () => import("../tracking/InstantOrderTrackingScreen"),
      loadTooltip,
    ),
  },
  InstantSelectPaymentMethodScreen: {
    load: () => import("./InstantSelectPaymentMethodScreen"),
    marketplace,
  },
  InstantTooltipScreen: { load: loadTooltip, marketplace },
};
