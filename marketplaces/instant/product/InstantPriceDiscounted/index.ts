export { InstantPriceDiscounted } from "./InstantPriceDiscounted";
