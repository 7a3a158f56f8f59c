export { HeaderButton, HeaderButton as default } from "./HeaderButton";
