export { NewLoadingState, type SkeletonRow } from "./NewLoadingState";
