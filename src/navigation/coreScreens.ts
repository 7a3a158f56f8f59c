/*
 * Lists how to load four core screens and declares the properties they are opened with. The
 * components come through dynamic imports and the imports above are types only, so a component's
 * module is not loaded from here until its `load` runs.
 */
import type { FatalErrorScreenProps } from "./FatalErrorScreen";
import type { HeaderButtonProps } from "./header/HeaderButton";
import type { HeaderImageButtonProps } from "./header/HeaderImageButton";
import type { Screens } from "./screens";

declare module "./ScreenParams" {
  interface ScreenParams {
    FatalErrorScreen: FatalErrorScreenProps;
    /**
     * Requires no properties, so a request for it may omit `passProps`; FatalErrorScreen needs
     * them for `onButtonPress`.
     */
    Logo: object;
    HeaderButton: HeaderButtonProps;
    HeaderImageButton: HeaderImageButtonProps;
  }
}

/** The parts of top bars, and the screen for when no marketplace can start. */
export const screens: Screens = {
  FatalErrorScreen: { load: () => import("./FatalErrorScreen") },
  Logo: { load: () => import("./header/Logo") },
  HeaderButton: { load: () => import("./header/HeaderButton") },
  HeaderImageButton: { load: () => import("./header/HeaderImageButton") },
};
