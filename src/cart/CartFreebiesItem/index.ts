export { CartFreebiesItem, type CartFreebiesItemProps } from "./CartFreebiesItem";
