export { InstantPriceDetailsTag } from "./InstantPriceDetailsTag";
