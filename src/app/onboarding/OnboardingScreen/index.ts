export { OnboardingScreen, OnboardingScreen as default } from "./OnboardingScreen";
