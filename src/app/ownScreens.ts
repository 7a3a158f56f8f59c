/*
 * Enters the app's two own screens in the screen table and their props in the shared
 * `ScreenParams`. Their code is imported only on `load`.
 */
import type { Screens } from "../navigation/screens";
import type { SplashScreenProps } from "./splash/SplashScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    OnboardingScreen: object;
    SplashScreen: SplashScreenProps;
  }
}

export const screens: Screens = {
  OnboardingScreen: { load: () => import("./onboarding/OnboardingScreen") },
  SplashScreen: { load: () => import("./splash/SplashScreen") },
};
