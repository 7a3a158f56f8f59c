import type { Screens } from "../navigation/screens";

export const screens: Screens = {
  OnboardingScreen: { load: () => import("./onboarding/OnboardingScreen") },
  SplashScreen: { load: () => import("./splash/SplashScreen") },
};
