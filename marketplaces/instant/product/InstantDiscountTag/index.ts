export { InstantDiscountTag } from "./InstantDiscountTag";
