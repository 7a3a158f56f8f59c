export { SimpleProductBox, type SimpleProductBoxProps } from "./SimpleProductBox";
