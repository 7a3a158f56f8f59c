export { CartFreebie, type CartFreebieProps } from "./CartFreebie";
