export { HTBasketFooter, type HTBasketFooterProps } from "./HTBasketFooter";
