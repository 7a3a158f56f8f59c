export { HTViewCartFooter, type HTViewCartFooterProps } from "./HTViewCartFooter";
export { htstickyFooterHOC } from "./htstickyFooterHOC";
