import type { Screens } from "./screens";

/** The parts of top bars, and the screen for when no marketplace can start. */
export const screens: Screens = {
  FatalErrorScreen: { load: () => import("./FatalErrorScreen") },
  Logo: { load: () => import("./header/Logo") },
  HeaderButton: { load: () => import("./header/HeaderButton") },
  HeaderImageButton: { load: () => import("./header/HeaderImageButton") },
};
