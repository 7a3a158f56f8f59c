export { HeaderButton, HeaderButton as default, type HeaderButtonProps } from "./HeaderButton";
