export { CartItem, type CartItemProps } from "./CartItem";
