export { SplashScreenSkeletonLoader } from "./SplashScreenSkeletonLoader";
