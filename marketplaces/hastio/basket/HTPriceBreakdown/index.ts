export { HTPriceBreakdown, type HTPriceBreakdownProps } from "./HTPriceBreakdown";
export { HTPriceBreakdownItem } from "./HTPriceBreakdownItem";
