/**
 * The splash's stages; the name serves as both value and type.
 */
export const SplashState = {
  VIDEO: "Video",
  IMAGE: "Image",
  LOADER: "Loader",
  EMPTY: "Empty",
  ERROR: "Error",
  CUSTOM: "Custom",
} as const;
export type SplashState = (typeof SplashState)[keyof typeof SplashState];
