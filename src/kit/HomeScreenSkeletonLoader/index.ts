export { HomeScreenSkeletonLoader } from "./HomeScreenSkeletonLoader";
