/*
 * Registers six screen names over two components and types the parameters of each name by the
 * props of its component. Both components are imported only when `load` is called. The two loader
 * names share one entry and the four tab names another, so a change to an entry reaches each name
 * that uses it.
 */
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { DynamicLoaderScreenProps } from "./DynamicLoaderScreen";
import type { DynamicTabScreenProps } from "./DynamicTabScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    DynamicLoaderScreen: ParamsOf<DynamicLoaderScreenProps>;
    DynamicLoaderBackScreen: ParamsOf<DynamicLoaderScreenProps>;
    DynamicTabScreen: ParamsOf<DynamicTabScreenProps>;
    FoodDynamicTabScreen: ParamsOf<DynamicTabScreenProps>;
    InstantDynamicTabScreen: ParamsOf<DynamicTabScreenProps>;
    InstantSecondaryDynamicTabScreen: ParamsOf<DynamicTabScreenProps>;
  }
}

const page = {
  load: async () => {
    // Started before the screen's own import is awaited, so both run side by side. The screen is
    // handed over only once its contents have loaded too, and a failure of either rejects the
    // load.
    const contents = import("./DynamicLoaderScreen/contents").then(({ loadContents }) => loadContents());
    const [screen] = await Promise.all([import("./DynamicLoaderScreen"), contents]);
    return screen;
  },
  header: HeaderTypes.BACK,
};
const tab = { load: () => import("./DynamicTabScreen") };

export const screens: Screens = {
  DynamicLoaderScreen: page,
  DynamicLoaderBackScreen: page,
  DynamicTabScreen: tab,
  FoodDynamicTabScreen: tab,
  InstantDynamicTabScreen: tab,
  InstantSecondaryDynamicTabScreen: tab,
};
