/*
 * Registers the two search screens. Each `load` imports its module when called, so listing a
 * screen here doesn't load its code.
 */
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { SearchImageCropScreenProps } from "./SearchImageCropScreen";

declare module "../navigation/ScreenParams" {
  // Merges with the interface in the navigation module, which gives these names their parameter
  // types there.
  interface ScreenParams {
    SearchScreen: object;
    SearchImageCropScreen: ParamsOf<SearchImageCropScreenProps>;
  }
}

export const screens: Screens = {
  SearchScreen: { load: () => import("./SearchScreen"), header: HeaderTypes.NONE },
  SearchImageCropScreen: { load: () => import("./SearchImageCropScreen") },
};
