export { Specifications, type SpecificationsProps } from "./Specifications";
