export { DealPrice } from "./DealPrice";
