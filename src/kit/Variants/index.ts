export { type VariantGroup, Variants } from "./Variants";
