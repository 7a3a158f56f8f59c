export { CartItemButtons, type CartItemButtonsProps } from "./CartItemButtons";
