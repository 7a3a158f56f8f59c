import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { ImageUploadOptionsScreenProps } from "./ImageUploadOptionsScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    ImageUploadOptionsScreen: ParamsOf<ImageUploadOptionsScreenProps>;
  }
}

export const screens: Screens = {
  ImageUploadOptionsScreen: { load: () => import("./ImageUploadOptionsScreen") },
};
