export { ExperienceSwitcherSkeletonLoader, SplashScreenSkeletonLoader } from "./SplashSkeletons";
