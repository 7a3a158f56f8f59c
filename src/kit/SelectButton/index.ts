export { SelectButton, type SelectButtonProps } from "./SelectButton";
