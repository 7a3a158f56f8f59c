export { TextToggle, type TextToggleProps } from "./TextToggle";
