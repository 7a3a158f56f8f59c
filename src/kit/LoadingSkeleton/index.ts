export { LoadingSkeleton } from "./LoadingSkeleton";
