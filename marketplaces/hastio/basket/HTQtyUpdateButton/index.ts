export { HTQtyUpdateButton, type HTQtyUpdateButtonProps } from "./HTQtyUpdateButton";
export { HTUpdateButton } from "./HTUpdateButton";
