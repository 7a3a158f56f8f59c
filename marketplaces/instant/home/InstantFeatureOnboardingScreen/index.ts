export {
  InstantFeatureOnboardingScreen as default,
  type InstantFeatureOnboardingScreenProps,
} from "./InstantFeatureOnboardingScreen";
