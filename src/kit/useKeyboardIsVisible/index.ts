export { useKeyboardIsVisible } from "./useKeyboardIsVisible";
