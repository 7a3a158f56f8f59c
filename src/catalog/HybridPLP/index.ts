export { HybridPLP } from "./HybridPLP";
