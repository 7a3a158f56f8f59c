export { ProductHighlightModule } from "./ProductHighlightModule";
