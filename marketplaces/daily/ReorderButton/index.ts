export { ReorderButton, type ReorderButtonProps } from "./ReorderButton";
