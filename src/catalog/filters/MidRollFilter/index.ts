export { MidRollFilter, type MidRollFilterProps } from "./MidRollFilter";
