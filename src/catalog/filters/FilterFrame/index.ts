export { FilterFrame } from "./FilterFrame";
