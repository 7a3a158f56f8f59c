export { SizeVariantSelection } from "./SizeVariantSelection";
