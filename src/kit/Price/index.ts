export { Price, type PriceProps } from "./Price";
export { PriceDiscounted, type PriceDiscountedProps } from "./PriceDiscounted";
