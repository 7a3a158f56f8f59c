export { HybridPLP, slideSpacing } from "./HybridPLP";
