export { InstantCustomizeQuantityTicker } from "./InstantCustomizeQuantityTicker";
