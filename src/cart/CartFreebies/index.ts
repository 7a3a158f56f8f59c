export { CartFreebies, type CartFreebiesProps } from "./CartFreebies";
