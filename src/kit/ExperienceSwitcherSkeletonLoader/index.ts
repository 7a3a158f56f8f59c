export { ExperienceSwitcherSkeletonLoader } from "./ExperienceSwitcherSkeletonLoader";
