export { InstantPLPSkeleton } from "./InstantPLPSkeleton";
