export { PlainProduct } from "./PlainProduct";
